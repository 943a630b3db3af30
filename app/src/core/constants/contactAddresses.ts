/** Where dialogs send a user who needs help. They belong to a deployment, not to the texts. */
export const SUPPORT_EMAIL = process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@zorvani.example';
export const FAIR_PLAY_EMAIL = process.env.EXPO_PUBLIC_FAIR_PLAY_EMAIL || 'fairplay@zorvani.example';
export const RESPONSIBLE_PLAY_EMAIL =
  process.env.EXPO_PUBLIC_RESPONSIBLE_PLAY_EMAIL || 'responsible@zorvani.example';
export const EMAIL_VALIDATION_ADDRESS =
  process.env.EXPO_PUBLIC_EMAIL_VALIDATION_ADDRESS || 'verify@zorvani.example';
