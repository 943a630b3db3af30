import { SERVICE_URL } from './buildSettings';

/** A page finds the pictures on its own origin. */
export const IMAGE_HOST = SERVICE_URL;
