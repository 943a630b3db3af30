import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import type { TileKind } from '../../Contests/tiles/chooseTile';
import { useTileKind } from '../../Contests/tiles/useTileKind';
import { BTESuperMegaContestCard } from '../../Contests/twists/expert/BTESuperMegaContestCard';
import { BTSContestDetailCard } from '../../Contests/twists/score/BTSContestDetailCard';
import { BTEContestDetailCard } from './BTEContestDetailCard';
import { ContestDetailCard } from './ContestDetailCard';

/** The card of each kind of contest on its page; a kind without one has its prizes and leaderboard only. */
const cards: { [Kind in TileKind]?: ComponentType<{ contest: ContestRecord }> } = {
  normal: ContestDetailCard,
  expert: BTEContestDetailCard,
  expertVip: BTEContestDetailCard,
  expertParent: ({ contest }) => <BTESuperMegaContestCard contest={contest} isOnPage />,
  score: BTSContestDetailCard,
};

export function PageCard({ contest }: { contest: ContestRecord }) {
  const kindOf = useTileKind();
  const Card = cards[kindOf(contest)];
  return Card ? (
    <View style={{ padding: 8 }}>
      <Card contest={contest} />
    </View>
  ) : null;
}
