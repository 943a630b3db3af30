import type { ContestRecord } from '@/core/records/contests';
import { useAnswerInTime } from '@/ui/hooks/useSecondTick';

/** A contest at the price that it has now: an offer that has ended is gone from its record. */
export function useContestNow(contest: ContestRecord): ContestRecord {
  const { discountEndTime } = contest;
  const hasEnded = useAnswerInTime(!!discountEndTime, (now) => !!discountEndTime && discountEndTime < now);
  if (!hasEnded) return contest;
  return {
    ...contest,
    discountedEntryFee: undefined,
    userPromoCodeId: undefined,
    discountEndTime: undefined,
  };
}
