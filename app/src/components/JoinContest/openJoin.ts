import type { ApiError } from '@/core/api/ApiError';
import type { Departure } from '@/core/api/Departure';
import type { CardContest } from '@/core/helpers/contest/CardContest';
import type { ContestRecord } from '@/core/records/contests';
import type { BoosterPerk, VipRefusal } from '@/core/records/money';
import { type CoinSplit, coinSplit } from './coinSplit';
import type { Milestone } from './joinCall';
import type { Outcome } from './payOnce';

/** The screen that a join began on. What the service answers counts only while the user looks at it. */
export type JoinOrigin = { routeKey: string };

export type JoinRefusal = ApiError & { vipInfo?: VipRefusal };

/** How the user pays, as chosen when they confirm. */
export type Payment = {
  entryType: ContestRecord['entryType'];
  /** The fee that the user chose, where the contest leaves the choice. */
  chosenFee?: number;
  perkId?: number;
  /** Coins that pay a part of the fee. */
  coins: number;
  /** Whether the user's promo code held when they pressed. */
  isDiscountValid: boolean;
  /** The same payment for an exactly similar contest. */
  isRepeat?: boolean;
};

/** What the user can pay with, as the service tells it before a join. */
export type Means = {
  isDiscountValid: boolean;
  coinsAsked: boolean;
  userCoins: number;
  userCash: number;
  usrVip: boolean;
  perks: readonly BoosterPerk[];
};

/** `offer`: the service has another price by now, and the user is asked anew. */
export type Paid = Outcome<() => void> & { offer?: JoinOffer };

/**
 * What happens once the user has confirmed. Public and private joins pay, look for a payment and end in
 * different ways.
 */
export type Checkout = {
  /** Success gives what follows it, to be run once the dialog has closed. */
  pay: (payment: Payment, departure: Departure) => Promise<Paid>;
  /** A payment whose answer was lost, if it has gone through since: what follows it. */
  find: () => Promise<(() => void) | ApiError | null>;
  /** Leads to what mends the refusal. */
  answer: (refusal: JoinRefusal, payment: Payment) => void;
};

export type JoinChoices = Pick<Payment, 'entryType' | 'perkId'> & { useCoins: boolean };

/** A join that only waits for the user's word. */
export type JoinOffer = Means & {
  /** The same for all attempts at one thing. */
  key: string;
  origin: JoinOrigin;
  matchId: number;
  /** A private contest that is still to be created has no more than its fee and prize. */
  contest: CardContest;
  milestone?: Milestone;
  teamId: number;
  /** What is chosen in advance: a booster, coins, and a fee where the contest leaves the choice. */
  perkId?: number;
  useCoins?: boolean;
  chosenFee?: number;
  checkout: Checkout;
};

export type OpenJoin = JoinOffer & {
  choices: JoinChoices;
  /** From the press to the reply nothing but "Cancel" can be pressed. */
  isPaying: boolean;
  /** The payment has left: until then it can be called off. */
  isSent: boolean;
  /** Why the price is another one than before. */
  notice?: string;
};

export const splitOf = ({ contest, choices, ...means }: OpenJoin): CoinSplit =>
  coinSplit(contest, { ...means, useCoins: choices.useCoins });
