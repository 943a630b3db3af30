import type { ApiReply } from '@/core/api/ApiError';
import type { CoinInfo, WalletInfo } from '@/core/records/money';

type PromoCash = WalletInfo['promoCashBalance'];

export type WalletPayload = {
  promocashbalance: number;
  promocashExpiryChunk: PromoCash['promoCashExpiry'];
  promocashWallet: Partial<PromoCash['wallet']>;
  bonusList: WalletInfo['bonusList']['bonusList'];
  coinInfo: Partial<CoinInfo>;
  errorForMyWallet: string;
  accountPromoCash: number;
  /** Absent when the wallet could not be read. */
  privateContestBalance?: WalletInfo['getContestHostBalance'];
  accountDeposit?: number;
  accountNonWithdrawable?: number;
  accountPracticebalance?: number;
  accountWithdrawable?: number;
};

/** A new record each time: whoever shows the wallet sees that it has failed again. */
const unreadable = (): WalletPayload => ({
  promocashbalance: 0,
  promocashExpiryChunk: [],
  promocashWallet: { withdrawable: 0 },
  bonusList: [],
  coinInfo: { updatedCoins: 0 },
  errorForMyWallet: 'We are facing some issue. Please retry',
  accountPromoCash: 0,
});

export function walletPayload(reply: ApiReply<WalletInfo> | undefined): WalletPayload {
  const wallet = reply?.promoCashBalance?.wallet;
  if (!reply?.promoCashBalance || wallet?.cashbalance == null || !reply.bonusList) return unreadable();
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
