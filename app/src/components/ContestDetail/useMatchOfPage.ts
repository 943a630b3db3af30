import { useState } from 'react';
import { Match } from '@/core/constants/Match';
import { useMatchBegins } from '../Commons/useMatchBegins';
import { useMatchStatus, useOpenedMatch } from '../Commons/useOpenedMatch';

const { UPCOMING, LIVE } = Match.MATCH_STATUS;

/**
 * The match of a page that there is before the match and after its start. One that was opened for joining turns into
 * that of a started match, when joining ends: `hasBegun` says so.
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
