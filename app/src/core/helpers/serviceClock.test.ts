/*
 * Checks by frozen time how the offset between the two clocks follows the answers. The steps build
 * on each other, because the offset lives in the module.
 */
import { serviceNow, setServiceTime } from './serviceClock';

const HOUR = 3_600_000;
const SLOW = 15_000;

test('a list that was long on its way doesn’t set the clock back, and one that is exact sets it right', () => {
  jest.useFakeTimers({ now: HOUR });
  const ahead = () => serviceNow() - Date.now();
  setServiceTime(Date.now() + 500, 100);
  expect(ahead()).toBe(500);
  // The difference is now -14,500 with 15,000 allowed, so 500 still fits.
  setServiceTime(Date.now() + 500 - SLOW, SLOW);
  expect(ahead()).toBe(500);
  // The phone's clock is set during use, back and forth.
  for (const set of [-HOUR, HOUR]) {
    const service = serviceNow();
    jest.setSystemTime(Date.now() + set);
    // Setting the phone back gives exactly 3,600,500; setting it forward again stops at the upper
    // end, 600.
    setServiceTime(service, 100);
    expect(Math.abs(serviceNow() - service)).toBeLessThanOrEqual(100);
  }
  // An answer without a time leaves the offset at 600.
  setServiceTime(undefined, 100);
  expect(Math.abs(ahead() - 500)).toBeLessThanOrEqual(100);
  jest.useRealTimers();
});
