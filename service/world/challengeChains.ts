import { DAY, HOUR } from './fixtures';

export type Reward = { currency: 'CASH' | 'BONUS_CASH'; amount: number };
export type Goal = {
  title: string;
  reward: Reward;
  /** Contests joined, money spent on them, or contests on each of several days in a row. */
  of: 'joins' | 'spending' | 'days';
  total: number;
  days?: number;
};
export type Chain = {
  id: number;
  name: string;
  goals: Goal[];
  /** How long each goal may take. */
  length: number;
  /** When it opened for those who were there before the world began; the others get it when they come. */
  opened: number;
  /** Only for users whom nobody has offered a challenge yet: it comes with their first contest. */
  isForNewcomers?: true;
};

const cash = (amount: number): Reward => ({ currency: 'CASH', amount });
const bonusCash = (amount: number): Reward => ({ currency: 'BONUS_CASH', amount });

export const chains: Chain[] = [
  {
    id: 1,
    name: 'Warm Up',
    length: DAY,
    opened: -HOUR,
    goals: [
      { title: 'Join 3 contests', reward: cash(25), of: 'joins', total: 3 },
      { title: 'Spend ₹500 on contests', reward: bonusCash(20), of: 'spending', total: 500 },
      { title: 'Join 10 contests', reward: cash(100), of: 'joins', total: 10 },
    ],
  },
  {
    id: 2,
    name: 'Five Days in a Row',
    length: 9 * DAY,
    opened: -3 * DAY,
    goals: [{ title: 'Join 2 contests every day', reward: bonusCash(40), of: 'days', total: 2, days: 5 }],
  },
  {
    id: 3,
    name: 'Late Night',
    length: 2 * HOUR,
    opened: -3 * HOUR,
    goals: [{ title: 'Join 40 contests', reward: cash(50), of: 'joins', total: 40 }],
  },
  {
    id: 4,
    name: 'Opening Week',
    length: 12 * HOUR,
    opened: -36 * HOUR,
    goals: [
      { title: 'Join 2 contests', reward: cash(25), of: 'joins', total: 2 },
      { title: 'Spend ₹5,000 on contests', reward: cash(250), of: 'spending', total: 5000 },
    ],
  },
  {
    id: 5,
    name: 'First Steps',
    length: 2 * DAY,
    opened: 0,
    isForNewcomers: true,
    goals: [
      { title: 'Join 2 more contests', reward: bonusCash(10), of: 'joins', total: 2 },
      { title: 'Spend ₹100 on contests', reward: cash(20), of: 'spending', total: 100 },
    ],
  },
];
