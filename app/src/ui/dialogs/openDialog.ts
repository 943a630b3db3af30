import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import type { ModalQueueEntry } from '@/core/store/modalTypes';
import type { StoreAccess } from '@/core/store/storeAccess';

export type OpenDialog = { isUp: () => boolean; close: () => void };

/** Returns the way to close the dialog, or null when it was dropped because another one is up. */
export function openDialog({ dispatch, getState }: StoreAccess, entry: ModalQueueEntry): OpenDialog | null {
  const isUp = () => getState().appModals.modals.includes(entry);
  dispatch(showModalWithQueue(entry));
  if (!isUp()) return null;
  return {
    isUp,
    close() {
      // Others may have closed it, and the next dialog may be of the same kind.
      if (isUp()) dispatch(removeModalFromQueue(entry.modalType));
    },
  };
}
