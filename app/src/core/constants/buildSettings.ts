/** Addresses and names that belong to a deployment, not to the code. */
export const PRODUCT_WEB_HOST = process.env.EXPO_PUBLIC_PRODUCT_WEB_HOST || 'www.zorvani.example';
export const SIBLING_WEB_HOST = process.env.EXPO_PUBLIC_SIBLING_WEB_HOST || 'm.tavrelo.example';

/** The sibling's hosts are named like ours, but for this one label. */
export const PRODUCT_DOMAIN_LABEL = 'zorvani';
export const SIBLING_DOMAIN_LABEL = 'tavrelo';
export const HUB_DOMAIN_LABEL = 'halvoro';

export const APP_SCHEME = 'lumbrel';

export const SERVICE_URL = process.env.EXPO_PUBLIC_SERVICE_URL || '';

/** Used only when the host app cannot say where the service is. */
export const DEFAULT_HOST_URL = `${SERVICE_URL || `https://${PRODUCT_WEB_HOST}`}/`;

export const EMBEDDED_VIDEO_HOST = process.env.EXPO_PUBLIC_VIDEO_HOST || '';

export const DEFAULT_ATTRIBUTION_URL = `https://${PRODUCT_WEB_HOST}/hook/`;
export const DEFAULT_DIRECTORY_FINGERPRINT =
  process.env.EXPO_PUBLIC_DIRECTORY_FINGERPRINT || '0000000000000000000000000000000000000000';

/** Where crashes are reported when the configuration names no place; by default nowhere. */
export const DEFAULT_CRASH_REPORT_URL = process.env.EXPO_PUBLIC_CRASH_REPORT_URL || '';

/** Where dialogs send a user who needs help. */
export const SUPPORT_EMAIL = process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@zorvani.example';
export const FAIR_PLAY_EMAIL = process.env.EXPO_PUBLIC_FAIR_PLAY_EMAIL || 'fairplay@zorvani.example';
export const RESPONSIBLE_PLAY_EMAIL =
  process.env.EXPO_PUBLIC_RESPONSIBLE_PLAY_EMAIL || 'responsible@zorvani.example';
export const EMAIL_VALIDATION_ADDRESS =
  process.env.EXPO_PUBLIC_EMAIL_VALIDATION_ADDRESS || 'verify@zorvani.example';
