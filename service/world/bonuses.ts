import type { Millis } from '@/core/records/units';
import { DAY } from './fixtures';
import { inPaise } from './prizes';
import type { Joining } from './users';
import type { World } from './World';

export type Bonus = { userId: number; total: number; released: number; expiryTime: Millis };

/** How much of what a user has played for comes out of the bonus. */
const RELEASED = 0.1;
const GOOD_FOR = 21 * DAY;
export const RELEASE_NOTE = 'Released from your bonus';

/** Money that becomes the user's own little by little, with every match that is played. */
export class Bonuses {
  readonly all: Bonus[] = [];

  grant(userId: number, at: Millis, total: number) {
    this.all.push({ userId, total, released: 0, expiryTime: at + GOOD_FOR });
  }

  /** Those of which something is left, the first to end first. */
  of(userId: number, now: Millis) {
    return this.all
      .filter((bonus) => bonus.userId === userId && bonus.expiryTime > now && bonus.released < bonus.total)
      .sort((a, b) => a.expiryTime - b.expiryTime);
  }

  /** After a match: to each of its players once, for all their contests together. */
  release(world: World, joinings: readonly Joining[], at: Millis) {
    for (const userId of new Set(joinings.map((joining) => joining.userId))) {
      const paid = joinings
        .filter((joining) => joining.userId === userId)
        .reduce((sum, { payment: { amounts } }) => sum - (amounts.deposit ?? 0) - (amounts.winnings ?? 0), 0);
      const due = Math.floor(inPaise(paid) * RELEASED);
      let left = due;
      for (const bonus of this.of(userId, at)) {
        const part = Math.min(inPaise(bonus.total - bonus.released), left);
        bonus.released = (inPaise(bonus.released) + part) / 100;
        left -= part;
      }
      const amount = (due - left) / 100;
      if (!amount) continue;
      world.ledger.post(userId, at, RELEASE_NOTE, { deposit: amount });
      world.send({ type: 'bonusReleased', bonusReleased: amount }, userId);
    }
  }
}
