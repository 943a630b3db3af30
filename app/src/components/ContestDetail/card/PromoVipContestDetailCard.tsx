/*
 * Sets the VIP card for an ordinary contest above its description, with the VIP line switched on;
 * PageCard uses it for the vipPromotion kind.
 */
import { View } from 'react-native';
import { ContestDescription } from '@/components/Contests/olderCards/description/ContestDescription';
import { VipNormalContestCard } from '@/components/Contests/olderCards/vip/VipNormalContestCard';
import type { ContestRecord } from '@/core/records/contests';

export const PromoVipContestDetailCard = ({ contest }: { contest: ContestRecord }) => (
  <View>
    <VipNormalContestCard contest={contest} isOnPage />
    <ContestDescription contest={contest} hasVipLine />
  </View>
);
