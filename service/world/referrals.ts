import type { Millis } from '@/core/records/units';
import type { User } from './users';
import type { World } from './World';

/** For each of two friends, once the one who was invited has played for money. */
const GIFT = 100;

/** As many letters and digits as the login's field takes. */
export const referralCodeOf = ({ id, loginId }: User) => `${loginId.slice(0, 4)}${id}`.toUpperCase();

export const whoInvites = ({ users }: World, code?: string) =>
  users.everybody.find((user) => referralCodeOf(user) === code?.toUpperCase());

export function thankForInvitation({ users, ledger }: World, friend: User, at: Millis) {
  const host = users.byId(friend.invitedBy ?? 0);
  if (!host) return;
  friend.invitedBy = undefined;
  ledger.post(host.id, at, `Gift: ${friend.loginId} plays, too`, { deposit: GIFT });
  ledger.post(friend.id, at, `Gift: invited by ${host.loginId}`, { deposit: GIFT });
}
