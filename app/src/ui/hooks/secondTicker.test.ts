/*
 * Checks on a fake clock that listeners share one timer and that a restart gives a fresh time.
 */
import { secondTicker } from './secondTicker';

test('one timer serves all who listen, and stops with the last', () => {
  jest.useFakeTimers({ now: 10_400 });
  expect(secondTicker.now()).toBe(10_000);
  const [one, other] = [jest.fn(), jest.fn()];
  const leave = [secondTicker.subscribe(one), secondTicker.subscribe(other)];
  expect(jest.getTimerCount()).toBe(1);
  jest.advanceTimersByTime(2000);
  expect(one).toHaveBeenCalledTimes(2);
  expect(other).toHaveBeenCalledTimes(2);
  expect(secondTicker.now()).toBe(12_400);
  for (const stop of leave) stop();
  expect(jest.getTimerCount()).toBe(0);

  // The last tick left 12,400. Subscribing must replace it with the current second, 70,000, before
  // the new timer has ticked.
  jest.setSystemTime(70_400);
  const stop = secondTicker.subscribe(one);
  expect(secondTicker.now()).toBe(70_000);
  stop();
  jest.useRealTimers();
});
