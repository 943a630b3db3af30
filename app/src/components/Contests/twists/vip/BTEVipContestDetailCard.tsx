/*
 * Heads the page of a VIP expert contest: the special card in its page form, above a description
 * that includes the VIP line.
 */
import { View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { ContestDescription } from '../description/ContestDescription';
import { BTEVipExclusiveSpecialCard } from './BTEVipExclusiveSpecialCard';

export const BTEVipContestDetailCard = ({ contest }: { contest: ContestRecord }) => (
  <View>
    <BTEVipExclusiveSpecialCard contest={contest} isOnPage />
    <ContestDescription contest={contest} hasVipLine />
  </View>
);
