import { PRODUCT_WEB_HOST, SERVICE_URL } from './buildSettings';

/** Where the pictures lie that the client shows before the service has sent any. */
export const IMAGE_HOST = SERVICE_URL || `https://${PRODUCT_WEB_HOST}`;
