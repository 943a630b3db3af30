import { getMatchStatusDate, getTimerString, isRegStarted } from '@/core/helpers/CommonUtils';
import type { MatchRecord } from '@/core/records/matches';

/** By match id, what a tile shows of a match: a countdown or a date, or its score. */
export type MatchStatuses = Record<number, string | undefined>;

/** The countdown runs to the deadline. `since` names the time that decides when it replaces the date. */
export function upcomingStatuses(
  matches: readonly MatchRecord[],
  since: 'matchFreezeTime' | 'matchStartTime',
): MatchStatuses {
  const statuses: MatchStatuses = {};
  for (const match of matches) {
    const { matchId, matchFreezeTime, matchStartTime, regHoursInMillis } = match;
    statuses[matchId] = isRegStarted(match[since], regHoursInMillis)
      ? getTimerString(matchFreezeTime)
      : getMatchStatusDate(matchStartTime);
  }
  return statuses;
}

/** By match id, in small maps: a push copies only the one that it writes to. */
export type MatchScores = Map<number, string | undefined>[];

const MAPS = 31;
export const NO_SCORES: MatchScores = Array.from({ length: MAPS }, () => new Map());

export const scoreOf = (scores: MatchScores, matchId: number) => scores[matchId % MAPS]?.get(matchId);

export const withScore = (
  scores: MatchScores,
  { matchId, score }: Pick<MatchRecord, 'matchId' | 'score'>,
): MatchScores => scores.map((map, at) => (at === matchId % MAPS ? new Map(map).set(matchId, score) : map));
