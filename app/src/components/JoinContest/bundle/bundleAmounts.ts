import type { BundleOffer } from '@/core/records/offers';

export type OfferedContest = BundleOffer['bundledContests'][number];

/** Two decimals, as a number. */
export const inPaise = (amount: number) => Math.round(amount * 100) / 100;

export const percentFor = ({ info }: BundleOffer, count: number) => info.disc[count] ?? 0;

export const discounted = (fee: number, percentage: number) => inPaise(fee - (fee * percentage) / 100);

/** The more contests, the larger the discount on all of them. */
export function amountsOf(offer: BundleOffer, chosen: readonly OfferedContest[]) {
  const total = inPaise(chosen.reduce((sum, { entryFee }) => sum + entryFee, 0));
  const discountPercentage = percentFor(offer, chosen.length);
  const toPay = discounted(total, discountPercentage);
  return {
    total,
    discountPercentage,
    discountedAmount: toPay.toFixed(2),
    amountSaved: inPaise(total - toPay).toFixed(2),
  };
}

export const idsOf = (contests: readonly OfferedContest[]) => contests.map(({ contestId }) => contestId);

/** What is sent of a choice, whoever it is that chooses. */
export const selectionOf = (matchId: number, offer: BundleOffer, chosen: readonly OfferedContest[]) => ({
  matchId,
  bundledContests: idsOf(chosen),
  discPerc: percentFor(offer, chosen.length),
  bundleId: offer.info.id,
});

export type ChosenContests = ReturnType<typeof selectionOf>;
