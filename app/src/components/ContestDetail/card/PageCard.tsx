/*
 * Picks the card for the top of a contest's page and sets a padding around it. useTileKind
 * supplies a function that sorts the contest into a kind, and the table turns that kind into a
 * component.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { TileKind } from '@/components/Contests/olderCards/chooseTile';
import { BTESuperMegaContestCard } from '@/components/Contests/olderCards/expert/BTESuperMegaContestCard';
import { useTileKind } from '@/components/Contests/olderCards/useTileKind';
import type { ContestRecord } from '@/core/records/contests';
import { BTEContestDetailCard } from './BTEContestDetailCard';
import { BTEVipContestDetailCard } from './BTEVipContestDetailCard';
import { BTSContestDetailCard } from './BTSContestDetailCard';
import { ContestDetailCard } from './ContestDetailCard';
import { PromoVipContestDetailCard } from './PromoVipContestDetailCard';
import { SuperMegaDetailCard } from './SuperMegaDetailCard';

/** The card of each kind of contest on its page. */
const cards: Record<TileKind, ComponentType<{ contest: ContestRecord }>> = {
  normal: ContestDetailCard,
  expert: BTEContestDetailCard,
  parent: SuperMegaDetailCard,
  vipPromotion: PromoVipContestDetailCard,
  expertVip: BTEContestDetailCard,
  expertVipSpecial: BTEVipContestDetailCard,
  // Wrapped to pass isOnPage. Made once in this table, it keeps its identity between renders; a
  // new function on each render would mount the card anew.
  expertParent: ({ contest }) => <BTESuperMegaContestCard contest={contest} isOnPage />,
  score: BTSContestDetailCard,
};

export function PageCard({ contest }: { contest: ContestRecord }) {
  const kindOf = useTileKind();
  // The Record type asks for an entry for each TileKind, so a new kind fails the type check until
  // it has a card here.
  const Card = cards[kindOf(contest)];
  return (
    <View style={{ padding: 8 }}>
      <Card contest={contest} />
    </View>
  );
}
