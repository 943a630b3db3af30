import type { CardContest } from '@/core/helpers/contest/CardContest';
import { getEntryFeeAfterDiscount } from '@/core/helpers/contest/discounts';

export type CoinSplit = {
  /** Coins that pay a part of the fee, and the cash that pays the rest. */
  coins: number;
  cash: number;
  /** What boosters may cost. */
  coinsForBooster: number;
};

type Purse = { isDiscountValid: boolean; userCoins: number; useCoins: boolean; coinsAsked: boolean };

const inPaise = (amount: number) => Math.round(amount * 100);

export function coinSplit(contest: CardContest, { isDiscountValid, userCoins, useCoins, coinsAsked }: Purse) {
  const fee = inPaise(getEntryFeeAfterDiscount(contest, isDiscountValid) ?? 0);
  const held = inPaise(userCoins);
  const coins = coinsAsked ? Math.max(0, Math.min(inPaise(contest.efParts?.bonus ?? 0), held, fee)) : 0;
  const split: CoinSplit = {
    coins: coins / 100,
    cash: (fee - coins) / 100,
    coinsForBooster: (useCoins ? held - coins : held) / 100,
  };
  return split;
}
