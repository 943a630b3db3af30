import { ActionTypes } from './ActionTypes';

export const updateOTASyncStatus = (syncStatus: number) => ({
  type: ActionTypes.OTA_SYNC_STATUS,
  payload: { syncStatus },
});

export const updateOTADownloadProgress = (downloadProgress: number) => ({
  type: ActionTypes.OTA_DOWNLOAD_PROGRESS,
  payload: { downloadProgress },
});
