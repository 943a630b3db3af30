import { isDiscountPromoCodeValid } from '@/core/helpers/contest/discounts';
import type { ContestRecord } from '@/core/records/contests';
import { useAnswerInTime } from '@/ui/hooks/useSecondTick';
import { useContestPlace } from '../contestPlace';

/** Whether the user's promotional code holds now. The card draws anew only when it ends. */
export function useIsDiscounted(contest: ContestRecord): boolean {
  const { sysTimeDelta } = useContestPlace();
  const canEnd = !!contest.userPromoCodeId && !!contest.discountEndTime;
  return useAnswerInTime(canEnd, (now) => isDiscountPromoCodeValid(contest, sysTimeDelta, now));
}
