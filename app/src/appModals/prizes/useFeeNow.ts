import { useIsDiscounted } from '@/components/Contests/entry/useIsDiscounted';
import { Match } from '@/core/constants/Match';
import { getEntryFeeAfterDiscount } from '@/core/helpers/contest/discounts';
import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';

const { UPCOMING } = Match.MATCH_STATUS;

/** The fee that the contest's card names: what discounts leave of it, or all of it once the match has begun. */
export function useFeeNow(contest: ContestRecord, match?: Partial<MatchRecord> | null) {
  const isDiscounted = useIsDiscounted(contest);
  const { matchStatus = UPCOMING } = match ?? {};
  return matchStatus === UPCOMING ? getEntryFeeAfterDiscount(contest, isDiscounted) : contest.entryFee;
}
