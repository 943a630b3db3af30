import type { Millis } from '@/core/records/units';

/** Rupees in all pockets but the last. */
export type Pocket = 'deposit' | 'winnings' | 'bonus' | 'practice' | 'hosting' | 'coins';
export type Amounts = Partial<Record<Pocket, number>>;
export type Posting = { id: number; userId: number; at: Millis; amounts: Amounts; note: string };

const whole = (amount: number) => Math.round(amount * 100) / 100;

/** Every balance that the client sees is a sum over these postings. */
export class Ledger {
  readonly postings: Posting[] = [];

  post(userId: number, at: Millis, note: string, amounts: Amounts): Posting {
    const posting = { id: this.postings.length + 1, userId, at, note, amounts };
    this.postings.push(posting);
    return posting;
  }

  of(userId: number) {
    return this.postings.filter((posting) => posting.userId === userId);
  }

  balance(userId: number): Record<Pocket, number> {
    const sums = { deposit: 0, winnings: 0, bonus: 0, practice: 0, hosting: 0, coins: 0 };
    for (const { amounts } of this.of(userId)) {
      for (const [pocket, amount] of Object.entries(amounts)) sums[pocket as Pocket] += amount;
    }
    for (const pocket of Object.keys(sums) as Pocket[]) sums[pocket] = whole(sums[pocket]);
    return sums;
  }

  cash(userId: number) {
    const { deposit, winnings } = this.balance(userId);
    return whole(deposit + winnings);
  }

  /** Takes a price out of the deposits first, then the winnings; null, and nothing taken, when it's too much. */
  spend(userId: number, at: Millis, note: string, price: number, coins = 0): Posting | null {
    const { deposit, winnings, coins: held } = this.balance(userId);
    if (whole(deposit + winnings) < price || held < coins) return null;
    const fromDeposit = Math.min(deposit, price);
    return this.post(userId, at, note, {
      deposit: -fromDeposit,
      winnings: -whole(price - fromDeposit),
      ...(coins && { coins: -coins }),
    });
  }

  /** Puts everything back into the pocket that it came from. */
  refund({ userId, amounts }: Posting, at: Millis, note: string) {
    const back = Object.entries(amounts).map(([pocket, amount]) => [pocket, -amount]);
    this.post(userId, at, note, Object.fromEntries(back));
  }
}
