import { getMatchStatusDate, getTimerString, isRegStarted } from '@/core/helpers/CommonUtils';
import type { MatchRecord } from '@/core/records/matches';

/** By match id, what a tile shows of a match: a countdown or a date, or its score. */
export type MatchStatuses = Record<number, string | undefined>;

/**
 * The countdown runs to the deadline; when it takes the date's place depends on the time that `since` names.
 * `delta` is the service's clock minus ours.
 */
export function upcomingStatuses(
  matches: readonly MatchRecord[],
  delta: number,
  since: 'matchFreezeTime' | 'matchStartTime',
): MatchStatuses {
  const statuses: MatchStatuses = {};
  for (const match of matches) {
    const { matchId, matchFreezeTime, matchStartTime, regHoursInMillis } = match;
    statuses[matchId] = isRegStarted(match[since], regHoursInMillis, delta)
      ? getTimerString(matchFreezeTime, delta)
      : getMatchStatusDate(matchStartTime);
  }
  return statuses;
}

/** As a map: every push copies it, which takes an object with so many ids for keys several times as long. */
export type MatchScores = Map<number, string | undefined>;

export const scoreStatuses = (matches: readonly MatchRecord[]): MatchScores =>
  new Map(matches.map(({ matchId, score }) => [matchId, score]));
