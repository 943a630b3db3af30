import type { AddCashDetails } from '../../records/addCash';
import type { CoinInfo, VipClubInfo } from '../../records/money';
import type { Millis } from '../../records/units';
import { defineOperation } from '../defineOperation';
import { JOURNEYS } from '../journeys';
import { accountBalance, coinInfo, ticketPass, userPass, vipClubInfo, walletInfo } from '../readers/money';
import { anything, list, record, unread } from '../readReply';

export type CoinTransaction = {
  description: string;
  createdAt: Millis;
  txnHead: string;
  bucketType: 'earned' | 'spent' | 'expired';
  coins: number;
};
export type CoinsOfMonth = {
  month: string;
  totalEarned: number;
  totalSpent: number;
  totalExpired: number;
  transactions: CoinTransaction[];
};
export type CoinsHistory = {
  expiringSoon: { expiryTime: Millis; coins: number }[];
  monthlySummary: CoinsOfMonth[];
};

type PerkOfClub = {
  id: number;
  name: string;
  cost: { amount: number };
  additionalPerkInfo: { perkIcon: string };
};
export type ClubDetails = {
  vipInfo: VipClubInfo;
  bonusCashInfo: { bonusCashDisPercentage: number; vipBonusCashDisPercentage: number };
  coinInfo: CoinInfo;
  perkInfo: PerkOfClub[];
  loginId: string;
};

export const addCashSource = { addCashSource: 'addcashbtn', addCashSourceId: 'UUID' } as const;

export const addCashDetails = record<AddCashDetails>(
  {},
  { limits: record({}, {}), bonusDetails: anything, paymentModes: anything },
);

export const moneyOperations = {
  getUserCashAndCoins: defineOperation({
    path: 'api/cash/v1/getCashInfo',
    reply: record<{ balance: number; coinInfo?: CoinInfo }>({}, { coinInfo }),
  }),
  getUserWalletInfo: defineOperation({ path: 'api/cash/v1/getWalletInfo', reply: walletInfo }),
  getAccountBalance: defineOperation({ path: 'api/cash/v1/getAccountBalance', reply: accountBalance }),
  bonusCashHistory: defineOperation({
    path: '/api/salvix/v1/getCoinsHistory',
    body: () => ({}),
    reply: record<CoinsHistory>(
      {
        expiringSoon: list(record({}, {})),
        monthlySummary: list(record<CoinsOfMonth>({ transactions: list(record({}, {})) }, {})),
      },
      {},
    ),
  }),
  getAddCashDetails: defineOperation({
    path: 'api/addCashApi/v1/getAddCashDetails',
    body: (_origin?: string) => addCashSource,
    reply: addCashDetails,
    retries: true,
    journey: JOURNEYS.ADD_CASH,
  }),
  getAvailablePasses: defineOperation({
    path: 'api/ticketPass/v1/list',
    query: (offset: number = 0, limit: number = 30) => `?limit=${limit}&offset=${offset}`,
    reply: list(ticketPass),
  }),
  getUserTickets: defineOperation({
    path: 'api/ticketPass/v1/listUserPasses',
    query: (offset: number = 0, limit: number = 10) => `?limit=${limit}&offset=${offset}`,
    reply: list(userPass),
  }),
  validatePassPurchase: defineOperation({
    path: 'api/ticketPass/v1/assignPassValidation',
    body: (ticketPassId: number) => ({ ticketPassId }),
    reply: unread,
    journey: JOURNEYS.TICKET_STORE,
  }),
  purchasePass: defineOperation({
    path: 'api/ticketPass/v1/assignPassConfirmation',
    body: (ticketPassId: number) => ({ ticketPassId }),
    reply: record<{ message: string }>({}, {}, ['message']),
    journey: JOURNEYS.TICKET_STORE,
  }),
  fetchVipInfo: defineOperation({
    path: '/api/vip/v1/getUserClubInfo',
    body: () => ({ productId: 1 as const }),
    reply: vipClubInfo,
  }),
  fetchZrvCoinsVipAndPerkInfo: defineOperation({
    path: '/api/vip/v1/getUserLPDetails',
    body: () => ({ perkTypes: [1], productId: 1 as const }),
    reply: record<ClubDetails>(
      {
        vipInfo: vipClubInfo,
        bonusCashInfo: record({}, {}),
        coinInfo,
        perkInfo: list(record<PerkOfClub>({ cost: record({}, {}), additionalPerkInfo: record({}, {}) }, {})),
      },
      {},
    ),
  }),
};
