/** How far the service's clock is ahead of the phone's, in milliseconds. */
let ahead = 0;

/**
 * Called as soon as an answer arrives that tells the service's time. The service wrote it at some moment
 * within the last `took` milliseconds. The clock moves only when it fits none of them, so that a slow line
 * doesn't shift it.
 */
export function setServiceTime(time: unknown, took = 0) {
  const least = Number(time ?? Number.NaN) - Date.now();
  if (Number.isFinite(least)) ahead = Math.min(Math.max(ahead, least), least + took);
}

/**
 * Now, by the service's clock: it decides when a match, an offer or a discount begins and ends. A component that
 * counts down asks `useSecondTick` or `useAnswerInTime`, which give the same time.
 */
export const serviceNow = () => Date.now() + ahead;
