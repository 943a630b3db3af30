import { useIsDiscounted } from '@/components/Contests/entry/useIsDiscounted';
import type { ContestRecord } from '@/core/records/contests';

/** The fee that the contest's card names: the lower one for as long as a discount holds. */
export function useFeeNow(contest: ContestRecord) {
  const isDiscounted = useIsDiscounted(contest);
  return isDiscounted ? (contest.discountedEntryFee ?? contest.entryFee) : contest.entryFee;
}
