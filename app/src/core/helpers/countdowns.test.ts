/*
 * Pins the countdown, registration and date texts to a frozen clock, so that each expected string
 * can be worked out by hand. The end times are offsets from that one moment, and several helpers
 * get the same end so that their wordings can be compared. Ends that have passed or are missing
 * have their own cases, because each helper has its own text for having nothing to count.
 */
import * as CommonUtils from './CommonUtils';
import * as Contest from './Contest';
import { DATE_FORMATS, formatDate } from './DateHelpers';
import * as Loyalty from './Loyalty';
import * as MatchCenter from './MatchCenter';
import { timeLeft } from './timeLeft';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
/**
 * Months count from zero, so 8 is September. The time is local noon, which keeps the expected
 * dates the same in whatever zone the tests run.
 */
const NOW = new Date(2026, 8, 5, 12).getTime();

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

test('every countdown tells the same time in its own words', () => {
  const long = NOW + DAY + 2 * HOUR + 3 * MINUTE + 4 * SECOND;
  const short = NOW + 3 * HOUR + 7 * MINUTE + 5 * SECOND;
  expect(CommonUtils.getTimerString(long)).toBe('Starts in: 1d 2h 3m 4s');
  expect(CommonUtils.getTimerString(short)).toBe('Starts in: 3h 7m 5s');
  expect(CommonUtils.getPlainTimerString(short)).toEqual({ day: 0, hours: '03', mins: '07', sec: '05' });
  expect(CommonUtils.getTimerStringForMyWallet(short)).toBe(' 3h 7m 5s');
  // More than a day away, the wallet names the moment itself: noon plus 1d 2h 3m is 2:03 pm on the
  // next day.
  expect(CommonUtils.getTimerStringForMyWallet(long)).toBe(' 6 Sep, 2:03 pm');
  expect(Contest.getDiscountTimerString(long, 0, 'Offer ends in:')).toBe('Offer ends in: 1d 2h 3m 4s');
  expect(Contest.getDiscountTimerStringNew(long, 0, 'Offer ends in:')).toBe('Offer ends in: 1 day');
  expect(Contest.getDiscountTimerStringNew(long + DAY, 0, 'Offer ends in:')).toBe('Offer ends in: 2 days');
  expect(Contest.getDiscountTimerStringNew(short, 0, 'Offer ends in:')).toBe('Offer ends in: 3:7:5');
  expect(Loyalty.getVIPEndTimerString(short)).toBe(' 3h : 7m : 5s');
  expect(Loyalty.getVIPEndTimerString(long + DAY)).toBe(' 7 Sept, 2026');
});

test.each([
  ['passed', NOW - 1],
  ['missing', undefined],
])('an end that is %s', (_, end) => {
  expect(timeLeft(end)).toBeNull();
  expect(CommonUtils.getTimerString(end)).toBe('Preparing');
  expect(CommonUtils.getPlainTimerString(end)).toEqual({ day: 0, hours: 0, mins: 0, sec: 0 });
  expect(CommonUtils.getTimerStringForMyWallet(end)).toBe('Expired');
  expect(Contest.getDiscountTimerStringNew(end, 0, 'Offer')).toBe('');
  expect(Loyalty.getVIPEndTimerString(end)).toBe('');
});

test("the service's clock decides", () => {
  // An end that is exactly now still counts down, at zero; one millisecond later it has passed.
  expect(CommonUtils.getTimerString(NOW)).toBe('Starts in: 0h 0m 0s');
  // The second argument shifts the clock: NOW plus 60,001 ms is 1 ms past an end at NOW plus
  // 60,000.
  expect(CommonUtils.getTimerString(NOW + MINUTE, MINUTE + 1)).toBe('Preparing');
  // A clock two minutes behind leaves one minute to an end that the device already sees as passed.
  expect(CommonUtils.getTimerString(NOW - MINUTE, -2 * MINUTE)).toBe('Starts in: 0h 1m 0s');
});

test('a registration window is in ms for one group and in whole hours for the other', () => {
  expect(CommonUtils.isRegStarted(NOW + 5 * HOUR, 6 * HOUR)).toBe(true);
  expect(CommonUtils.isRegStarted(NOW + 5 * HOUR, 4 * HOUR)).toBe(false);
  expect(CommonUtils.isRegStarted(NOW - 1, 0)).toBe(true);
  expect(MatchCenter.isRegStarted(NOW + 5 * HOUR + 59 * MINUTE, 5)).toBe(false);
  expect(MatchCenter.isRegStarted(NOW + 5 * HOUR + 59 * MINUTE, 6)).toBe(true);
});

test('dates', () => {
  expect(CommonUtils.getMatchStatusDate(new Date(2026, 8, 5).getTime())).toBe('5 SEP 26');
  // One second before midnight already reads as the next day.
  expect(Contest.displayNormalTime(new Date(2026, 7, 31, 23, 59, 59).getTime())).toBe('1 Sept');
  expect(CommonUtils.getCurrentMonth()).toBe('Sept');
  expect(formatDate(new Date(2026, 8, 5).getTime(), DATE_FORMATS.FORMAT_1)).toBe('5th September');
});

test('what the service sends in place of a time is no date', () => {
  expect(CommonUtils.getMatchStatusDate('soon' as never)).toBe('');
});

test.each([undefined, null])('a time that is %s has no date, neither today nor 1970', (time) => {
  expect(CommonUtils.getMatchStatusDate(time)).toBe('');
  expect(Contest.displayNormalTime(time)).toBe('');
  expect(formatDate(time, DATE_FORMATS.FORMAT_1)).toBe('');
});
