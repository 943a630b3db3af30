import type { CoinInfo } from '@/core/records/money';
import type { Millis } from '@/core/records/units';
import { DAY } from './fixtures';
import type { World } from './World';

export const RUPEES_FOR_COIN = 50;
const GOOD_FOR = 30 * DAY;
const SOON = 7 * DAY;
export const COINS_EXPIRED = 'Bonus cash has expired';

/** What still has to be spent for the next coin. */
export const rupeesToCoin = ({ ledger }: World, userId: number) =>
  Math.round((RUPEES_FOR_COIN - (ledger.spent(userId) % RUPEES_FOR_COIN)) * 100) / 100;

type Batch = NonNullable<CoinInfo['coinsExpiringSoon']>;

/** What is left of all coins that came in, the first to end first: the oldest are spent before the others. */
function batchesOf({ ledger }: World, userId: number): Batch[] {
  const moves = ledger.of(userId).map(({ at, amounts: { coins = 0 } }) => ({ at, coins }));
  let gone = moves.reduce((sum, { coins }) => sum + Math.max(0, -coins), 0);
  return moves
    .filter(({ coins }) => coins > 0)
    .sort((a, b) => a.at - b.at)
    .map(({ at, coins }) => {
      const used = Math.min(gone, coins);
      gone -= used;
      return { expiryTime: at + GOOD_FOR, coins: coins - used };
    })
    .filter(({ coins }) => coins > 0);
}

export const coinsExpiringSoon = (world: World, userId: number): Batch[] =>
  batchesOf(world, userId).filter(({ expiryTime }) => expiryTime < world.now() + SOON);

function expire(world: World, userId: number, now: Millis) {
  for (const { expiryTime, coins } of batchesOf(world, userId)) {
    if (expiryTime <= now) world.ledger.post(userId, expiryTime, COINS_EXPIRED, { coins: -coins });
  }
}

type Count = { due: number; given: number };
const counts = new WeakMap<World, Map<number, Count>>();

/** Gives a coin for every so many rupees spent since the world began, and takes it back with a refund. */
export function payCoins(world: World) {
  const known = counts.get(world);
  const next = new Map<number, Count>();
  counts.set(world, next);
  for (const { id } of world.users.everybody) {
    expire(world, id, world.now());
    const due = Math.floor(world.ledger.spent(id) / RUPEES_FOR_COIN);
    const before = known ? (known.get(id) ?? { due: 0, given: 0 }) : { due, given: 0 };
    const owed = Math.max(0, Math.min(before.due - due, before.given));
    // For those that have been used already, later ones are taken.
    const back = Math.min(owed, Math.floor(world.ledger.balance(id).coins));
    const coins = Math.max(0, due - before.due) - back;
    next.set(id, { due: due + owed - back, given: before.given + coins });
    const note = coins > 0 ? 'Earned by playing' : 'Taken back with a refund';
    if (coins) world.ledger.post(id, world.now(), note, { coins });
  }
}
