import type { ComponentType } from 'react';
import type { ContestRecord } from '@/core/records/contests';
import { ContestCard } from '../contestCard/ContestCard';
import { BTEContestCard } from '../twists/expert/BTEContestCard';
import { BTEContestTile } from '../twists/expert/BTEContestTile';
import { BTESuperMegaContestCard } from '../twists/expert/BTESuperMegaContestCard';
import { BTSContestTile } from '../twists/score/BTSContestTile';
import type { TileKind } from './chooseTile';

/** A contest of a kind without a tile stays out of the lists: an ordinary tile would promise the wrong thing. */
const tiles: { [Kind in TileKind]?: ComponentType<{ contest: ContestRecord }> } = {
  normal: ContestCard,
  expert: BTEContestCard,
  expertVip: BTEContestTile,
  expertParent: BTESuperMegaContestCard,
  score: BTSContestTile,
};

export const hasTile = (kind: TileKind) => !!tiles[kind];

export function ContestTile({ kind, contest }: { kind: TileKind; contest: ContestRecord }) {
  const Tile = tiles[kind];
  return Tile ? <Tile contest={contest} /> : null;
}
