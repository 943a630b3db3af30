import { ActionTypes } from '@/core/actions/ActionTypes';
import { hideCoinsModal } from '@/core/actions/coinsModalActions';
import { closeGenericError, closeLocationError } from '@/core/actions/errorActions';
import { removeModalFromQueue } from '@/core/actions/modalQueueActions';
import { hideModal } from '@/core/actions/pexoModalActions';
import { hidePrizeModal } from '@/core/actions/prizeModalActions';
import { clearPokerModals } from '@/core/actions/rootActions';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { ModalPriority, type ModalQueueEntry, ModalTypes } from '@/core/store/modalTypes';
import type { StoreAccess } from '@/core/store/storeAccess';

const { AddCash, CarromDownloadLoader, challengerCongratsModal, Lumbrel, OtaUpdateModal, Otp, UIModal } =
  ModalTypes;

/** They hold what the user has typed, wait for a download, or tell of a win or an update once only. */
const STAYING: ReadonlySet<ModalTypes> = new Set([
  AddCash,
  CarromDownloadLoader,
  challengerCongratsModal,
  Lumbrel,
  OtaUpdateModal,
  Otp,
]);

/** Whether the user could turn away from it just as well. */
function mayClose(entry: ModalQueueEntry): boolean {
  if (entry.priority === ModalPriority.VERY_HIGH || STAYING.has(entry.modalType)) return false;
  if (entry.modalType !== UIModal) return true;
  const { closeIcon, footer = true, cancelButton = true } = entry.viewProps;
  return !!closeIcon || (footer && cancelButton);
}

/**
 * Takes down what would lie over a screen that opens now: the user has chosen that one. A join goes too, which would be
 * taken for that screen's.
 */
export function closeDialogs({ dispatch, getState }: StoreAccess) {
  Events.emit(EventNames.LINK_OPENS_SCREEN);
  dispatch(closeGenericError());
  dispatch(closeLocationError());
  dispatch(hideModal());
  dispatch(clearPokerModals());
  dispatch({ type: ActionTypes.HIDE_LEADERBOARD_LOBBY_CARDS });
  for (const entry of getState().appModals.modals.filter(mayClose)) {
    dispatch(removeModalFromQueue(entry.modalType));
    entry.onClose?.();
  }
  // A dialog can be asked for by the store too, or by the end of another one.
  dispatch(hidePrizeModal());
  dispatch(hideCoinsModal());
}
