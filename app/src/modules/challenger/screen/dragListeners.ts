/** For a scroll view: when a finger begins to drag its content, and when it lets go. */
export const dragListeners = (begin: () => void, end: () => void) => ({
  onScrollBeginDrag: begin,
  onScrollEndDrag: end,
});
