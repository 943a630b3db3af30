import { createAction } from '@reduxjs/toolkit';
import type { ModalQueueEntry, ModalTypes } from '@/core/store/modalTypes';
import { ActionTypes } from './ActionTypes';

/** Asks for a dialog. It is dropped without a word while another one is up, unless it is `VERY_HIGH`. */
export const showModalWithQueue = createAction<ModalQueueEntry, 'SHOW_MODAL_WITH_QUEUE'>(
  ActionTypes.SHOW_MODAL_WITH_QUEUE,
);

/** Takes down every dialog of the kind, shown or waiting. */
export const removeModalFromQueue = createAction<ModalTypes, 'REMOVE_MODAL_FROM_QUEUE'>(
  ActionTypes.REMOVE_MODAL_FROM_QUEUE,
);
