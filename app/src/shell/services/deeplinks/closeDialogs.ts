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

/** Whether the user could close it, too. */
function mayClose(entry: ModalQueueEntry): boolean {
  if (entry.priority === ModalPriority.VERY_HIGH || STAYING.has(entry.modalType)) return false;
  if (entry.modalType !== UIModal) return true;
  const { closeIcon, footer = true, cancelButton = true } = entry.viewProps;
  return !!closeIcon || (footer && cancelButton);
}

/**
 * Closes what would lie over the screen that opens now. That includes a join: it would look as if it belonged
 * to the new screen.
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
  // These open by the store, and may have been asked for when another dialog closed just now.
  dispatch(hidePrizeModal());
  dispatch(hideCoinsModal());
}
