/** A page finds the pictures on its own origin. */
export const IMAGE_HOST = process.env.EXPO_PUBLIC_SERVICE_URL || '';
