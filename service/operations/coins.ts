import type { OperationTypes } from '@/core/api/operations/all';
import { type Answers, operation } from '../http/operation';
import type { Posting } from '../world/ledger';
import { coinInfo } from './money';

type History = OperationTypes['/api/salvix/v1/getCoinsHistory']['reply'];
type Month = History['monthlySummary'][number];

const monthName = (at: number) => new Date(at).toLocaleString('en-IN', { month: 'long', year: 'numeric' });

function monthOf(month: string, postings: Posting[]): Month {
  const transactions = postings.map(({ at, note, amounts: { coins = 0 } }) => ({
    description: note,
    createdAt: at,
    txnHead: coins > 0 ? 'Earned' : 'Used',
    bucketType: coins > 0 ? ('earned' as const) : ('spent' as const),
    coins: Math.abs(coins),
  }));
  // The client tells the rows of a month by their time.
  const times = new Set<number>();
  for (const row of transactions) {
    while (times.has(row.createdAt)) row.createdAt++;
    times.add(row.createdAt);
  }
  const total = (bucket: string) =>
    transactions.reduce((sum, { bucketType, coins }) => sum + (bucketType === bucket ? coins : 0), 0);
  return { month, totalEarned: total('earned'), totalSpent: total('spent'), totalExpired: 0, transactions };
}

export const coinAnswers = {
  '/api/salvix/v1/getCoinsHistory': operation({}, ({ world, user }) => {
    const postings = world.ledger
      .of(user.id)
      .filter(({ amounts }) => amounts.coins)
      .sort((a, b) => b.at - a.at);
    const months = [...new Set(postings.map(({ at }) => monthName(at)))];
    const { coinsExpiringSoon } = coinInfo(world, user);
    return {
      expiringSoon: coinsExpiringSoon ? [coinsExpiringSoon] : [],
      monthlySummary: months.map((month) =>
        monthOf(
          month,
          postings.filter(({ at }) => monthName(at) === month),
        ),
      ),
    };
  }),
} satisfies Answers;
