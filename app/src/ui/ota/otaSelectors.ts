import type { AppState } from '@/core/store/appStore';
import type { UpdateModalTexts } from '@/core/store/modalTypes';
import type { SYNC_STATUS } from './UpdateService';

type OtaMessages = {
  syncStatus?: Partial<Record<keyof typeof SYNC_STATUS, string>>;
  downloading?: string;
  checkUpdateCTA?: string;
  updateCTA?: string;
  updateModal?: UpdateModalTexts;
};

/** All settings and all texts of the updates come from the remote configuration. */
export type CodePushConfig = {
  codePushEnabled?: boolean;
  codePushDeploymentKey?: string;
  isSilentUpdate?: boolean;
  messages?: OtaMessages;
};

export const getOtaSyncStatus = ({ ota }: AppState) => ota.syncStatus;
export const getDownloadProgress = ({ ota }: AppState) => ota.downloadProgress;
export const getCodePushConfigs = ({ root }: AppState): CodePushConfig | null =>
  root.configData.zkData?.appConfigs?.codePush ?? null;
