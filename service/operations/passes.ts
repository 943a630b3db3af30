import type { UserPass } from '@/core/records/money';
import { type Answers, operation } from '../http/operation';
import { DAY } from '../world/fixtures';
import type { User } from '../world/users';
import type { World } from '../world/World';

const BOUGHT = 12;
const TICKETS = 5;

/** Only users who play much have bought any: one a week, each good for a month. */
function passesOf(world: World, { isVip }: User): UserPass[] {
  if (!isVip) return [];
  const today = Math.floor(world.now() / DAY) * DAY;
  return Array.from({ length: BOUGHT }, (_, index) => {
    const issuedOn = today - index * 7 * DAY;
    const isOver = index >= 4;
    const used = isOver ? TICKETS : index;
    return {
      name: `Weekend Pass ${BOUGHT - index}`,
      ticketName: '₹49 entry',
      issuedOn,
      status: isOver ? 0 : 1,
      lastUsedTime: used ? issuedOn + 2 * DAY : null,
      ticketsIssued: TICKETS,
      ticketsRemaining: TICKETS - used,
      expiryTime: issuedOn + 30 * DAY,
      contestName: 'Mega contests',
    };
  });
}

export const passAnswers = {
  '/api/ticketPass/v1/listUserPasses': operation({}, ({ world, user, query }) => {
    const offset = Number(query.offset) || 0;
    return passesOf(world, user).slice(offset, offset + (Number(query.limit) || 10));
  }),
} satisfies Answers;
