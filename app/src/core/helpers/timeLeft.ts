import { serviceNow } from '@/core/helpers/serviceClock';

type TimeLeft = { days: number; hours: number; minutes: number; seconds: number };

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/**
 * The time until `end`, or null once it has passed. A component that counts down hands in `now`, so that each tick draws anew.
 */
export function timeLeft(end: number | undefined, offset = 0, now = serviceNow()): TimeLeft | null {
  const left = ((end ?? Number.NaN) - (now + offset)) / 1000;
  if (!(left >= 0)) return null;
  return {
    days: Math.floor(left / DAY),
    hours: Math.floor((left % DAY) / HOUR),
    minutes: Math.floor((left % HOUR) / MINUTE),
    seconds: Math.floor(left % MINUTE),
  };
}
