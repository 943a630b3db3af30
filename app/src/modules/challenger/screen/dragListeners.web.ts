/** A browser tells of touches only. */
export const dragListeners = (begin: () => void, end: () => void) => ({
  onTouchStart: begin,
  onTouchEnd: end,
  onTouchCancel: end,
});
