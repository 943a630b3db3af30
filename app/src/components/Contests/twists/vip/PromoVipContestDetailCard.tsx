/*
 * Heads the page of a VIP promotion contest: the same card as in the list, in page form, above a
 * description with the VIP line.
 */
import { View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { ContestDescription } from '../description/ContestDescription';
import { VipNormalContestCard } from './VipNormalContestCard';

export const PromoVipContestDetailCard = ({ contest }: { contest: ContestRecord }) => (
  <View>
    <VipNormalContestCard contest={contest} isOnPage />
    <ContestDescription contest={contest} hasVipLine />
  </View>
);
