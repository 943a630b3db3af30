/*
 * Groups matches under day headings in one pass, using the heading text itself as the group's key.
 */
import dayjs from 'dayjs';
import type { LBMatch } from '@/core/records/leaderboards';

export type MatchDay = { title: string; matches: LBMatch[] };

function titleOf(startTime: LBMatch['startTime'], now: number) {
  // Whole calendar days are compared, not hours, so a match from earlier today is still today's.
  // Other days, past ones included, get their date.
  const day = dayjs(startTime);
  if (day.isSame(now, 'day')) return "Today's matches";
  if (day.isSame(dayjs(now).add(1, 'day'), 'day')) return "Tomorrow's matches";
  return day.format('DD/MM/YY');
}

/** By the phone's own calendar. Days and matches keep the order of the list. */
export function matchDays(matches: readonly LBMatch[], now: number): MatchDay[] {
  // A Map keeps the order in which keys were first set. Days tomorrow, today, tomorrow thus give
  // two groups, tomorrow first, with the third match added to it.
  const days = new Map<string, LBMatch[]>();
  for (const match of matches) {
    const title = titleOf(match.startTime, now);
    const day = days.get(title);
    if (day) day.push(match);
    else days.set(title, [match]);
  }
  return [...days].map(([title, each]) => ({ title, matches: each }));
}
