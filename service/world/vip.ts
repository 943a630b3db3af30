import type { User } from './users';
import type { World } from './World';

/** What a member plays for in a month. */
export const VIP_SPEND = 5000;

export function spentThisMonth(world: World, { id, vipSpend }: User) {
  const now = new Date(world.now());
  const month = new Date(now.getFullYear(), now.getMonth(), 1).getTime();
  const since = Math.max(month, world.begunAt);
  const own = world.joinings.filter(({ userId, at, result }) => {
    const isPaidBack = result?.rank === 0;
    return userId === id && at >= since && !isPaidBack;
  });
  return own.reduce(
    (sum, { payment: { amounts } }) => sum - (amounts.deposit ?? 0) - (amounts.winnings ?? 0),
    month > world.begunAt ? 0 : vipSpend,
  );
}

/** Whoever has played for enough is a member from now on. */
export function promote(world: World, user: User) {
  if (user.isVip || spentThisMonth(world, user) < VIP_SPEND) return;
  user.isVip = true;
  world.send({ type: 'clubstatuschange', prevClubStatus: 1, currentClubStatus: 2 }, user.id);
}
