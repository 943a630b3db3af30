/** An Android phone's host says itself why the place isn't good enough. */
export const hostExplainsLocation = true;
