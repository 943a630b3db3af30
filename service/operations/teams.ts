/*
 * Creates, changes and shows the teams that users pick for a match, and swaps the team in a joined
 * contest. Creating and changing share save, which checks the deadline, the number of teams, the
 * rules and duplicates before it stores anything. What is shown goes through lineupNow, so
 * substitutions made during a match appear in names and points while the picked team stays as
 * stored. The deadline and ownership checks are exported for operations on contests.
 */
import type { NestedTeams } from '@/core/records/offers';
import type { UserTeam } from '@/core/records/teams';
import { type Answers, operation, Refusal } from '../http/operation';
import { flag, listOf, number, optional, text } from '../http/shape';
import { faultOfTeam, isSameTeam } from '../world/checkTeam';
import { type Lineup, scoreOf } from '../world/crowd';
import type { Fixture } from '../world/fixtures';
import { FOOTBALL_NOTE, squadPlayer } from '../world/squads';
import { lineupNow } from '../world/substitutions';
import { MAX_TEAMS } from '../world/teamRules';
import type { User } from '../world/users';
import type { Team, World } from '../world/World';
import { fixtureOf } from './lookups';

const BROKEN_RULE = 301;
const TOO_MANY_TEAMS = 302;
const SAME_TEAM = 303;
const TOO_LATE = 304;
const TOO_EARLY = 305;

export function userTeam({ players, allowsSubstitutes }: Fixture, team: Team): UserTeam {
  // A player who is not in the fixture gets an empty name instead of an error.
  const nameOf = (playerId: number) => players.find(({ id }) => id === playerId)?.short ?? '';
  return {
    userTeamId: team.id,
    userTeamName: `Team ${team.number}`,
    captainName: [nameOf(team.captainId)],
    viceCaptainName: [nameOf(team.viceCaptainId)],
    substituteCnt: allowsSubstitutes ? team.substituteIds.length : undefined,
  };
}

/**
 * The current lineup is spread over the stored team, so its captains and substitutes win, while
 * the id and number come from the team.
 */
export const userTeams = (world: World, user: User, fixture: Fixture) =>
  world
    .teamsOf(user, fixture.id)
    .map((team) => userTeam(fixture, { ...team, ...lineupNow(fixture, team, world.now()) }));

/** Private contests hand the teams over with the limits. */
export const nestedTeams = (world: World, user: User, fixture: Fixture, teams: UserTeam[]): NestedTeams => ({
  userTeams: teams,
  maxTeamsPerUser: MAX_TEAMS,
  currUserTeamCount: world.teamsOf(user, fixture.id).length,
});

function teamDetail(world: World, fixture: Fixture, teamId: number, picked: Lineup) {
  const now = world.now();
  // Swaps are left out of the answer until the match has begun.
  const hasBegun = fixture.phase(now) !== 'upcoming';
  const { swaps, ...lineup } = lineupNow(fixture, picked, now);
  // Keeps the order of the ids and silently skips those that are not in the fixture.
  const playersOf = (ids: number[]) =>
    ids.flatMap((playerId) => {
      const player = fixture.players.find(({ id }) => id === playerId);
      return player ? [squadPlayer(fixture, player, now)] : [];
    });
  // The points are counted from the lineup after substitutions, and the total is 0 while the match
  // has no scores.
  return {
    userTeamId: teamId,
    players: playersOf(lineup.playerIds),
    captainIds: [lineup.captainId],
    viceCaptainIds: [lineup.viceCaptainId],
    substitutes: playersOf(lineup.substituteIds),
    subInfo: hasBegun ? swaps : undefined,
    totalPoints: fixture.hasScores(now) ? scoreOf(lineup, fixture.board(now).points) : 0,
    rulesDisclaimer: fixture.sport === 3 ? FOOTBALL_NOTE : undefined,
  };
}

/** Teams and places in contests are open until the match begins. */
export function mustBeInTime(world: World, fixture: Fixture) {
  if (!fixture.isOpen(world.now())) throw new Refusal(TOO_LATE, 'The deadline of this match has passed');
}

/**
 * Looks only among the user's own teams of this match, so somebody else's team id ends in the same
 * 404 as an id that does not exist.
 */
export function ownTeam(world: World, user: User, fixture: Fixture, teamId: number): Team {
  const team = world.teamsOf(user, fixture.id).find(({ id }) => id === teamId);
  if (!team) throw new Refusal(404, 'This team is not available');
  return team;
}

/**
 * Player ids arrive as text, unlike the other ids, and save converts them.
 */
type TeamChoice = {
  matchId: number;
  captainIds: readonly number[];
  vcIds: readonly number[];
  playerIds: readonly string[];
  substituteIds: readonly number[];
};

/**
 * Without teamId a new team is made; with one, that team is changed. Callers that pass an id check
 * first that it belongs to the user.
 */
