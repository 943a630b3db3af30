import { EMBEDDED_VIDEO_HOST, SERVICE_URL } from './buildSettings';

/** In a browser the stand-in service plays the videos, on the client's own origin. */
export const VIDEO_HOST = EMBEDDED_VIDEO_HOST || SERVICE_URL;
