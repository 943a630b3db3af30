import { updateOTADownloadProgress, updateOTASyncStatus } from '@/core/actions/otaActions';
import { isCodePushEnabled } from '@/core/helpers/isCodePushEnabled';
import { LOG_MODULES, Logger } from '@/core/logger';
import type { AppDispatch } from '@/core/store/appStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { hostUpdater } from './hostUpdater';
import type { CodePushConfig } from './otaSelectors';
import { SYNC_STATUS } from './UpdateService';

const { OTA } = TaxonomyEvents;

/** The updater to use, or null while updates are off for this build, this user or this phone. */
export const enabledUpdater = (config: CodePushConfig | null) =>
  isCodePushEnabled(config) ? hostUpdater() : null;

function reportStatus(status: number, source: string) {
  switch (status) {
    case SYNC_STATUS.CHECKING_FOR_UPDATE:
      return Taxonomy.queue(OTA.T_OTA_CHECK_INITIATED, { source });
    case SYNC_STATUS.DOWNLOADING_PACKAGE:
      return Taxonomy.queue(OTA.T_OTA_DOWNLOADING_PACKAGE);
    case SYNC_STATUS.AWAITING_USER_ACTION:
      return;
    case SYNC_STATUS.INSTALLING_UPDATE:
      return Taxonomy.queue(OTA.T_OTA_PACKAGE_UPDATE_INSTALLING);
    case SYNC_STATUS.UP_TO_DATE:
      return Taxonomy.queue(OTA.T_OTA_CHECK_FOUND_UP_TO_DATE);
    case SYNC_STATUS.UPDATE_IGNORED:
      return Taxonomy.queue(OTA.T_OTA_PACKAGE_UPDATE_IGNORED);
    case SYNC_STATUS.UPDATE_INSTALLED:
      return Taxonomy.queue(OTA.T_OTA_PACKAGE_UPDATE_INSTALLED);
    default:
      return Taxonomy.queue(OTA.T_OTA_PACKAGE_UNKNOWN_ERROR);
  }
}

/**
 * Looks for an update and installs it. The running app is not restarted before the user agrees. False when
 * nothing was started.
 */
export function startSync(
  config: CodePushConfig | null,
  source: 'Launcher' | 'UpdatePage',
  dispatch: AppDispatch,
): boolean {
  const updater = enabledUpdater(config);
  const deploymentKey = config?.codePushDeploymentKey;
  if (!updater || !deploymentKey) return false;
  updater.disallowRestart();
  updater.sync(
    { deploymentKey },
    (status) => {
      Logger(LOG_MODULES.ROOT).trace('update status', status);
      reportStatus(status, source);
      dispatch(updateOTASyncStatus(status));
    },
    (record) => {
      Logger(LOG_MODULES.ROOT).trace('update download', record);
      dispatch(updateOTADownloadProgress(record.receivedBytes / record.totalBytes));
    },
  );
  return true;
}

/** An installed update runs from here on. */
export function restartIntoUpdate() {
  const updater = hostUpdater();
  updater?.allowRestart();
  updater?.restartApp();
}
