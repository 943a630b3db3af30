/*
 * Makes the texts for what a join can win and what it costs. Both exported functions only read
 * their arguments: winningsText answers NA when an amount it needs is missing or 0, and feeTexts
 * adds the former fee only when another has replaced it.
 */
import { Contest } from '@/core/constants/Contest';
import type { CardContest } from '@/core/helpers/contest/CardContest';
import { getSuperMegaDiscountInfo } from '@/core/helpers/contest/discounts';
import { feeCut } from '@/core/helpers/money';
import type { OpenJoin } from '../openJoin';

const { BEAT_THE_SCORE, BTE } = Contest.CONTEST_CATEGORY;

/** Multiplied in paise: 1.1 times ₹49 is ₹53.9. */
const times = (multiplier: number, amount: number) => Math.round(multiplier * amount * 100) / 100;

export function winningsText(join: OpenJoin): string {
  const { contestCategoryType, prizeDetails, totalPrizeAmount } = join.contest;
  if (contestCategoryType === BTE && prizeDetails) {
    const { multiplier: others, vipMultiplier, entryPerPlayer } = prizeDetails;
    // A VIP gets the common multiplier when the contest has no VIP multiplier or one of 0.
    const multiplier = (join.usrVip && vipMultiplier) || others;
    if (!multiplier || !entryPerPlayer) return 'NA';
    // A multiplier of 2 on an entry of 49 reads "2 X ₹49 = ₹98".
    return `${multiplier} X ₹${entryPerPlayer} = ₹${times(multiplier, entryPerPlayer)}`;
  }
  const prize = contestCategoryType === BEAT_THE_SCORE ? join.milestone?.prizeValue : totalPrizeAmount;
  return prize ? feeCut(prize) : 'NA';
}

/** What is paid, and the fee that a discount has replaced. */
export function feeTexts(contest: CardContest, isDiscountValid: boolean): { fee: string; former?: string } {
  const former = feeCut(contest.entryFee);
  // Dropped when the discount doesn't hold, so neither branch below can use the amount that the
  // contest still carries.
  const discounted = isDiscountValid ? contest.discountedEntryFee : undefined;
  if (contest.isParent) {
    const info = getSuperMegaDiscountInfo({ ...contest, discountedEntryFee: discounted });
    // A parent contest without such info falls through to its plain fee.
    if (info) return { fee: feeCut(info.amount), former };
  } else if (discounted !== undefined) return { fee: feeCut(discounted), former };
  return { fee: former };
}
