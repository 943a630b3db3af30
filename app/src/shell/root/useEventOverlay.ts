/*
 * Queues the root modal at high priority through useWaitingDialog while rootModal.show is set in
 * the store. Closing the modal dispatches closeRootModal, so the request to show it and its end
 * both go through the store.
 */
import { useWaitingDialog } from '@/appModals/useWaitingDialog';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { closeRootModal } from '@/core/actions/notifierActions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';

/** The page that the service pushes over the client. */
export function useEventOverlay() {
  const dispatch = useAppDispatch();
  const isWanted = useAppSelector(({ rootModal }) => rootModal.show);
  useWaitingDialog(isWanted, () =>
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.RootModal,
        priority: ModalPriority.HIGH,
        onClose: () => dispatch(closeRootModal()),
      }),
    ),
  );
}
