/*
 * Works out what the host of a private contest earns and filters the host's transactions by kind.
 */
import { PrivateContest } from '@/core/constants/PrivateContest';
import type { ContestRecord } from '@/core/records/contests';
import type { HostTransaction } from '@/core/records/offers';

export { getInviteCodeUrl, getNewInviteCodeMessage, getNewInviteMessage } from './inviteTexts';

type HostedContest = Partial<
  Pick<ContestRecord, 'entryFee' | 'maxJoinees' | 'joinedTeamCount' | 'revSharePerc'>
>;

/** The host's share of the fees: now, and with every place taken. */
export function getEarnings(contest: HostedContest) {
  const { entryFee = 0, maxJoinees = 0, joinedTeamCount = 0, revSharePerc = 0 } = contest;
  const maxEarnings = (entryFee * maxJoinees * revSharePerc) / 100;
  // A fee of 50, 10 places and a share of 10 percent give at most 50; with 4 teams joined it is 20
  // so far. Without places the division would give NaN, so the result is 0.
  return { currentEarnings: maxJoinees ? (maxEarnings * joinedTeamCount) / maxJoinees : 0, maxEarnings };
}

const { WITHDRAWALS, GAME, OTHERS } = PrivateContest.TRANSACTION_TYPE;

const isGame = ({ txnType }: HostTransaction) => txnType === 1;
const isWithdrawal = ({ txnType }: HostTransaction) => txnType === 2 || txnType === 4;

const FILTERS: Readonly<Record<string, (transaction: HostTransaction) => boolean>> = {
  [WITHDRAWALS]: isWithdrawal,
  [GAME]: isGame,
  // Defined by exclusion, so a transaction type not named above lands here.
  [OTHERS]: (transaction) => !isGame(transaction) && !isWithdrawal(transaction),
};

/**
 * A kind without a filter keeps all transactions.
 */
export const filterPrivateContestTransactions = (transactions: readonly HostTransaction[], kind: string) =>
  transactions.filter(FILTERS[kind] ?? (() => true));
