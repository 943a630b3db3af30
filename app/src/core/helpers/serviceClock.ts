/** What the service's clock is ahead of the phone's, in milliseconds. */
let ahead = 0;

/** For the moment at which an answer arrives that tells the service's time. */
export function setServiceTime(time: unknown) {
  const difference = Number(time ?? Number.NaN) - Date.now();
  if (Number.isFinite(difference)) ahead = difference;
}

/**
 * Now, by the service's clock: it decides when a match, an offer or a discount begins and ends. A component that
 * counts down asks `useSecondTick` or `useAnswerInTime`, which give the same time.
 */
export const serviceNow = () => Date.now() + ahead;
