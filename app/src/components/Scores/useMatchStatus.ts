import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectMatch } from '@/core/store/selectors/matches';

/** The status under which a match was opened. A page keeps its layout when the match ends meanwhile. */
export function useMatchStatus(matchId: number, given?: number): number | undefined {
  const known = useAppSelector(
    (state) => (selectMatch(state, 2, matchId) ?? selectMatch(state, 3, matchId))?.matchStatus,
  );
  const [status, setStatus] = useState(given ?? known);
  if (!status && known) setStatus(known);
  return status ?? known;
}
