import { isDiscountPromoCodeValid } from '@/core/helpers/contest/discounts';
import type { ContestRecord } from '@/core/records/contests';
import { useAnswerInTime } from '@/ui/hooks/useSecondTick';
import { hasDiscountedFee } from '../contestFacts';

type Question = (contest: ContestRecord, now: number) => boolean;

/** Asks again each second, for as long as the answer can change; the card draws anew only when it does. */
function useDiscount(contest: ContestRecord, ask: Question): boolean {
  const canEnd = !!contest.userPromoCodeId && !!contest.discountEndTime;
  return useAnswerInTime(canEnd, (now) => ask(contest, now));
}

/** Whether the user's promotional code holds now. */
export const useIsDiscounted = (contest: ContestRecord) =>
  useDiscount(contest, (record, now) => isDiscountPromoCodeValid(record, 0, now));

/** Whether the fee is lower now, be it by a code or by the contest's own discount. */
export const useHasDiscountedFee = (contest: ContestRecord) => useDiscount(contest, hasDiscountedFee);
