/*
 * Draws a contest with the component that belongs to its tile kind. The kind is decided by the
 * caller; here it is only looked up, and each component gets nothing but the contest.
 */
import type { ComponentType } from 'react';
import type { ContestRecord } from '@/core/records/contests';
import { ContestCard } from '../contestCard/ContestCard';
import { BTEContestCard } from '../twists/expert/BTEContestCard';
import { BTEContestTile } from '../twists/expert/BTEContestTile';
import { BTESuperMegaContestCard } from '../twists/expert/BTESuperMegaContestCard';
import { BTSContestTile } from '../twists/score/BTSContestTile';
import { SuperMegaContestCard } from '../twists/superMega/SuperMegaContestCard';
import { BTEVipExclusiveSpecialCard } from '../twists/vip/BTEVipExclusiveSpecialCard';
import { VipNormalContestCard } from '../twists/vip/VipNormalContestCard';
import type { TileKind } from './chooseTile';

/**
 * The `Record` over `TileKind` makes the compiler demand an entry for each kind, so a new kind
 * can't be left without a tile.
 */
const tiles: Record<TileKind, ComponentType<{ contest: ContestRecord }>> = {
  normal: ContestCard,
  parent: SuperMegaContestCard,
  vipPromotion: VipNormalContestCard,
  expert: BTEContestCard,
  expertVip: BTEContestTile,
  expertVipSpecial: BTEVipExclusiveSpecialCard,
  expertParent: BTESuperMegaContestCard,
  score: BTSContestTile,
};

/** A contest in a list, in the form that its kind has. */
export function ContestTile({ kind, contest }: { kind: TileKind; contest: ContestRecord }) {
  // The capital letter matters: JSX would take a lowercase name for a built-in element. Another
  // kind means another component type, so React remounts the tile and its state is lost.
  const Tile = tiles[kind];
  return <Tile contest={contest} />;
}
