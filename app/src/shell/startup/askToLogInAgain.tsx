import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import type { StoreAccess } from '@/core/store/storeAccess';
import { type OpenDialog, openDialog } from '@/ui/dialogs/openDialog';
import { WarningMessage } from '@/ui/dialogs/WarningMessage';

let question: OpenDialog | null = null;

/** Every request is refused from now on, and one question is enough. Nothing works without a session: it has no way back. */
export function askToLogInAgain(store: StoreAccess, logIn: () => void) {
  if (question?.isUp()) return;
  question = openDialog(store, {
    modalType: ModalTypes.LogInAgain,
    priority: ModalPriority.VERY_HIGH,
    viewProps: {
      modalData: { header: 'Error Message', confirmText: 'OK', confirmCallback: logIn },
      cancelButton: false,
      children: <WarningMessage text="Please log in again" />,
    },
  });
}
