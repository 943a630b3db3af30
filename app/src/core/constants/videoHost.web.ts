/** In a browser the stand-in service plays the videos, on the client's own origin. */
export const VIDEO_HOST = process.env.EXPO_PUBLIC_VIDEO_HOST || process.env.EXPO_PUBLIC_SERVICE_URL || '';
