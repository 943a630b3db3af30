/*
 * Watches two notifier zones and turns each into a message: a new association starts a request for
 * the milestone details, and a win queues the congratulations modal. Both paths pass over a zone
 * whose shownEvent is set, and both dispatch markNotifierTrackingEventSent once they have acted.
 * They share the wins counter: a win for the same chain raises it, which makes a milestone request
 * started earlier unwanted.
 */
import { useEffect, useRef } from 'react';
import { useWaitingDialog } from '@/appModals/useWaitingDialog';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { closeRootModal, markNotifierTrackingEventSent } from '@/core/actions/notifierActions';
import { Notifier } from '@/core/constants/Notifier';
import { Screen } from '@/core/constants/Screen';
import { HmsManager } from '@/core/featureData/HmsManager';
import { platformName } from '@/core/platformName';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { selectZone } from '@/core/store/selectors/notifier';
import { watchUser } from '@/core/store/watchUser';
import { ChallengerResetHelpers, ChallengerUseCases } from '@/modules/challenger/challengerUseCases';

/** Where a new challenge would disturb. */
const BUSY_ROUTES: string[] = [
  Screen.CHALLENGER,
  Screen.PROMOCASHEXPIRY,
  Screen.PEXOCONTAINER,
  Screen.CREATE_TEAM,
];

/** A new or a won challenge is told once, when no dialog is in its way; until then it waits. */
export function useChallengeMessages() {
  const { dispatch, getState } = useAppStore();
  const isQueueEmpty = useAppSelector(({ appModals }) => appModals.modals.length === 0);
  const isBusy = useAppSelector(({ root }) => BUSY_ROUTES.includes(root.nav.currentRoute));
  const association = useAppSelector((state) => selectZone(state, 'challengeAssociation'));
  const won = useAppSelector((state) => selectZone(state, 'challengeWon'));
  const wins = useRef(0);

  useEffect(() => {
    // Queue and route are dependencies of this effect, so an association that arrives on a busy
    // screen is taken up when both conditions have cleared.
    if (!association || association.shownEvent || !isQueueEmpty || isBusy) return;
    HmsManager.setHMSAttribute('showChsColor', 1);
    HmsManager.setHMSAttribute('showChsIcon', 1);
    const hasLeft = watchUser(getState);
    const chain = { chainId: association.challengeChainId ?? 0 };
    const before = wins.current;
    // A function and not a value, so that it can be asked again after the reply: with before at 0,
    // a win that raises the counter to 1 turns the answer to false, as does a change of user.
    const isWanted = () => !hasLeft() && wins.current === before;
    void ChallengerUseCases.getMilestoneDetailsById(dispatch, chain, isWanted);
    const OS = platformName();
    dispatch(markNotifierTrackingEventSent(Notifier[OS].challengeAssociation, OS));
  }, [association, isQueueEmpty, isBusy, dispatch, getState]);

  const win = won && !won.shownEvent && won.winMessage;
  useWaitingDialog(win, () => {
    // The tooltip would still ask the user to play for a challenge that is won already.
    if (win && win.challengeChainId === association?.challengeChainId) {
      wins.current += 1;
      ChallengerResetHelpers.resetToolTipDetails(dispatch);
    }
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.challengerCongratsModal,
        priority: ModalPriority.HIGH,
        viewProps: { winData: { ...win } },
        onClose: () => dispatch(closeRootModal()),
      }),
    );
    const OS = platformName();
    dispatch(markNotifierTrackingEventSent(Notifier[OS].challengeWon, OS));
  });
}
