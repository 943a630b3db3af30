/*
 * Sets the special VIP card for an expert contest above its description, with the VIP line
 * switched on; PageCard uses it for expertVipSpecial.
 */
import { View } from 'react-native';
import { ContestDescription } from '@/components/Contests/olderCards/description/ContestDescription';
import { BTEVipExclusiveSpecialCard } from '@/components/Contests/olderCards/vip/BTEVipExclusiveSpecialCard';
import type { ContestRecord } from '@/core/records/contests';

export const BTEVipContestDetailCard = ({ contest }: { contest: ContestRecord }) => (
  <View>
    <BTEVipExclusiveSpecialCard contest={contest} isOnPage />
    <ContestDescription contest={contest} hasVipLine />
  </View>
);
