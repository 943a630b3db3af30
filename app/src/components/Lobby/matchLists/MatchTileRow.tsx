import { memo } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectMatch } from '@/core/store/selectors/matches';
import { FixtureCard } from '../matchTile/FixtureCard';
import type { TileContext } from '../matchTile/tileContext';

type MatchTileRowProps = TileContext & { status: 1 | 2 | 3; matchId: number };

/**
 * Reads its own record, so that a push redraws this tile and not the list. The list draws its rows anew
 * with every step of a scroll; `memo` spares the tiles that.
 */
export const MatchTileRow = memo(function MatchTileRow({ status, matchId, ...context }: MatchTileRowProps) {
  const match = useAppSelector((state) => selectMatch(state, status, matchId));
  return match ? <FixtureCard match={match} {...context} /> : null;
});
