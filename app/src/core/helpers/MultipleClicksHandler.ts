export const Delay = { SHORT: 500, MEDIUM: 800, LONG: 1000 } as const;

/** Only the first tap of a burst counts: a further one within the quiet time starts that time anew. */
export function avoidMultipleClicks<Arguments extends unknown[]>(
  handler: ((...args: Arguments) => void) | null | undefined,
  delay?: number,
): (...args: Arguments) => void {
  if (typeof handler !== 'function') return () => {};
  const quietTime = delay || Delay.LONG;
  let lastTap = Number.NEGATIVE_INFINITY;
  return (...args) => {
    const now = performance.now();
    const isFirst = now - lastTap >= quietTime;
    lastTap = now;
    if (isFirst) handler(...args);
  };
}
