/*
 * Pins the grouping of matchDays on an evening just before a month ends, where today and tomorrow
 * fall in different months.
 */
import type { LBMatch } from '@/core/records/leaderboards';
import { matchDays } from './matchDays';

test('days and matches keep the order of the list, by the calendar of the phone', () => {
  // Months count from 0, so this is 31 March, 23:30 local time. Match 1 starts only 30 minutes
  // later but belongs to tomorrow.
  const now = new Date(2026, 2, 31, 23, 30).getTime();
  const match = (matchId: number, ...time: [number, number, number, number]) =>
    ({ matchId, startTime: new Date(...time).getTime() }) as LBMatch;
  // Match 4 comes after another day's match in the list, yet joins match 1.
  const days = matchDays(
    [match(1, 2026, 3, 1, 0), match(2, 2026, 2, 31, 1), match(3, 2026, 3, 2, 0), match(4, 2026, 3, 1, 23)],
    now,
  );
  expect(days.map(({ title, matches }) => [title, matches.map(({ matchId }) => matchId)])).toEqual([
    ["Tomorrow's matches", [1, 4]],
    ["Today's matches", [2]],
    ['02/04/26', [3]],
  ]);
});
