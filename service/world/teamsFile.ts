import type { Millis } from '@/core/records/units';
import { BASE } from '../http/addresses';
import type { Contest } from './contests';
import type { Lineup } from './crowd';
import { MINUTE } from './fixtures';
import { standings } from './standings';
import type { World } from './World';

/** The teams are locked at the start; writing them all down takes a while. */
const WRITTEN_AFTER = 2 * MINUTE;

export const teamsFileUrl = ({ id, fixture }: Contest, now: Millis) =>
  now >= fixture.startsAt ? `${BASE}/files/${id}/teams.zip` : undefined;

export const hasTeamsFile = ({ fixture }: Contest, now: Millis) => now >= fixture.startsAt + WRITTEN_AFTER;

/** Every team of a contest as it stood at the deadline, a line each. */
export function teamsTable(world: World, contest: Contest): string {
  const { fixture } = contest;
  const names = new Map(fixture.players.map(({ id, short }) => [id, short]));
  const lines = standings(world, contest)
    .everybody()
    .map(({ teamId, username, teamName }) => {
      const { playerIds, captainId, viceCaptainId } = world.lineup(fixture, teamId) as Lineup;
      return [
        username,
        teamName,
        ...[captainId, viceCaptainId, ...playerIds].map((id) => names.get(id)),
      ].join();
    });
  return ['User,Team,Captain,Vice-captain,Players', ...lines, ''].join('\r\n');
}
