import { DEFAULT_ATTRIBUTION_URL, DEFAULT_DIRECTORY_FINGERPRINT } from '@/core/constants/buildSettings';
import type { ZkConfig } from '@/core/records/configuration';

/** What the host needs to find out how the app was installed; an empty setting counts as absent. */
export const attributionSettings = (document: ZkConfig) => ({
  IS_ATTRIBUTION_ENABLED: document.attributionEnabled || '1',
  LUMBREL_ATTRIBUTION_URL: document.lumbrelAttributionUrl || DEFAULT_ATTRIBUTION_URL,
  ATTRIBUTION_FILE_SUFFIX: document.attributionSuffix || '_v.apk',
  ATTRIBUTION_DIRECTORY_SUFFIX: document.attributionDirectorySuffix || '',
  ATTRIBUTION_DIRECTORY_FINGERPRINT_IGNORE_STRING:
    document.directoryFingerprintIgnoreString || DEFAULT_DIRECTORY_FINGERPRINT,
  ATTRIBUTION_FILE_FINGERPRINT_IGNORE_STRING: document.fileFingerprintIgnoreString || '',
});
