/*
 * Checks on a fake clock that a burst of taps reaches the handler once.
 */
import { avoidMultipleClicks } from './MultipleClicksHandler';

test('of a burst only the first tap counts, and the burst lasts until the taps pause', () => {
  jest.useFakeTimers();
  const handler = jest.fn();
  const tap = avoidMultipleClicks(handler);
  let passed = 0;
  // The gaps of 400, 400 and 900 stay below the default 1000 ms; the last gap just reaches it.
  for (const time of [0, 400, 800, 1700, 2700]) {
    jest.advanceTimersByTime(time - passed);
    passed = time;
    tap(time);
  }
  expect(handler.mock.calls).toEqual([[0], [2700]]);
  expect(avoidMultipleClicks(undefined)()).toBeUndefined();
  jest.useRealTimers();
});
