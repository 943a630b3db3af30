import type { World } from '../service/world/World';

/** How many a user takes of each role in cricket, and the name of its tab. */
const ROLES = [
  { role: 3, tab: 'WK', count: 2 },
  { role: 1, tab: 'BAT', count: 4 },
  { role: 4, tab: 'ALL-R', count: 2 },
  { role: 2, tab: 'BOWL', count: 3 },
];

/** A team that any user can build: by role, the cheapest of either side in turn. */
export function cheapTeam(world: World, matchId: number) {
  const { players = [] } = world.fixture(matchId) ?? {};
  return ROLES.map(({ role, tab, count }) => {
    const cheap = players
      .filter((player) => player.role === role)
      .sort((one, other) => one.skill - other.skill);
    const sides = [...new Set(players.map(({ clubId }) => clubId))];
    const ofSide = sides.map((side) => cheap.filter(({ clubId }) => clubId === side));
    return {
      tab,
      players: Array.from({ length: count }, (_, at) => ofSide[at % 2]?.[at >> 1]).filter(
        (player) => !!player,
      ),
    };
  });
}
