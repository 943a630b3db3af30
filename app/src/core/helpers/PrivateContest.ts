import { PrivateContest } from '@/core/constants/PrivateContest';
import type { ContestRecord } from '@/core/records/contests';
import type { HostTransaction } from '@/core/records/offers';

export { getInviteCodeUrl, getNewInviteCodeMessage, getNewInviteMessage } from './inviteTexts';

type HostedContest = Pick<ContestRecord, 'entryFee' | 'maxJoinees' | 'joinedTeamCount' | 'revSharePerc'>;

/** The host's share of the fees: now, and with every place taken. */
export function getEarnings({ entryFee, maxJoinees, joinedTeamCount, revSharePerc = 0 }: HostedContest) {
  const maxEarnings = (entryFee * maxJoinees * revSharePerc) / 100;
  return { currentEarnings: maxJoinees ? (maxEarnings * joinedTeamCount) / maxJoinees : 0, maxEarnings };
}

const { WITHDRAWALS, GAME, OTHERS } = PrivateContest.TRANSACTION_TYPE;

const isGame = ({ txnType }: HostTransaction) => txnType === 1;
const isWithdrawal = ({ txnType }: HostTransaction) => txnType === 2 || txnType === 4;

const FILTERS: Readonly<Record<string, (transaction: HostTransaction) => boolean>> = {
  [WITHDRAWALS]: isWithdrawal,
  [GAME]: isGame,
  [OTHERS]: (transaction) => !isGame(transaction) && !isWithdrawal(transaction),
};

export const filterPrivateContestTransactions = (transactions: readonly HostTransaction[], kind: string) =>
  transactions.filter(FILTERS[kind] ?? (() => true));
