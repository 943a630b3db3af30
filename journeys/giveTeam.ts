import { fansLineup } from '../service/world/crowd';
import { dice } from '../service/world/dice';
import type { World } from '../service/world/World';

/** A user gets a team for a match, as if they had built it before; gives both. */
export function giveTeam(world: World, mobile: string, matchId: number) {
  const user = world.users.find(mobile);
  const match = world.fixture(matchId);
  if (!user || !match) throw new Error('There is no such user or match');
  world.saveTeam(user, match, fansLineup(match, dice('journey')));
  return { user, match };
}
