/*
 * Turns the wallet reply of the service into the flat payload that the root reducer stores. A
 * reply that lacks a required part gives only an error message, and `isReadable` tells the two
 * forms apart, so the amounts can be read only after that check.
 */
import type { ApiReply } from '@/core/api/ApiError';
import type { CoinInfo, WalletInfo } from '@/core/records/money';

type PromoCash = WalletInfo['promoCashBalance'];

type Wallet = {
  promocashbalance: number;
  promocashExpiryChunk: PromoCash['promoCashExpiry'];
  promocashWallet: Partial<PromoCash['wallet']>;
  bonusList: WalletInfo['bonusList']['bonusList'];
  coinInfo: Partial<CoinInfo>;
  accountPromoCash: number;
  privateContestBalance?: WalletInfo['getContestHostBalance'];
  accountDeposit?: number;
  accountNonWithdrawable?: number;
  accountPracticebalance?: number;
  accountWithdrawable?: number;
};

/** A wallet that could not be read has nothing but the reason. */
export type WalletPayload = (Wallet & { errorForMyWallet: '' }) | { errorForMyWallet: string };

export const isReadable = (payload: WalletPayload): payload is Wallet & { errorForMyWallet: '' } =>
  !payload.errorForMyWallet;

export function walletPayload(reply: ApiReply<WalletInfo> | undefined): WalletPayload {
  const wallet = reply?.promoCashBalance?.wallet;
  // The cash balance is compared with null because 0 is valid. The coin info and the contest host
  // balance are not required here.
  if (!reply?.promoCashBalance || wallet?.cashbalance == null || !reply.bonusList) {
    return { errorForMyWallet: 'We are facing some issue. Please retry' };
  }
  // Only the cash balance is raised to zero: -5 becomes 0, while the other amounts pass unchanged.
  return {
    promocashbalance: Math.max(wallet.cashbalance, 0),
    promocashExpiryChunk: reply.promoCashBalance.promoCashExpiry,
    promocashWallet: wallet,
    bonusList: reply.bonusList.bonusList,
    coinInfo: reply.coinInfo,
    privateContestBalance: reply.getContestHostBalance,
    errorForMyWallet: '',
    accountPromoCash: wallet.promocash,
    accountDeposit: wallet.deposit,
    accountNonWithdrawable: wallet.nonWithdrawable,
    accountPracticebalance: wallet.practicebalance,
    accountWithdrawable: wallet.withdrawable,
  };
}
