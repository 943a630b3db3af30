import type { Millis } from './units';

export type AccountBalance = {
  cashBalance: number;
  depositString: number;
  withdrawable: number;
  nonwithdrawable: number;
  promocash: number;
  practicebalance: number;
  balance: number /* = cashBalance; the header reads it after a bonus */;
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
    bonusList: { bonusExpiryDate: string | number; totalBonusAmount: number; bonusAmountReleased: number }[];
  }; // nested twice
  coinInfo: CoinInfo;
  getContestHostBalance: { balance: number };
};
export type VipClubInfo = {
  currentClub: { id: 1 | 2 /* 2 = VIP */; clubName: string /* "VIP" */; cashSpendAmountRequired: number };
  nextClub: { cashSpendAmountRequired: number };
  amountSpent: number /* this month */;
  endMembershipDate: Millis;
};
export type VipRefusal = { spentThisMonth: number; totalSpendRequired: number };
export type BoosterPerk = {
  id: number;
  name: string;
  cost: number /* coins, may be fractional */;
  imgUrl: string;
};
export type TicketPass = {
  id: number;
  name: string;
  ticketName: string;
  noOfTickets: number;
  contestName: string;
  imageUrl: string /* may be "" */;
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
  status: number /* 0 = expired */;
  lastUsedTime?: Millis | null;
  ticketsIssued: number;
  ticketsRemaining: number;
  expiryTime: Millis;
  contestName: string;
};
