import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import type { TileKind } from '../../Contests/tiles/chooseTile';
import { useTileKind } from '../../Contests/tiles/useTileKind';
import { BTESuperMegaContestCard } from '../../Contests/twists/expert/BTESuperMegaContestCard';
import { BTSContestDetailCard } from '../../Contests/twists/score/BTSContestDetailCard';
import { SuperMegaDetailCard } from '../../Contests/twists/superMega/SuperMegaDetailCard';
import { BTEVipContestDetailCard } from '../../Contests/twists/vip/BTEVipContestDetailCard';
import { PromoVipContestDetailCard } from '../../Contests/twists/vip/PromoVipContestDetailCard';
import { BTEContestDetailCard } from './BTEContestDetailCard';
import { ContestDetailCard } from './ContestDetailCard';

/** The card of each kind of contest on its page. */
const cards: Record<TileKind, ComponentType<{ contest: ContestRecord }>> = {
  normal: ContestDetailCard,
  expert: BTEContestDetailCard,
  parent: SuperMegaDetailCard,
  vipPromotion: PromoVipContestDetailCard,
  expertVip: BTEContestDetailCard,
  expertVipSpecial: BTEVipContestDetailCard,
  expertParent: ({ contest }) => <BTESuperMegaContestCard contest={contest} isOnPage />,
  score: BTSContestDetailCard,
};

export function PageCard({ contest }: { contest: ContestRecord }) {
  const kindOf = useTileKind();
  const Card = cards[kindOf(contest)];
  return (
    <View style={{ padding: 8 }}>
      <Card contest={contest} />
    </View>
  );
}
