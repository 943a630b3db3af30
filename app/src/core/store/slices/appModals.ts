import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { ModalPriority, type ModalQueueEntry, ModalTypes } from '../modalTypes';
import { stored } from '../stored';

/** The first dialog shows, the others wait for it. */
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
    .addCase(
      ActionTypes.SHOW_MODAL_WITH_QUEUE,
      (state, { payload }: ReturnType<typeof showModalWithQueue>) => {
        const { modals } = stored(state);
        const isAccepted = !modals.length || payload.priority === ModalPriority.VERY_HIGH;
        if (isAccepted && canBeDrawn(payload)) state.modals = [...modals, payload];
      },
    )
    .addCase(
      ActionTypes.REMOVE_MODAL_FROM_QUEUE,
      (state, { payload }: ReturnType<typeof removeModalFromQueue>) => {
        state.modals = stored(state).modals.filter((entry) => entry.modalType !== payload);
      },
    );
});
