import { EMBEDDED_VIDEO_HOST } from './buildSettings';

/** Whose player shows the videos that links name. */
export const VIDEO_HOST = EMBEDDED_VIDEO_HOST || 'https://www.youtube.com';
