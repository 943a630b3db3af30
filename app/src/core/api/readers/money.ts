/*
 * Reads balances, passes and club details. Several records here are flat: they name no readers, so
 * their scalar fields stay and anything nested is deleted.
 */
import type {
  AccountBalance,
  BoosterPerk,
  CoinInfo,
  TicketPass,
  UserPass,
  VipClubInfo,
  VipRefusal,
  WalletInfo,
} from '../../records/money';
import { list, record } from '../readReply';

type PromoCash = WalletInfo['promoCashBalance'];
type Bonuses = WalletInfo['bonusList'];

export const accountBalance = record<AccountBalance>({}, {});
export const coinInfo = record<CoinInfo>({}, { coinsExpiringSoon: record({}, {}) });

/**
 * A gap can spread upwards: without `wallet` the promo cash is unusable, and without promo cash so
 * is the whole wallet. A missing `coinInfo` merely becomes an empty record.
 */
export const walletInfo = record<WalletInfo>(
  {
    promoCashBalance: record<PromoCash>(
      { wallet: record({}, {}), promoCashExpiry: list(record({}, {})) },
      {},
      ['wallet'],
    ),
    bonusList: record<Bonuses>({ bonusList: list(record({}, {})) }, {}),
    coinInfo,
    getContestHostBalance: record({}, {}),
  },
  {},
  ['promoCashBalance', 'bonusList'],
);

export const vipClubInfo = record<VipClubInfo>({ currentClub: record({}, {}), nextClub: record({}, {}) }, {});
export const vipRefusal = record<VipRefusal>({}, {});
export const boosterPerk = record<BoosterPerk>({}, {}, ['id']);
export const ticketPass = record<TicketPass>({}, {}, ['id']);
export const userPass = record<UserPass>({}, {});
