import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { ModalPriority, type ModalQueueEntry, ModalTypes } from '@/core/store/modalTypes';
import type { StoreAccess } from '@/core/store/storeAccess';
import { WarningMessage } from '@/ui/dialogs/WarningMessage';

let question: ModalQueueEntry | null = null;

/** Every request is refused from now on, and one question is enough. Nothing works without a session: it has no way back. */
export function askToLogInAgain({ dispatch, getState }: StoreAccess, logIn: () => void) {
  if (question && getState().appModals.modals.includes(question)) return;
  question = {
    modalType: ModalTypes.UIModal,
    priority: ModalPriority.VERY_HIGH,
    viewProps: {
      modalData: { header: 'Error Message', confirmText: 'OK', confirmCallback: logIn },
      cancelButton: false,
      children: <WarningMessage text="Please log in again" />,
    },
  };
  dispatch(showModalWithQueue(question));
}
