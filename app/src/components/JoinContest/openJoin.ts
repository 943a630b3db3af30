import type { JoinValidationResponse } from '@/core/records/joins';
import { type CoinSplit, coinSplit } from './coinSplit';
import type { JoinGate } from './JoinGate';
import type { JoinAttempt, Payment } from './joinRequests';

/** The screen that a join began on. What the service answers counts only while the user looks at it. */
export type JoinOrigin = { routeKey: string; gate: JoinGate };

/** What the user chooses in the dialog. */
export type JoinChoices = Pick<Payment, 'entryType' | 'perkId'> & { useCoins: boolean };

/** The dialog that asks for the user's word, with what the service said of their means. */
export type OpenJoin = {
  attempt: JoinAttempt;
  origin: JoinOrigin;
  teamId: number;
  isDiscountValid: boolean;
  coinsAsked: boolean;
  userCoins: number;
  userCash: number;
  usrVip: boolean;
  perks: NonNullable<JoinValidationResponse['perks']>;
  choices: JoinChoices;
  /** From the press to the reply nothing in the dialog can be pressed. */
  isPaying: boolean;
};

export const splitOf = ({ attempt, choices, ...purse }: OpenJoin): CoinSplit =>
  coinSplit(attempt.contest, { ...purse, useCoins: choices.useCoins });
