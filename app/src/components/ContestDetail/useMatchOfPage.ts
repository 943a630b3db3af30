import { useState } from 'react';
import { Match } from '@/core/constants/Match';
import { useMatchBegins } from '../Commons/useMatchBegins';
import { useMatchStatus, useOpenedMatch } from '../Commons/useOpenedMatch';

const { UPCOMING, LIVE } = Match.MATCH_STATUS;

/**
 * For a page that exists before the match and after its start. When joining ends, a page that was opened for
 * joining becomes that of a started match, and `hasBegun` is true.
 */
export function useMatchOfPage(matchId: number) {
  const opened = useOpenedMatch(matchId);
  const now = useMatchStatus(matchId);
  const [hasBegun, setBegun] = useState(false);
  useMatchBegins(matchId, () => setBegun(opened.matchStatus === UPCOMING));
  if (!hasBegun) return { match: opened, hasBegun };
  // Between the deadline and the first ball the lists still call it one to come.
  return { match: now.matchStatus === UPCOMING ? { ...now, matchStatus: LIVE } : now, hasBegun };
}
