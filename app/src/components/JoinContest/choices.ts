import { Contest } from '@/core/constants/Contest';
import { getEntryFeeAfterDiscount } from '@/core/helpers/contest/discounts';
import { type JoinChoices, type JoinOffer, type OpenJoin, splitOf } from './openJoin';

const { BOTH, CASH, TICKET } = Contest.ENTRY_TYPE;

/** Whether the user may pay a part of the fee in coins. */
export const offersCoins = ({ coinsAsked, userCoins }: JoinOffer) => coinsAsked && userCoins > 0;

/** Whether the whole fee can be paid in cash. */
export const reachesInCash = ({ contest, isDiscountValid, userCash }: JoinOffer) =>
  userCash >= (getEntryFeeAfterDiscount(contest, isDiscountValid) ?? 0);

/** What the user can't pay with falls back: cash to coins, and coins pay the fee before they pay a booster. */
export function withinMeans(join: OpenJoin): OpenJoin {
  const useCoins = offersCoins(join) && (join.choices.useCoins || !reachesInCash(join));
  const { entryType = CASH } = join.contest;
  const next = {
    ...join,
    choices: { ...join.choices, useCoins, ...(entryType !== BOTH && { entryType }) },
  };
  const booster = next.perks.find(({ id }) => id === next.choices.perkId);
  if (!booster || booster.cost > splitOf(next).coinsForBooster) next.choices.perkId = undefined;
  return next;
}

/** With what the next press pays, and for which booster. */
export const termsOf = (join: OpenJoin) => {
  const { entryType, useCoins, perkId } = join.choices;
  return JSON.stringify({ entryType, coins: useCoins ? splitOf(join).coins : 0, perkId });
};

/** As the dialog opens. A booster that is too dear stays: the service tells how to come by more coins. */
export function openedJoin(offer: JoinOffer, chosen?: JoinChoices): OpenJoin {
  const { entryType = CASH } = offer.contest;
  // Without the cash it is a ticket that has opened the contest to the user.
  const first = reachesInCash(offer) ? CASH : TICKET;
  const choices = chosen ?? {
    entryType: entryType === BOTH ? first : entryType,
    perkId: offer.perkId,
    useCoins: !!offer.useCoins && offersCoins(offer),
  };
  const join = { ...offer, choices, isPaying: false, isSent: false };
  return !chosen && offersCoins(join) && !reachesInCash(join) ? withinMeans(join) : join;
}
