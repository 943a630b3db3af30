/*
 * Answers whether contests are exclusive to VIPs and which special VIP card fits. Both card tests
 * start from the same base, an exclusive contest with the special background, and add one
 * condition each.
 */
import { Contest } from '@/core/constants/Contest';
import type { CardContest } from './CardContest';

/**
 * A missing or empty list counts as having none.
 */
export const hasVipExclusiveContest = (contests: readonly CardContest[] | null | undefined) =>
  !!contests?.some(({ vipExclusive }) => vipExclusive);

const isSpecialVipContest = (contest: CardContest | null | undefined) =>
  !!contest?.vipExclusive && contest.displayAttributes?.bgDesign === Contest.BG_TYPE.SPECIAL;

/** `isVipExclusive` is the answer of `isVipExclusiveExp`. */
export const showVipBTESpecialCard = (contest: CardContest | null | undefined, isVipExclusive: boolean) =>
  isVipExclusive && isSpecialVipContest(contest) && !!contest?.prizeDetails?.vipMultiplier;

export const showVipSpecialPromotionalCard = (
  contest: CardContest | null | undefined,
  isVipExclusive: boolean,
) => isVipExclusive && isSpecialVipContest(contest) && contest?.prizeType === Contest.PRIZE_TYPE.PROMOTIONAL;
