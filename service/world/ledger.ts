import type { Millis } from '@/core/records/units';

const DAY = 24 * 3_600_000;

/** Rupees in all pockets but the last. Promo cash is in `bonus`. */
export type Pocket = 'deposit' | 'winnings' | 'bonus' | 'practice' | 'hosting' | 'coins';
export type Amounts = Partial<Record<Pocket, number>>;
/** A present of promo cash, and what is left of it until it ends. */
type Present = { userId: number; ends: Millis; left: number };
export type Posting = {
  id: number;
  userId: number;
  at: Millis;
  amounts: Amounts;
  note: string;
  /** The promo cash in a payment: a refund gives it back to the same presents. */
  taken?: { present: Present; amount: number }[];
};

const whole = (amount: number) => Math.round(amount * 100) / 100;

/** How long promo cash can be spent, unless the present says otherwise. */
const PROMO_GOOD_FOR = 4 * DAY;

const empty = (): Record<Pocket, number> => ({
  deposit: 0,
  winnings: 0,
  bonus: 0,
  practice: 0,
  hosting: 0,
  coins: 0,
});

/** Every balance that the client sees is a sum over these postings. */
export class Ledger {
  readonly postings: Posting[] = [];
  private readonly accounts = new Map<number, Posting[]>();
  private readonly sums = new Map<number, Record<Pocket, number>>();
  private readonly presents: Present[] = [];
  private readonly outlays = new Map<number, number>();

  /** Promo cash that comes in is a present of its own. */
  post(userId: number, at: Millis, note: string, amounts: Amounts, ends = at + PROMO_GOOD_FOR): Posting {
    const { bonus = 0 } = amounts;
    if (bonus > 0) this.presents.push({ userId, ends, left: bonus });
    return this.enter({ userId, at, note, amounts });
  }

  private enter(entry: Omit<Posting, 'id'>): Posting {
    const { userId, amounts } = entry;
    const posting = { id: this.postings.length + 1, ...entry };
    this.postings.push(posting);
    const account = this.accounts.get(userId) ?? [];
    account.push(posting);
    this.accounts.set(userId, account);
    const sums = this.sums.get(userId) ?? empty();
    for (const pocket of Object.keys(amounts) as Pocket[]) sums[pocket] += amounts[pocket] ?? 0;
    this.sums.set(userId, sums);
    return posting;
  }

  of(userId: number) {
    return [...(this.accounts.get(userId) ?? [])];
  }

  balance(userId: number): Record<Pocket, number> {
    const sums = { ...(this.sums.get(userId) ?? empty()) };
    for (const pocket of Object.keys(sums) as Pocket[]) sums[pocket] = whole(sums[pocket]);
    return sums;
  }

  /** Everything that pays for a contest. */
  cash(userId: number) {
    const { deposit, winnings, bonus } = this.balance(userId);
    return whole(deposit + winnings + bonus);
  }

  private presentsOf(userId: number) {
    return this.presents
      .filter((present) => present.userId === userId && present.left > 0)
      .sort((a, b) => a.ends - b.ends);
  }

  /** What is left of each present, the first to end first. */
  promoCash(userId: number) {
    return this.presentsOf(userId).map(({ left, ends }) => ({ amount: left, expiry: ends }));
  }

  private end(present: Present, at: Millis) {
    const { userId, left } = present;
    present.left = 0;
    this.enter({ userId, at, note: 'Promo cash has expired', amounts: { bonus: -left } });
  }

  /** Takes back the promo cash whose time is up. */
  expire(now: Millis) {
    for (const present of this.presents) {
      if (present.left > 0 && present.ends <= now) this.end(present, present.ends);
    }
  }

  /**
   * Takes a price out of the promo cash first, then the deposits, then the winnings; null, and nothing taken, when
   * it's too much.
   */
  spend(userId: number, at: Millis, note: string, price: number, coins = 0): Posting | null {
    const { deposit, coins: held } = this.balance(userId);
    if (this.cash(userId) < price || held < coins) return null;
    let own = price;
    const taken = this.presentsOf(userId).flatMap((present) => {
      const amount = Math.min(present.left, own);
      if (!amount) return [];
      present.left = whole(present.left - amount);
      own = whole(own - amount);
      return [{ present, amount }];
    });
    const fromDeposit = Math.min(deposit, own);
    this.outlays.set(userId, this.spent(userId) + own);
    const amounts = {
      deposit: -fromDeposit,
      winnings: -whole(own - fromDeposit),
      ...(taken.length && { bonus: -whole(price - own) }),
      ...(coins && { coins: -coins }),
    };
    return this.enter({ userId, at, note, amounts, taken });
  }

  /** Own money that the user has played for or bought something with, less what was given back. */
  spent(userId: number) {
    return whole(this.outlays.get(userId) ?? 0);
  }

  /** Puts everything back to where it came from. Promo cash keeps its end: what comes back later ends at once. */
  refund({ userId, amounts, taken = [] }: Posting, at: Millis, note: string) {
    const { deposit = 0, winnings = 0 } = amounts;
    this.outlays.set(userId, this.spent(userId) + deposit + winnings);
    const back = Object.entries(amounts).map(([pocket, amount]) => [pocket, -amount]);
    this.enter({ userId, at, note, amounts: Object.fromEntries(back) });
    for (const { present, amount } of taken) {
      present.left = whole(present.left + amount);
      if (present.ends <= at) this.end(present, at);
    }
  }
}
