import { PRODUCT_WEB_HOST } from './buildSettings';

/** Where the pictures lie that the client shows before the service has sent any. */
export const IMAGE_HOST = process.env.EXPO_PUBLIC_SERVICE_URL || `https://${PRODUCT_WEB_HOST}`;
