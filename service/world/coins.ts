import type { World } from './World';

export const RUPEES_FOR_COIN = 50;

/** What still has to be spent for the next coin. */
export const rupeesToCoin = ({ ledger }: World, userId: number) =>
  Math.round((RUPEES_FOR_COIN - (ledger.spent(userId) % RUPEES_FOR_COIN)) * 100) / 100;

const paid = new WeakMap<World, Map<number, number>>();

/** Gives a coin for every so many rupees spent since the world began. */
export function payCoins(world: World) {
  const known = paid.get(world);
  const counts = known ?? new Map<number, number>();
  paid.set(world, counts);
  for (const { id } of world.users.everybody) {
    const due = Math.floor(world.ledger.spent(id) / RUPEES_FOR_COIN);
    const coins = due - (counts.get(id) ?? 0);
    if (coins <= 0) continue;
    counts.set(id, due);
    if (known) world.ledger.post(id, world.now(), 'Earned by playing', { coins });
  }
}
