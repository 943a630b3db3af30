import type { Millis } from '@/core/records/units';
import { DAY } from './fixtures';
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

  release(world: World, { userId, payment }: Joining, at: Millis) {
    const { deposit = 0, winnings = 0 } = payment.amounts;
    const [bonus] = this.of(userId, at);
    if (!bonus) return;
    const due = Math.min(bonus.total - bonus.released, -(deposit + winnings) * RELEASED);
    const amount = Math.floor(due * 100) / 100;
    if (amount <= 0) return;
    bonus.released = Math.round((bonus.released + amount) * 100) / 100;
    world.ledger.post(userId, at, RELEASE_NOTE, { deposit: amount });
    world.send({ type: 'bonusReleased', bonusReleased: amount }, userId);
  }
}
