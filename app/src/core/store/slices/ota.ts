import { createReducer } from '@reduxjs/toolkit';
import { updateOTADownloadProgress, updateOTASyncStatus } from '@/core/actions/otaActions';

/** Over-the-air update of the script bundle. Both are -1 until the update service reports. */
type OtaState = {
  syncStatus: number;
  /** Received bytes divided by total bytes. */
  downloadProgress: number;
};

const initialOtaState: OtaState = { syncStatus: -1, downloadProgress: -1 };

export const otaReducer = createReducer(initialOtaState, (builder) => {
  builder
    .addCase(updateOTASyncStatus, (state, { payload }) => {
      state.syncStatus = payload.syncStatus;
    })
    .addCase(updateOTADownloadProgress, (state, { payload }) => {
      state.downloadProgress = payload.downloadProgress;
    });
});
