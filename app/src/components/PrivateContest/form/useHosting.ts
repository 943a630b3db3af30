/*
 * Sends a filled-in form through openOnce and deals with the outcome. create lets one request run
 * at a time and keeps its Departure where losing focus can call it off. Success goes to celebrate,
 * which saves the form, tells the caller and the app, and moves on to the invitation. A called-off
 * request ends quietly, an unclear payment is shown as such, and another refusal is answered with
 * a callback that runs create again.
 */
import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { getJoinedContests } from '@/core/actions/joinedContestActions';
import { Departure, isCalledOff } from '@/core/api/Departure';
import { AsyncKeys } from '@/core/constants/AsyncKeys';
import { Config } from '@/core/constants/Config';
import { Events as EventNames } from '@/core/constants/Events';
import { Screen } from '@/core/constants/Screen';
import { Events } from '@/core/events';
import { shouldValidateGeoLocation } from '@/core/helpers/Contest';
import type { PrivateContestForm as Form } from '@/core/records/joins';
import type { PrivateContestRecord } from '@/core/records/offers';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { selectMustLogIn, selectUserId } from '@/core/store/selectors/user';
import { watchUser } from '@/core/store/watchUser';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';
import { isUnclear } from '../../JoinContest/payOnce';
import { showUnclear } from '../../JoinContest/refusals/showUnclear';
import { isAtMatch, takeContests } from '../../JoinContest/takeContests';
import { answerRefusedContest } from './answerRefusedContest';
import type { FormValues } from './formRules';
import { openOnce } from './openOnce';

type HostingOptions = { matchId: number; onCreated: (isPaid: boolean) => void };

/** Opens the contest that the form describes, and leads on to the invitation. One at a time, whatever is pressed. */
export function useHosting({ matchId, onCreated }: HostingOptions) {
  const store = useAppStore();
  const { dispatch, getState } = store;
  const { key: routeKey } = useRoute();
  const [isCreating, setCreating] = useState(false);
  // A ref changes at once, while isCreating shows up only in the next render, so a second press in
  // between is still stopped.
  const isBusy = useRef(false);
  const departure = useRef<Departure>(undefined);
  const mustLogIn = useAppSelector(selectMustLogIn);
  const isFocused = useIsFocused() && !mustLogIn;
  // Whoever leaves while the phone still asks where they are has changed their mind, and the next user hosts nothing.
  useEffect(() => (isFocused ? () => void departure.current?.callOff() : undefined), [isFocused]);

  function celebrate(contest: PrivateContestRecord, { name, contestSize, wnrCnt, entryFee, ...form }: Form) {
    const { isMultiTeamAllowed } = form;
    const values: FormValues = { name, contestSize, wnrCnt, entryFee, isMultiTeamAllowed };
    // Just these five fields are stored; firstValues reads them when the form is opened next.
    void keyValueStore.setItem(AsyncKeys.PRIVATE_CONTEST_FORM_DATA, JSON.stringify(values));
    showTopToast({
      text: 'Private contest created successfully',
      icon: 'check',
      iconColor: colors.toastGreen,
      durationMs: Config.TOAST_DURATION,
    });
    onCreated(entryFee !== 0);
    Events.emit(EventNames.HOSTED_PRIVATE_CONTEST, contest);
    if (isAtMatch(getState(), matchId)) {
      void dispatch(getJoinedContests(matchId));
      // The lists below show it too.
      void takeContests(store, matchId);
    }
    // The answer may come when the user has moved to another screen. The contest is still
    // announced then, but nobody is pulled away to the invitation.
    if (!NavigationService.isInFront(routeKey)) return;
    NavigationService.navigate(Screen.INVITE_FRIENDS, {
      inviteCode: contest.inviteCode,
      matchId,
      contest,
      fromPrivateContestCreate: true,
    });
  }

  async function create(form: Form) {
    // A question may be answered twice, or after its screen has gone.
    if (isBusy.current || !NavigationService.isOpen(routeKey)) return;
    isBusy.current = true;
    setCreating(true);
    const hasLeft = watchUser(getState);
    const request = new Departure(shouldValidateGeoLocation({ isPrivate: true, entryFee: form.entryFee }));
    // Set before the wait, so that the effect above can reach the running request.
    departure.current = request;
    const { bought, refusal } = await openOnce(selectUserId(getState()), form, request);
    // Cleared ahead of the returns below, since the retry handed to answerRefusedContest goes
    // through the same guard.
    isBusy.current = false;
    if (hasLeft()) return;
    setCreating(false);
    if (refusal && isCalledOff(refusal)) return;
    if (bought) return celebrate(bought, form);
    // This stands before the check for an open screen, so an unclear payment is shown even after
    // the form was closed.
    if (isUnclear(refusal)) return showUnclear(store, refusal, { matchId });
    if (!NavigationService.isOpen(routeKey)) return;
    dispatch(answerRefusedContest(refusal, () => void create(form)));
  }

  return { isCreating, create: (form: Form) => void create(form) };
}
