/*
 * Wraps a sync status and a download progress, both plain numbers, in payload objects under
 * separate action types.
 */
import { createAction } from '@reduxjs/toolkit';
import { ActionTypes } from './ActionTypes';

export const updateOTASyncStatus = createAction(ActionTypes.OTA_SYNC_STATUS, (syncStatus: number) => ({
  payload: { syncStatus },
}));

export const updateOTADownloadProgress = createAction(
  ActionTypes.OTA_DOWNLOAD_PROGRESS,
  (downloadProgress: number) => ({ payload: { downloadProgress } }),
);
