import { roundToTwoDecimal } from '@/core/helpers/money';
import type { BundleOffer } from '@/core/records/offers';

export type OfferedContest = BundleOffer['bundledContests'][number];

export const percentFor = ({ info }: BundleOffer, count: number) => info.disc[count] ?? 0;

export const discounted = (fee: number, percentage: number) =>
  roundToTwoDecimal(fee - (fee * percentage) / 100);

/** The more contests, the larger the discount on all of them. */
export function amountsOf(offer: BundleOffer, chosen: readonly OfferedContest[]) {
  const total = roundToTwoDecimal(chosen.reduce((sum, { entryFee }) => sum + entryFee, 0));
  const discountPercentage = percentFor(offer, chosen.length);
  const toPay = discounted(total, discountPercentage);
  return {
    total,
    discountPercentage,
    discountedAmount: toPay.toFixed(2),
    amountSaved: roundToTwoDecimal(total - toPay).toFixed(2),
  };
}

/** What a choice costs by an offer, without the contests that are full there. */
export const priceOf = (offer: BundleOffer, { bundledContests }: Pick<ChosenContests, 'bundledContests'>) =>
  amountsOf(
    offer,
    offer.bundledContests.filter(
      ({ contestId, available }) => available && bundledContests.includes(contestId),
    ),
  ).discountedAmount;

export const idsOf = (contests: readonly OfferedContest[]) => contests.map(({ contestId }) => contestId);

/** What is sent of a choice, whoever it is that chooses. */
export const selectionOf = (matchId: number, offer: BundleOffer, chosen: readonly OfferedContest[]) => ({
  matchId,
  bundledContests: idsOf(chosen),
  discPerc: percentFor(offer, chosen.length),
  bundleId: offer.info.id,
});

export type ChosenContests = ReturnType<typeof selectionOf>;
