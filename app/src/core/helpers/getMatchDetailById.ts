/*
 * Looks a match up by id across the lists per status, and returns a copy labelled with the status
 * of the list it was found in. The order of those lists decides which one wins.
 */
import { Match } from '@/core/constants/Match';
import type { MatchMap, MatchRecord } from '@/core/records/matches';

type MatchDetail = Partial<MatchRecord> & { myMatch: boolean; matchStatusStr: string };

const { UPCOMING, LIVE, COMPLETED } = Match.MATCH_STATUS;
const { MATCH_STATUS_STRINGS } = Match;

/** A match that has just moved on may still stand in its former list: the later status counts. */
const LISTS = [
  [COMPLETED, MATCH_STATUS_STRINGS.COMPLETED],
  [LIVE, MATCH_STATUS_STRINGS.LIVE],
  [UPCOMING, MATCH_STATUS_STRINGS.UPCOMING],
] as const;

export function getMatchDetailById(
  matchId: number,
  list: { matches?: Partial<MatchMap> } | null | undefined,
): MatchDetail | null {
  if (!list?.matches) return null;
  for (const [status, matchStatusStr] of LISTS) {
    const match = list.matches[status]?.find((each) => each.matchId === matchId);
    if (match) return { ...match, myMatch: !!match.isJoined, matchStatusStr };
  }
  // Null means that no lists were given; this means that they don't hold the match.
  return { myMatch: false, matchStatusStr: '' };
}
