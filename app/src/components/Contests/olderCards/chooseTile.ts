/*
 * Picks the tile kind for a contest from its category, its place among parent contests, and the
 * VIP offers open to the user.
 */
import { Contest } from '@/core/constants/Contest';
import { showVipBTESpecialCard, showVipSpecialPromotionalCard } from '@/core/helpers/contest/vipCards';
import type { ContestRecord } from '@/core/records/contests';

const { BEAT_THE_SCORE, BTE, BTE_VARIABLE_ENTRY } = Contest.CONTEST_CATEGORY;

export type TileKind =
  | 'normal'
  | 'parent'
  | 'vipPromotion'
  | 'expert'
  | 'expertParent'
  | 'expertVipSpecial'
  | 'expertVip'
  | 'score';

type Offers = { isVipExclusiveExp: boolean; offersVip: boolean };

/** The category decides first; then the first rule that fits. */
export function chooseTile(contest: ContestRecord, { isVipExclusiveExp, offersVip }: Offers): TileKind {
  switch (contest.contestCategoryType) {
    case BEAT_THE_SCORE:
      return 'score';
    case BTE:
    case BTE_VARIABLE_ENTRY:
      // Comes before both VIP rules: an expert contest with a parent stays "expertParent" even
      // when it has a vipMultiplier.
      if (contest.parentContest) return 'expertParent';
      if (showVipBTESpecialCard(contest, isVipExclusiveExp)) return 'expertVipSpecial';
      return contest.prizeDetails?.vipMultiplier && offersVip ? 'expertVip' : 'expert';
  }
  // Reached only by the other categories, as each case above returns. A parent contest is
  // therefore never shown as a VIP promotion.
  if (contest.isParent) return 'parent';
  return showVipSpecialPromotionalCard(contest, isVipExclusiveExp) ? 'vipPromotion' : 'normal';
}
