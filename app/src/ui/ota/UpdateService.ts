/** What the update service reports. The store keeps the number; -1 there means that it has not reported yet. */
export const SYNC_STATUS = {
  UP_TO_DATE: 0,
  UPDATE_INSTALLED: 1,
  UPDATE_IGNORED: 2,
  UNKNOWN_ERROR: 3,
  SYNC_IN_PROGRESS: 4,
  CHECKING_FOR_UPDATE: 5,
  AWAITING_USER_ACTION: 6,
  DOWNLOADING_PACKAGE: 7,
  INSTALLING_UPDATE: 8,
} as const;
export const NOT_REPORTED = -1;

type DownloadRecord = { receivedBytes: number; totalBytes: number };

/** Fetches a newer script bundle and runs it from the next start on. */
export interface UpdateService {
  sync(
    options: { deploymentKey: string },
    onStatus: (status: number) => void,
    onProgress: (progress: DownloadRecord) => void,
  ): void;
  disallowRestart(): void;
  allowRestart(): void;
  restartApp(): void;
  /** About the bundle that runs now. */
  getUpdateMetadata(): Promise<unknown>;
}

/**
 * Code that comes over the air can do everything that the app can: an updater that doesn't check each bundle's
 * signature against a key of the installed app must not say that it does.
 */
export type SigningUpdateService = UpdateService & { verifiesSignature: true };
