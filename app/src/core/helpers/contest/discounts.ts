/*
 * Formats the time a discount has left and works out what a contest costs once discounts are taken
 * off. Amounts are computed in whole paise and turned back into rupees at the end.
 * `getEntryFeeAfterDiscount` relies on `getSuperMegaDiscountInfo` for parent contests, so the
 * price and the text come from the same sums.
 */
import { serviceNow } from '@/core/helpers/serviceClock';
import type { Millis } from '@/core/records/units';
import { timeLeft } from '../timeLeft';
import type { CardContest } from './CardContest';

export function getDiscountTimerString(end: Millis | undefined, offset = 0, prefix = '', now = serviceNow()) {
  const left = timeLeft(end, offset, now);
  if (!left) return '';
  const days = left.days ? `${left.days}d ` : '';
  return `${prefix} ${days}${left.hours}h ${left.minutes}m ${left.seconds}s`;
}

export function getDiscountTimerStringNew(
  end: Millis | undefined,
  offset = 0,
  prefix = '',
  now = serviceNow(),
) {
  const left = timeLeft(end, offset, now);
  if (!left) return '';
  // With a day or more left the smaller units are dropped: "2 days", not "2 days 3h".
  if (left.days) return `${prefix} ${left.days} day${left.days > 1 ? 's' : ''}`;
  return `${prefix} ${left.hours}:${left.minutes}:${left.seconds}`;
}

export function isDiscountPromoCodeValid(contest: CardContest, offset = 0, now = serviceNow()): boolean {
  if (!contest.userPromoCodeId) return false;
  // A code without an end time holds without limit; at the very end time it still counts.
  return !contest.discountEndTime || contest.discountEndTime >= now + offset;
}

/** Whole numbers: three discounts of 0.7 must pay a fee of 2.1. */
const inPaise = (rupees: number) => Math.round(rupees * 100);

/** What the discounts won in a multi-match contest take off its fee, or pay in full. */
export function getSuperMegaDiscountInfo(contest: CardContest): { text: string; amount: number } | undefined {
  const { winDiscInfo, entryFee = 0, discountedEntryFee } = contest;
  const fee = inPaise(discountedEntryFee || entryFee);
  const won = inPaise((winDiscInfo?.winDiscIds?.length ?? 0) * (winDiscInfo?.perWinDisc ?? 0));
  // A fee of 0 has to leave here, since the code below divides by it.
  if (!fee || (!won && !discountedEntryFee)) return undefined;

  if (fee > won) {
    const parts = [
      won && `₹${(won / 100).toFixed(2)} Off`,
      discountedEntryFee && `₹${(entryFee - discountedEntryFee).toFixed(2)} extra discount`,
    ];
    return { text: parts.filter(Boolean).join(' + '), amount: (fee - won) / 100 };
  }
  // Won 100 on a fee of 49: 10000 paise over 4900 is 2 entries, and 200 paise remain.
  const rest = won % fee;
  const entries = `${Math.floor(won / fee)} Free entry`;
  return { text: rest ? `${entries} + ₹${(rest / 100).toFixed(2)} Off on 2nd team` : entries, amount: 0 };
}

/** `isDiscounted`: whether the user's promo code still holds. */
export function getEntryFeeAfterDiscount(contest: CardContest, isDiscounted: boolean): number | undefined {
  // Once the code has lapsed, this undefined also overrides the contest's own field in the spread
  // below.
  const discountedEntryFee = isDiscounted ? contest.discountedEntryFee : undefined;
  if (!contest.isParent) return discountedEntryFee ?? contest.entryFee;
  // `??` keeps an amount of 0, which means a free entry; without any discount the full fee stands.
  return getSuperMegaDiscountInfo({ ...contest, discountedEntryFee })?.amount ?? contest.entryFee;
}
