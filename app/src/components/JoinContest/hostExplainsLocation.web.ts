/**
 * Makes `refuseLocation` show the service's message itself outside iOS.
 */
export const hostExplainsLocation = false;
