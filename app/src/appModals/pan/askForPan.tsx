/*
 * Queues the PAN dialog and, once the PAN is saved, reports it and resumes what the user was
 * doing, unless the dialog was closed first.
 */
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import type { AppThunk } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { PanDetailsModalContent } from './PanDetailsModalContent';

/** `goOn`: what the user wanted when the PAN was missing. It is dropped with the dialog. */
export const askForPan =
  (onSaved: () => void, goOn: () => void): AppThunk =>
  (dispatch, getState) => {
    // Shared by both callbacks, so the dialog is removed from the queue at most once.
    let isOpen = true;
    const close = () => {
      if (isOpen) dispatch(removeModalFromQueue(ModalTypes.Lumbrel));
      isOpen = false;
    };
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.Lumbrel,
        priority: ModalPriority.HIGH,
        viewProps: {
          header: 'PAN details required',
          children: (
            <PanDetailsModalContent
              checkLoginResp={getState().root.checkLoginResp}
              onCancelPress={close}
              onSubmitSuccess={() => {
                onSaved();
                // Read before close, which sets isOpen to false; read afterwards, goOn would never
                // run.
                const isWanted = isOpen;
                close();
                if (isWanted) goOn();
              }}
            />
          ),
        },
        onClose: close,
      }),
    );
  };
