/*
 * Stacks the card of a parent contest in its page form, the description and a row for sharing the
 * link. All three get the same contest, and the share row also needs the match id from the place.
 */
import { View } from 'react-native';
import { useContestPlace } from '@/components/Contests/contestPlace';
import { ContestDescription } from '@/components/Contests/olderCards/description/ContestDescription';
import { SuperMegaContestCard } from '@/components/Contests/olderCards/superMega/SuperMegaContestCard';
import { ContestShareLinkRow } from '@/components/Contests/share/ContestShareLinkRow';
import type { ContestRecord } from '@/core/records/contests';

export function SuperMegaDetailCard({ contest }: { contest: ContestRecord }) {
  const { matchId } = useContestPlace();
  return (
    <View>
      <SuperMegaContestCard contest={contest} mode="page" />
      <ContestDescription contest={contest} />
      <ContestShareLinkRow contest={contest} matchId={matchId} />
    </View>
  );
}
