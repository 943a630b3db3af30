/*
 * Shapes of the money data the app works with: balances, coins, the spending club, boosters and
 * ticket passes. They are types only, so nothing checks a value at run time. `AccountBalance` is
 * flat, while `WalletInfo` nests similar amounts and spells some keys differently, so one can't
 * stand in for the other.
 */
import type { Millis } from './units';

export type AccountBalance = {
  cashBalance: number;
  /**
   * A number, in spite of its name.
   */
  depositString: number;
  withdrawable: number;
  nonwithdrawable: number;
  promocash: number;
  practicebalance: number;
  /** The same as `cashBalance`; the header reads it after a bonus. */
  balance: number;
};
export type CoinInfo = {
  updatedCoins: number;
  coinsExpiringSoon?: { expiryTime: Millis; coins: number };
  cashToSpendForOneCoin: number;
  cashToSpendForNextCoin: number;
};
export type WalletInfo = {
  promoCashBalance: {
    wallet: {
      /**
       * Lower-case `b` here, but `cashBalance` in `AccountBalance`; `nonWithdrawable` differs in
       * the same way.
       */
      cashbalance: number;
      promocash: number;
      deposit: number;
      nonWithdrawable: number;
      practicebalance: number;
      withdrawable: number;
    };
    promoCashExpiry: { amount: number; expiry: Millis }[];
  };
  bonusList: {
    /**
     * The rows sit one level deeper, at `bonusList.bonusList`. The expiry may be text or a number,
     * so it has to be brought to one form before dates are compared or sorted.
     */
    bonusList: { bonusExpiryDate: string | number; totalBonusAmount: number; bonusAmountReleased: number }[];
  };
  coinInfo: CoinInfo;
  getContestHostBalance: { balance: number };
};
export type VipClubInfo = {
  currentClub: { id: 1 | 2 /* 2 = VIP */; clubName: string /* "VIP" */; cashSpendAmountRequired: number };
  nextClub: { cashSpendAmountRequired: number };
  /** This month */
  amountSpent: number;
  endMembershipDate: Millis;
};
export type VipRefusal = { spentThisMonth: number; totalSpendRequired: number };
export type BoosterPerk = {
  id: number;
  name: string;
  /** Coins, may be fractional */
  cost: number;
  imgUrl: string;
};
export type TicketPass = {
  id: number;
  name: string;
  ticketName: string;
  noOfTickets: number;
  contestName: string;
  /** May be "" */
  imageUrl: string;
  financialValueOfPass: number;
  discountPercent: number;
  passesSold: number;
  maxPasses: number;
  offerStartTime: Millis;
  offerEndTime: Millis;
  tncLink: string;
  seriesDescription: string;
  contestDescription: string;
  teamsDescription: string;
};
export type UserPass = {
  name: string;
  ticketName: string;
  issuedOn: Millis;
  /** 0 = expired */
  status: number;
  /**
   * Can be absent or null, so a check has to cover both.
   */
  lastUsedTime?: Millis | null;
  ticketsIssued: number;
  ticketsRemaining: number;
  expiryTime: Millis;
  contestName: string;
};
