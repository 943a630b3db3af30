/*
 * Turns the user's ledger postings into a coin history grouped by month, newest first. Postings
 * that move no coins are dropped, the rest are sorted and split by month name, and monthOf builds
 * the rows and totals of each group.
 */
import type { OperationTypes } from '@/core/api/operations/all';
import { type Answers, operation } from '../http/operation';
import { COINS_EXPIRED, coinsExpiringSoon } from '../world/coins';
import type { Posting } from '../world/ledger';

type History = OperationTypes['/api/salvix/v1/getCoinsHistory']['reply'];
type Month = History['monthlySummary'][number];

/**
 * Serves both as heading and as grouping key, so the year has to stay in it: otherwise March of
 * two years would become one month.
 */
const monthName = (at: number) => new Date(at).toLocaleString('en-IN', { month: 'long', year: 'numeric' });

const heads = { earned: 'Earned', spent: 'Used', expired: 'Expired' };

function monthOf(month: string, postings: Posting[]): Month {
  const transactions = postings.map(({ at, note, amounts: { coins = 0 } }) => {
    // The sign decides first: +5 is earned whatever its note. For -5 the note tells expired from
    // spent, and the row then shows 5, since the bucket already carries the direction.
    const bucketType: keyof typeof heads =
      coins > 0 ? 'earned' : note === COINS_EXPIRED ? 'expired' : 'spent';
    const row = { description: note, createdAt: at, txnHead: heads[bucketType], coins: Math.abs(coins) };
    return { ...row, bucketType };
  });
  // The client tells the rows of a month by their time.
  const times = new Set<number>();
  // Later rows give way by a millisecond at a time: three rows at 100 become 100, 99 and 98, which
  // keeps the newest-first order.
  for (const row of transactions) {
    while (times.has(row.createdAt)) row.createdAt--;
    times.add(row.createdAt);
  }
  const total = (bucket: string) =>
    transactions.reduce((sum, { bucketType, coins }) => sum + (bucketType === bucket ? coins : 0), 0);
  return {
    month,
    totalEarned: total('earned'),
    totalSpent: total('spent'),
    totalExpired: total('expired'),
    transactions,
  };
}

export const coinAnswers = {
  '/api/salvix/v1/getCoinsHistory': operation({}, ({ world, user }) => {
    const postings = world.ledger
      .of(user.id)
      .filter(({ amounts }) => amounts.coins)
      .sort((a, b) => b.at - a.at);
    // A Set keeps the order of insertion, so the months inherit the newest-first order of the
    // postings.
    const months = [...new Set(postings.map(({ at }) => monthName(at)))];
    return {
      expiringSoon: coinsExpiringSoon(world, user.id),
      monthlySummary: months.map((month) =>
        monthOf(
          month,
          postings.filter(({ at }) => monthName(at) === month),
        ),
      ),
    };
  }),
} satisfies Answers;
