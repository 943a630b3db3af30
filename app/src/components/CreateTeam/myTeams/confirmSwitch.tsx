/*
 * Queues a dialog and carries out the team switch once it is confirmed. Confirm and cancel share
 * one flag, so the first confirmation shuts out later presses while switchOnce waits for an
 * outcome. A refusal shows an error and fetches the joined teams again, a success shows a toast
 * and calls onSwitched, and both end by telling listeners to refresh.
 */
import { StyleSheet } from 'react-native';
import { showGenericError } from '@/core/actions/errorActions';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { updateSwitchTeams } from '@/core/actions/myTeamActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import type { StoreAccess } from '@/core/store/storeAccess';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';
import { type ContestSwitch, switchOnce } from './switchOnce';

const events = TaxonomyEvents.MY_TEAMS;

/** Marks the teams that are in the contest now. Nobody has asked for this: if it fails, the old marks stand. */
async function markJoined({ dispatch, getState }: StoreAccess, { matchId, contestId }: ContestSwitch) {
  // Taken before the request, so that a change of user during the wait is noticed and the reply is
  // not written into the next user's state.
  const hasLeft = watchUser(getState);
  const reply = await ApiWrapper.Api.getMyTeams(matchId, contestId);
  // Read after the wait, so the marks are joined to the teams as they are now. When switchTeams is
  // empty of a value there are no marks to renew, and the reply is dropped.
  const { allTeams, switchTeams } = getState().myteams;
  if (hasLeft() || isApiError(reply) || !switchTeams) return;
  dispatch(updateSwitchTeams(matchId, allTeams ?? [], reply.userTeams));
}

/** Asks before a team gives up its place in a contest. Between "OK" and the answer nothing can be pressed. */
export function confirmSwitch(store: StoreAccess, change: ContestSwitch, onSwitched: () => void) {
  const { dispatch, getState } = store;
  // Belongs to this one dialog and is not reset: a further try calls confirmSwitch again and gets
  // a flag of its own.
  let isSwitching = false;
  const close = () => dispatch(removeModalFromQueue(ModalTypes.UIModal));

  const cancel = () => {
    if (isSwitching) return;
    Taxonomy.queue(events.T_SWITCH_TEAM_CANCEL_CTA_CLICKED);
    close();
  };

  const confirm = async () => {
    if (isSwitching) return;
    isSwitching = true;
    Taxonomy.queue(events.T_SWITCH_TEAM_CONFIRM_CTA_CLICKED);
    const hasLeft = watchUser(getState);
    const { refusal } = await switchOnce(change);
    // For a user who has left, there is no message, no callback and no refresh.
    if (hasLeft()) return;
    close();
    if (refusal) {
      Taxonomy.queue(events.T_SWITCH_TEAM_ERROR, refusal);
      dispatch(showGenericError(refusal.errorMessage));
      // Not awaited, so the error and the refresh event do not wait for this second request.
      void markJoined(store, change);
    } else {
      showTopToast({ text: ' Team switched successfully', icon: 'check', iconColor: colors.toastGreen });
      onSwitched();
    }
    // Sent after a refusal too, because an unclear outcome may still have changed the teams in the
    // contest.
    Events.emit(EventNames.REFRESH_LB_TEAMS_IN_UPCOMING_MATCH);
  };

  dispatch(
    showModalWithQueue({
      modalType: ModalTypes.UIModal,
      priority: ModalPriority.HIGH,
      viewProps: {
        modalData: { header: 'Switch Team', confirmText: 'OK', confirmCallback: () => void confirm() },
        cancelCallback: cancel,
        children: (
          <CardText id={TestIds.MyTeam.switchConfirmationModalText} size={14} style={styles.question}>
            Are you sure you want to switch teams?
          </CardText>
        ),
      },
    }),
  );
}

const styles = StyleSheet.create({
  question: { lineHeight: 20, textAlign: 'center', color: colors.textGrayDarker7 },
});
