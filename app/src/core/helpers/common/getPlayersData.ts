/*
 * Groups players by role in one pass and settles the row of a role when its first player turns up.
 */
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { SquadPlayer } from '@/core/records/teams';

type PlayerOfRole = Pick<SquadPlayer, 'roleName' | 'roleOrder'>;

const defaultOrder: Readonly<Record<string, number | undefined>> = LegacyEnums.DEFAULT_ROLE_ORDER;

/** Players by role, and the roles in the order of their rows. A row without a role stays empty. */
export function getPlayersData<Player extends PlayerOfRole>(list: readonly Player[] | null | undefined) {
  const players: Record<string, Player[]> = {};
  const roles: (string | undefined)[] = [];
  const withoutRow: string[] = [];

  for (const player of Array.isArray(list) ? (list as readonly Player[]) : []) {
    const { roleName } = player;
    const known = players[roleName];
    if (known) {
      known.push(player);
      continue;
    }
    players[roleName] = [player];
    // Orders count from 1, so a `roleOrder` of 0 counts as missing and the default applies.
    const order = player.roleOrder || defaultOrder[roleName];
    // The first role to claim a row keeps it; a later claimant goes to the end.
    if (order && !roles[order - 1]) roles[order - 1] = roleName;
    else withoutRow.push(roleName);
  }
  // The spread turns gaps into undefined: with rows 1 and 3 taken, row 2 is undefined.
  return { players, roles: [...roles, ...withoutRow] };
}
