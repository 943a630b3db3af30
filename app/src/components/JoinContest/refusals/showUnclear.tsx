/*
 * Tells the user that the outcome of a payment is unknown, once no other dialog is up. Depending
 * on the experiment arms this is a plain error or a dialog with a button to the joined contests.
 * The caller's onLeave runs only when that button is pressed, not on closing and not with the
 * plain error.
 */
import { showGenericError } from '@/core/actions/errorActions';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import type { ApiError } from '@/core/api/ApiError';
import { EE } from '@/core/constants/EE';
import type { AppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { selectContestRevampArm, selectIsNewerArm } from '@/core/store/selectors/experiments';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { WarningMessage } from '@/ui/dialogs/WarningMessage';
import { whenNoDialogIsUp } from '@/ui/dialogs/whenNoDialogIsUp';

type Options = { matchId: number; onLeave?: () => void };

/**
 * Nobody could say whether a payment went through: the user is sent to "My Contests". Where the contests have no
 * button for them, the message has one.
 */
export function showUnclear(store: AppStore, { errorMessage }: ApiError, { matchId, onLeave }: Options) {
  const { dispatch, getState } = store;
  whenNoDialogIsUp(store, () => {
    // Read inside the callback, so the arms count as they are when the message appears. Outside
    // the newer arm this is true whatever the revamp arm says; within it, PATH_C alone makes it
    // true.
    const hasButton =
      !selectIsNewerArm(getState()) || selectContestRevampArm(getState()) === EE.CRE_AB.PATH_C;
    if (hasButton) return void dispatch(showGenericError(errorMessage));
    // The dialog goes and the caller cleans up before the screen changes.
    const openContests = () => {
      dispatch(removeModalFromQueue(ModalTypes.UIModal));
      onLeave?.();
      NavigationService.navigate('MyJoinedContestsV2', { matchId });
    };
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.UIModal,
        priority: ModalPriority.HIGH,
        viewProps: {
          modalData: {
            header: 'Error Message',
            confirmText: 'My Contests',
            confirmCallback: openContests,
          },
          closeIcon: true,
          children: <WarningMessage text={errorMessage} />,
        },
      }),
    );
  });
}
