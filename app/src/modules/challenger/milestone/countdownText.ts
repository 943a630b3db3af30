import { milestoneStatus } from '@/core/challenges/challengerEnums';
import { timeLeft } from '@/core/helpers/timeLeft';

type Place = { position: number; length: number; status: number };

const DAY = 86_400_000;

/** A countdown that begins with a day or more stands still: nobody watches it for so long. */
export const ticks = (time: number | undefined, now: number) => time !== undefined && time - now < DAY;

function amountOf(time: number, now: number): { text: string; isInDays: boolean } {
  const left = timeLeft(time, 0, now) ?? { days: 0, hours: 0, minutes: 0, seconds: 0 };
  const { days, hours, minutes, seconds } = left;
  if (days) return { text: `${days} ${days === 1 ? 'day' : 'days'}`, isInDays: true };
  if (hours) return { text: `${hours}h:${minutes}m `, isInDays: false };
  return { text: minutes ? `${minutes}m:${seconds}s ` : `${seconds}s `, isInDays: false };
}

/** "Challenge 2 expires in 2h:5m ". The blanks at the end are part of the texts. */
export function countdownText(
  time: number | undefined,
  { position, length, status }: Place,
  now: number,
): string {
  if (!length || time === undefined) return '';
  const isUpcoming = status === milestoneStatus.UPCOMING;
  if (time < now) return isUpcoming ? 'unlocked' : 'expired';
  const { text, isInDays } = amountOf(time, now);
  const verb = isUpcoming ? 'unlocks in' : 'expires in';
  const sentence =
    length === 1 ? `${verb[0]?.toUpperCase()}${verb.slice(1)}` : `Challenge ${position} ${verb}`;
  return `${sentence} ${text}${isInDays && !isUpcoming ? ' ' : ''}`;
}
