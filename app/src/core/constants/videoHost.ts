/** Whose player shows the videos that links name. */
export const VIDEO_HOST = process.env.EXPO_PUBLIC_VIDEO_HOST || 'https://www.youtube.com';
