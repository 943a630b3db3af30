/*
 * Stacks what a super mega contest shows on its own page: the card in its `page` form, the
 * description and the share row. The share row's match id comes from the surrounding contest
 * place.
 */
import { View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { useContestPlace } from '../../contestPlace';
import { ContestShareLinkRow } from '../../share/ContestShareLinkRow';
import { ContestDescription } from '../description/ContestDescription';
import { SuperMegaContestCard } from './SuperMegaContestCard';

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