function save(world: World, user: User, choice: TeamChoice, teamId?: number) {
  const fixture = fixtureOf(world, choice.matchId);
  mustBeInTime(world, fixture);
  const teams = world.teamsOf(user, fixture.id);
  // The limit holds for new teams only. A user who has reached MAX_TEAMS can still change the ones
  // there are.
  if (teamId === undefined && teams.length >= MAX_TEAMS) {
    throw new Refusal(TOO_MANY_TEAMS, `You can have ${MAX_TEAMS} teams in a match`);
  }
  // Only the first captain and vice-captain count, and an empty list gives 0. The substitutes are
  // copied, so the lineup does not share its array with the request.
  const lineup: Lineup = {
    playerIds: choice.playerIds.map(Number),
    captainId: choice.captainIds[0] ?? 0,
    viceCaptainId: choice.vcIds[0] ?? 0,
    substituteIds: [...choice.substituteIds],
  };
  const fault = faultOfTeam(fixture, lineup);
  if (fault) throw new Refusal(BROKEN_RULE, fault);
  // The team being changed is left out of the comparison; otherwise saving it without a change
  // would clash with itself.
  const twin = teams.find((team) => team.id !== teamId && isSameTeam(team, lineup));
  if (twin) throw new Refusal(SAME_TEAM, `This is the same as your Team ${twin.number}`);
  const { id } = world.saveTeam(user, fixture, lineup, teamId);
  // The teams are read again after saving, so the list includes the new or changed one.
  return { matchId: fixture.id, userTeams: userTeams(world, user, fixture), teamIdModified: id, team_id: id };
}

const choice = {
  matchId: number,
  captainIds: listOf(number),
  vcIds: listOf(number),
  playerIds: listOf(text),
  substituteIds: listOf(number),
};

export const teamAnswers = {
  '/api/lobbyApi/userteams/v1/createTeam': operation(
    { ...choice, creditsUsed: number },
    ({ world, user, body }) => save(world, user, body),
  ),
  '/api/lobbyApi/userteams/v1/updateTeam': operation(
    { ...choice, userTeamId: number },
    ({ world, user, body }) => {
      // Ownership is settled before save, which does not check the id itself.
      const team = ownTeam(world, user, fixtureOf(world, body.matchId), body.userTeamId);
      return save(world, user, body, team.id);
    },
  ),
  '/api/lobbyApi/contests/v1/switchTeam': operation(
    { matchId: number, contestId: number, oldTeamId: number, newTeamId: number },
    ({ world, user, body: { matchId, contestId, oldTeamId, newTeamId } }) => {
      const fixture = fixtureOf(world, matchId);
      mustBeInTime(world, fixture);
      const team = ownTeam(world, user, fixture, newTeamId);
      // A user may be in a contest with several teams, so all of these joinings are needed for the
      // two checks that follow.
      const joined = world.joiningsOf(user, matchId).filter((joining) => joining.contestId === contestId);
      const joining = joined.find(({ teamId }) => teamId === oldTeamId);
      if (!joining) throw new Refusal(404, 'This team is not in the contest');
      // Keeps a team from being in a contest twice. Switching a team to itself is refused here
      // too.
      if (joined.some(({ teamId }) => teamId === newTeamId)) {
        throw new Refusal(SAME_TEAM, `Team ${team.number} is in this contest already`);
      }
      // The joining is changed in place, so it keeps its other data. This needs joiningsOf to hand
      // out the stored objects and not copies.
      joining.teamId = newTeamId;
      return {};
    },
  ),
  '/api/lobbyApi/userteams/v1/getMyTeams': operation(
    { matchId: number, contestId: optional(number) },
    ({ world, user, body }) => {
      const fixture = fixtureOf(world, body.matchId);
      const all = userTeams(world, user, fixture);
      // Null and a missing contestId both mean all teams of the match.
      if (body.contestId == null) return { userTeams: all };
      const joined = world.joiningsOf(user, fixture.id).filter((known) => known.contestId === body.contestId);
      // Keeps the teams that are in the contest and adds the perks of their joining.
      return {
        userTeams: all.flatMap((team) => {
          const joining = joined.find(({ teamId }) => teamId === team.userTeamId);
          return joining ? [{ ...team, perkIds: joining.perkIds }] : [];
        }),
      };
    },
  ),
  '/api/lobbyApi/userteams/v1/getTeamDetails': operation(
    { matchId: number, teamId: number, contestId: optional(number), nonCashAppVersion: flag },
    ({ world, user, body }) => {
      const fixture = fixtureOf(world, body.matchId);
      // Users can see their own teams at any time. Those of others stay hidden while the match is
      // upcoming, so nobody can copy a lineup before the deadline.
      const isOwn = world.teamsOf(user, fixture.id).some(({ id }) => id === body.teamId);
      if (!isOwn && fixture.phase(world.now()) === 'upcoming')
        throw new Refusal(TOO_EARLY, "Others' teams show once the match has started");
      // Unlike ownTeam, this finds teams by id whoever picked them, which is why the check above
      // comes first.
      const lineup = world.lineup(fixture, body.teamId);
      if (!lineup) throw new Refusal(404, 'This team is not available');
      return teamDetail(world, fixture, body.teamId, lineup);
    },
  ),
} satisfies Answers;
