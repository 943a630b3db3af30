import { useIsDiscounted } from '@/components/Contests/entry/useIsDiscounted';
import { Match } from '@/core/constants/Match';
import { getEntryFeeAfterDiscount } from '@/core/helpers/contest/discounts';
import type { ContestRecord } from '@/core/records/contests';

const { UPCOMING } = Match.MATCH_STATUS;

/** The fee that the contest's card names: what discounts leave of it, or all of it once the match has begun. */
export function useFeeNow(contest: ContestRecord, matchStatus: number = UPCOMING) {
  const isDiscounted = useIsDiscounted(contest);
  return matchStatus === UPCOMING ? getEntryFeeAfterDiscount(contest, isDiscounted) : contest.entryFee;
}
