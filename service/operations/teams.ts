import type { UserTeam } from '@/core/records/teams';
import { type Answers, operation, Refusal } from '../http/operation';
import { flag, number, optional } from '../http/shape';
import { type Lineup, scoreOf } from '../world/crowd';
import type { Fixture } from '../world/fixtures';
import { FOOTBALL_NOTE, squadPlayer } from '../world/squads';
import type { User } from '../world/users';
import type { Team, World } from '../world/World';
import { fixtureOf } from './lookups';

function userTeam({ players }: Fixture, team: Team): UserTeam {
  const nameOf = (playerId: number) => players.find(({ id }) => id === playerId)?.short ?? '';
  return {
    userTeamId: team.id,
    userTeamName: `Team ${team.number}`,
    captainName: [nameOf(team.captainId)],
    viceCaptainName: [nameOf(team.viceCaptainId)],
    substituteCnt: team.substituteIds.length,
  };
}

export const userTeams = (world: World, user: User, fixture: Fixture) =>
  world.teamsOf(user, fixture.id).map((team) => userTeam(fixture, team));

function teamDetail(world: World, fixture: Fixture, teamId: number, lineup: Lineup) {
  const now = world.now();
  const playersOf = (ids: number[]) =>
    ids.flatMap((playerId) => {
      const player = fixture.players.find(({ id }) => id === playerId);
      return player ? [squadPlayer(fixture, player, now)] : [];
    });
  return {
    userTeamId: teamId,
    players: playersOf(lineup.playerIds),
    captainIds: [lineup.captainId],
    viceCaptainIds: [lineup.viceCaptainId],
    substitutes: playersOf(lineup.substituteIds),
    totalPoints: fixture.phase(now) === 'upcoming' ? 0 : scoreOf(lineup, fixture.board(now).points),
    rulesDisclaimer: fixture.sport === 3 ? FOOTBALL_NOTE : undefined,
  };
}

export const teamAnswers = {
  '/api/lobbyApi/userteams/v1/getMyTeams': operation(
    { matchId: number, contestId: optional(number) },
    ({ world, user, body }) => {
      const fixture = fixtureOf(world, body.matchId);
      const all = userTeams(world, user, fixture);
      if (body.contestId == null) return { userTeams: all };
      const joined = world
        .joiningsOf(user, fixture.id)
        .filter(({ contestId }) => contestId === body.contestId)
        .map(({ teamId }) => teamId);
      return { userTeams: all.filter(({ userTeamId }) => joined.includes(userTeamId)) };
    },
  ),
  '/api/lobbyApi/userteams/v1/getTeamDetails': operation(
    { matchId: number, teamId: number, contestId: optional(number), nonCashAppVersion: flag },
    ({ world, body }) => {
      const fixture = fixtureOf(world, body.matchId);
      const lineup = world.lineup(fixture, body.teamId);
      if (!lineup) throw new Refusal(404, 'This team is not available');
      return teamDetail(world, fixture, body.teamId, lineup);
    },
  ),
} satisfies Answers;
