import { createReducer } from '@reduxjs/toolkit';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { ModalPriority, type ModalQueueEntry, ModalTypes } from '../modalTypes';
import { stored } from '../stored';

/** The first dialog is on screen. While it is, others are dropped; only a `VERY_HIGH` one waits behind it. */
export type AppModalsState = { modals: ModalQueueEntry[] };

export const initialAppModalsState: AppModalsState = { modals: [] };

/** A dialog that draws nothing can't be closed, and would hold up all later ones. */
function canBeDrawn(entry: ModalQueueEntry): boolean {
  switch (entry.modalType) {
    case ModalTypes.OtaUpdateModal:
      return !!entry.viewProps?.updateModal;
    case ModalTypes.CarromDownloadLoader: {
      const urls = entry.viewProps?.carromZkData?.gif_urls;
      return !!urls?.SODownloaderGIF && !!urls.gameLoadGIF;
    }
    default:
      return true;
  }
}

export const appModalsReducer = createReducer(initialAppModalsState, (builder) => {
  builder
    .addCase(showModalWithQueue, (draft, { payload }) => {
      const state = stored(draft) as AppModalsState;
      const isAccepted = !state.modals.length || payload.priority === ModalPriority.VERY_HIGH;
      return isAccepted && canBeDrawn(payload) ? { modals: [...state.modals, payload] } : state;
    })
    .addCase(removeModalFromQueue, (draft, { payload }) => {
      const { modals } = stored(draft) as AppModalsState;
      return { modals: modals.filter((entry) => entry.modalType !== payload) };
    });
});
