import type { ContestRecord } from '@/core/records/contests';
import { useAppSelector } from '@/core/store/hooks';
import { useContestPlace } from '../contestPlace';

/** The part of the fee that coins pay, for users who hold some and are on a path that spends them. */
export function useCardCoins(contest: ContestRecord): number {
  const { offersBoosters } = useContestPlace();
  const hasCoins = useAppSelector(({ root }) => (root.coinInfo.updatedCoins ?? 0) > 0);
  return offersBoosters && hasCoins ? (contest.efParts?.bonus ?? 0) : 0;
}
