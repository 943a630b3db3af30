import type { ComponentType } from 'react';
import type { ContestRecord } from '@/core/records/contests';
import { ContestCard } from '../contestCard/ContestCard';
import type { TileKind } from './chooseTile';

/** A contest of a kind without a tile stays out of the lists: an ordinary tile would promise the wrong thing. */
const tiles: { [Kind in TileKind]?: ComponentType<{ contest: ContestRecord }> } = {
  normal: ContestCard,
};

export const hasTile = (kind: TileKind) => !!tiles[kind];

export function ContestTile({ kind, contest }: { kind: TileKind; contest: ContestRecord }) {
  const Tile = tiles[kind];
  return Tile ? <Tile contest={contest} /> : null;
}
