import type { ModalQueueEntry, ModalTypes } from '@/core/store/modalTypes';
import { ActionTypes } from './ActionTypes';

/** Asks for a dialog. The queue drops it without a word while another one waits, unless it is `VERY_HIGH`. */
export const showModalWithQueue = (entry: ModalQueueEntry) => ({
  type: ActionTypes.SHOW_MODAL_WITH_QUEUE,
  payload: entry,
});

/** Takes down every dialog of the kind, shown or waiting. */
export const removeModalFromQueue = (modalType: ModalTypes) => ({
  type: ActionTypes.REMOVE_MODAL_FROM_QUEUE,
  payload: modalType,
});
