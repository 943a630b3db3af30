import type { Millis } from '@/core/records/units';

const DAY = 24 * 3_600_000;

/** Rupees in all pockets but the last. */
export type Pocket = 'deposit' | 'winnings' | 'bonus' | 'practice' | 'hosting' | 'coins';
export type Amounts = Partial<Record<Pocket, number>>;
export type Posting = { id: number; userId: number; at: Millis; amounts: Amounts; note: string };

const whole = (amount: number) => Math.round(amount * 100) / 100;

/** Promo cash is a present for some days. */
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
  private readonly expired = new Set<number>();
  private readonly outlays = new Map<number, number>();

  post(userId: number, at: Millis, note: string, amounts: Amounts): Posting {
    const posting = { id: this.postings.length + 1, userId, at, note, amounts };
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

  cash(userId: number) {
    const { deposit, winnings } = this.balance(userId);
    return whole(deposit + winnings);
  }

  /** Presents of promo cash that still hold, the first to end first. */
  promoCash(userId: number, now: Millis) {
    return this.of(userId)
      .filter(({ id, at, amounts: { bonus = 0 } }) => bonus > 0 && at <= now && !this.expired.has(id))
      .map(({ id, at, amounts: { bonus = 0 } }) => ({ id, amount: bonus, expiry: at + PROMO_GOOD_FOR }))
      .sort((a, b) => a.expiry - b.expiry);
  }

  /** Takes back the promo cash whose time is up. */
  expire(now: Millis) {
    for (const { id, userId, at, amounts } of [...this.postings]) {
      const { bonus = 0 } = amounts;
      if (bonus <= 0 || at + PROMO_GOOD_FOR > now || this.expired.has(id)) continue;
      this.expired.add(id);
      this.post(userId, at + PROMO_GOOD_FOR, 'Promo cash has expired', { bonus: -bonus });
    }
  }

  /** Takes a price out of the deposits first, then the winnings; null, and nothing taken, when it's too much. */
  spend(userId: number, at: Millis, note: string, price: number, coins = 0): Posting | null {
    const { deposit, winnings, coins: held } = this.balance(userId);
    if (whole(deposit + winnings) < price || held < coins) return null;
    const fromDeposit = Math.min(deposit, price);
    this.outlays.set(userId, this.spent(userId) + price);
    return this.post(userId, at, note, {
      deposit: -fromDeposit,
      winnings: -whole(price - fromDeposit),
      ...(coins && { coins: -coins }),
    });
  }

  /** Cash that the user has played for or bought something with, less what was given back. */
  spent(userId: number) {
    return whole(this.outlays.get(userId) ?? 0);
  }

  /** Puts everything back into the pocket that it came from. */
  refund({ userId, amounts }: Posting, at: Millis, note: string) {
    const { deposit = 0, winnings = 0 } = amounts;
    this.outlays.set(userId, this.spent(userId) + deposit + winnings);
    const back = Object.entries(amounts).map(([pocket, amount]) => [pocket, -amount]);
    this.post(userId, at, note, Object.fromEntries(back));
  }
}
