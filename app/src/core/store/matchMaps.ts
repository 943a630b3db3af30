import { deepEqual } from '@/core/helpers/deepEqual';
import type { MatchMap, MatchRecord } from '@/core/records/matches';

export const emptyMatchMap = (): MatchMap => ({ 1: [], 2: [], 3: [] });

/** A reloaded list keeps the records that stayed as they were, so that only the tiles of the others redraw. */
export function keepUnchanged(before: MatchMap, after: MatchMap): MatchMap {
  const known = new Map([...before[1], ...before[2], ...before[3]].map((match) => [match.matchId, match]));
  const settle = (old: MatchRecord[], fresh: MatchRecord[]) => {
    const settled = fresh.map((match) => {
      const former = known.get(match.matchId);
      return former && deepEqual(former, match) ? former : match;
    });
    const isSame = old.length === settled.length && settled.every((match, index) => match === old[index]);
    return isSame ? old : settled;
  };
  return {
    1: settle(before[1], after[1]),
    2: settle(before[2], after[2]),
    3: settle(before[3], after[3]),
  };
}
