/*
 * Turns a tile kind into the card component that draws it. The caller settles the kind beforehand,
 * and nothing here checks that it suits the contest.
 */
import type { ComponentType } from 'react';
import type { ContestRecord } from '@/core/records/contests';
import type { TileKind } from './chooseTile';
import { BTEContestCard } from './expert/BTEContestCard';
import { BTEContestTile } from './expert/BTEContestTile';
import { BTESuperMegaContestCard } from './expert/BTESuperMegaContestCard';
import { ContestCard } from './ordinary/ContestCard';
import { BTSContestTile } from './score/BTSContestTile';
import { SuperMegaContestCard } from './superMega/SuperMegaContestCard';
import { BTEVipExclusiveSpecialCard } from './vip/BTEVipExclusiveSpecialCard';
import { VipNormalContestCard } from './vip/VipNormalContestCard';

/**
 * Record over TileKind makes the table complete: a new kind without a component fails to compile.
 * Each component must manage with the contest as its one prop.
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
  // The capital letter matters, as JSX takes a lowercase name for a built-in element.
  const Tile = tiles[kind];
  return <Tile contest={contest} />;
}
