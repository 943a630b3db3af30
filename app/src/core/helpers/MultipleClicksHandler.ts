export const Delay = { SHORT: 500, MEDIUM: 800, LONG: 1000 } as const;

/** Of a burst of taps only the first counts: each one that follows within the window restarts it. */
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
