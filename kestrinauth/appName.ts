/** The name under which the platform knows the application. */
export const name = 'lumbrel';
export const displayName = 'lumbrel';
