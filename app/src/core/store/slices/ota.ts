import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { updateOTADownloadProgress, updateOTASyncStatus } from '@/core/actions/otaActions';

/** Over-the-air update of the script bundle. Both are -1 until the update service reports. */
type OtaState = {
  syncStatus: number;
  /** Received bytes divided by total bytes. */
  downloadProgress: number;
};

const initialOtaState: OtaState = { syncStatus: -1, downloadProgress: -1 };

export const otaReducer = createReducer(initialOtaState, (builder) => {
  builder
    .addCase(ActionTypes.OTA_SYNC_STATUS, (state, { payload }: ReturnType<typeof updateOTASyncStatus>) => {
      state.syncStatus = payload.syncStatus;
    })
    .addCase(
      ActionTypes.OTA_DOWNLOAD_PROGRESS,
      (state, { payload }: ReturnType<typeof updateOTADownloadProgress>) => {
        state.downloadProgress = payload.downloadProgress;
      },
    );
});
