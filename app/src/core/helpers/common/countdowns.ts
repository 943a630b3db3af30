/*
 * Turns a moment in ms into countdown texts, padded timer fields and short dates. The countdown
 * functions hand `end`, `offset` and `now` to `timeLeft` and lay out the parts it returns; when it
 * returns nothing, each has its own fallback. `now` defaults to the service's clock, read at the
 * call, so a caller can pass a fixed time instead.
 */
import dayjs from 'dayjs';
import { serviceNow } from '@/core/helpers/serviceClock';
import type { Millis } from '@/core/records/units';
import { monthAbbreviation, monthName } from '../monthNames';
import { timeLeft } from '../timeLeft';

const twoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * Shared with `countdownIn`, which recognises a countdown by this prefix and cuts off its length.
 */
const COUNTDOWN = 'Starts in: ';

export function getTimerString(end: Millis | undefined, offset = 0, now = serviceNow()): string {
  const left = timeLeft(end, offset, now);
  if (!left) return 'Preparing';
  // Days drop out at zero, the smaller units stay: "Starts in: 0h 5m 9s".
  const days = left.days ? `${left.days}d ` : '';
  return `${COUNTDOWN}${days}${left.hours}h ${left.minutes}m ${left.seconds}s`;
}

/** The countdown in a text of `getTimerString`; undefined for a date or any other text. */
export const countdownIn = (text: string | undefined) =>
  text?.startsWith(COUNTDOWN) ? text.slice(COUNTDOWN.length) : undefined;

type PlainTimer = { day: number; hours: string | 0; mins: string | 0; sec: string | 0 };

export function getPlainTimerString(end: Millis | undefined, offset = 0, now = serviceNow()): PlainTimer {
  const left = timeLeft(end, offset, now);
  // Plain zeros here, whereas a running countdown gives padded texts such as "05".
  if (!left) return { day: 0, hours: 0, mins: 0, sec: 0 };
  return {
    day: left.days,
    hours: twoDigits(left.hours),
    mins: twoDigits(left.minutes),
    sec: twoDigits(left.seconds),
  };
}

/** A countdown on the last day, the date of expiry before it. */
export function getTimerStringForMyWallet(end: Millis | undefined, offset = 0, now = serviceNow()): string {
  const left = timeLeft(end, offset, now);
  if (!left || end === undefined) return 'Expired';
  if (!left.days) return ` ${left.hours}h ${left.minutes}m ${left.seconds}s`;
  const date = new Date(end);
  return ` ${date.getDate()} ${monthAbbreviation(date)}, ${dayjs(date).format('h:mm a')}`;
}

/** Whether the start is nearer than the window, in ms, or has passed. */
export const isRegStarted = (start: Millis, window: number, offset = 0, now = serviceNow()) =>
  start - (now + offset) < window;

export function getMatchStatusDate(time: Millis | null | undefined): string {
  // Null, undefined and 0 all become an invalid date and so an empty text.
  const date = new Date(time || Number.NaN);
  if (Number.isNaN(date.getTime())) return '';
  return `${date.getDate()} ${monthAbbreviation(date).toUpperCase()} ${date.getFullYear() % 1000}`;
}

export const getCurrentMonth = () => monthName(new Date(serviceNow()));
