/*
 * Answers the match lists, the details of a match, its squad, the points of its players and its
 * best team. The list requests share `matchList`, which joins fixtures, groups, series and
 * leaderboards for one sport. Requests for one match go through `fixtureOf`, which refuses unknown
 * ids. Phases, scores and points depend on `world.now()`, so the same request can give a different
 * reply as time passes.
 */
import type { MatchGroupInfo, MatchListReply, Sport } from '@/core/records/matches';
import { type Answers, operation, Refusal } from '../http/operation';
import { flag, number, oneOf } from '../http/shape';
import { leaderboardSummary } from '../world/leaderboards';
import { matchMap, matchRecord, sportsTabs } from '../world/matchRecord';
import { seriesInfo } from '../world/series';
import { FOOTBALL_NOTE, squadPlayer } from '../world/squads';
import { lineupNow } from '../world/substitutions';
import { MAX_CREDITS, squadRule } from '../world/teamRules';
import { ultimateTeam } from '../world/ultimateTeam';
import type { User } from '../world/users';
import type { World } from '../world/World';
import { fixtureOf } from './lookups';

const sport = oneOf<Sport>(1, 2, 3);
const NO_TEAM_YET = 124;

/**
 * A group is led by the fixture whose `groupId` is its own id. Only upcoming fixtures take part,
 * so a group disappears from the list once its leading match has started, even if others in it are
 * still to come.
 */
function groupsOf(world: World, sportsType: Sport): MatchGroupInfo[] {
  const fixtures = world.fixtures(sportsType).filter((fixture) => fixture.phase(world.now()) === 'upcoming');
  return fixtures
    .filter(({ id, traits }) => traits.groupId === id)
    .map(({ id }) => {
      const children = fixtures.filter((fixture) => fixture.id !== id && fixture.traits.groupId === id);
      // The leading match comes last in the list: upcoming fixtures 10, 11 and 12 with `groupId`
      // 10 give [11, 12, 10].
      return {
        groupId: id,
        groupName: '5 in a row',
        matchIdList: [...children.map((child) => child.id), id],
      };
    });
}

const matchList = (world: World, sportsType: Sport, user: User, hidesCash: boolean): MatchListReply => ({
  matches: matchMap(world, world.fixtures(sportsType), user, hidesCash),
  systemTime: world.now(),
  groupInfo: { 1: groupsOf(world, sportsType) },
  seriesLeaderBoards: seriesInfo(world),
  lbDetails: world.leaderboards(sportsType).map(leaderboardSummary),
});

export const matchAnswers = {
  '/api/lobbyApi/matches/v1/getAllMatches': operation(
    { isNonCashAppVersion: flag },
    ({ world, user, body }) => ({
      ...matchList(world, 1, user, body.isNonCashAppVersion),
      sportsTabsInfo: { sportsTabs, defaultSelectedSportsType: 1 as const },
    }),
  ),
  '/api/lobbyApi/v1/getMatches': operation(
    { sportsType: sport, isNonCashAppVersion: flag },
    ({ world, user, body }) => matchList(world, body.sportsType, user, body.isNonCashAppVersion),
  ),
  '/api/lobbyApi/v1/getMyMatches': operation(
    { sportsType: sport, isNonCashAppVersion: flag },
    ({ world, user, body }) => {
      // A match counts as the user's own once there is at least one joining; a team alone isn't
      // enough.
      const played = world.fixtures(body.sportsType).filter(({ id }) => world.joiningsOf(user, id).length);
      return { matches: matchMap(world, played, user, body.isNonCashAppVersion), systemTime: world.now() };
    },
  ),
  '/api/lobbyApi/matches/v1/getPeerMatchesHavingSameSportsType': operation(
    { matchId: number, isNonCashAppVersion: flag },
    ({ world, user, body }) => {
      // The client sends only a match id, so the sport is taken from that match and returned with
      // the list.
      const sportsType = fixtureOf(world, body.matchId).sport;
      return { ...matchList(world, sportsType, user, body.isNonCashAppVersion), sportsType };
    },
  ),
  '/api/lobbyApi/matches/v1/getMatchDetails': operation(
    { matchId: number, isNonCashAppVersion: flag },
    ({ world, user, body }) =>
      matchRecord(world, fixtureOf(world, body.matchId), user, body.isNonCashAppVersion),
  ),
  '/api/lobbyApi/matches/v1/getMatchSquad': operation({ matchId: number }, ({ world, user, body }) => {
    const fixture = fixtureOf(world, body.matchId);
    // `isFirstTeam` looks at teams of every match, so it turns false as soon as the user has a
    // team anywhere.
    return {
      matchId: fixture.id,
      players: fixture.squad.map((player) => squadPlayer(fixture, player, world.now())),
      maxCreditsAllowed: MAX_CREDITS,
      teamRule: squadRule(fixture.sport),
      pointRule: { captainMultiplier: 2, viceCaptainMultiplier: 1.5 },
      rulesDisclaimer: fixture.sport === 3 ? FOOTBALL_NOTE : undefined,
      isFirstTeam: !world.teams.some(({ userId }) => userId === user.id),
    };
  }),
  '/api/lobbyApi/matches/v1/getMatchPlayerPoints': operation({ matchId: number }, ({ world, user, body }) => {
    const fixture = fixtureOf(world, body.matchId);
    // One reading of the clock serves lineups, best team and points, so they all describe the same
    // moment.
    const now = world.now();
    // `lineupNow` gives the players who count at this moment, so `isMyPlayer` follows
    // substitutions and not just the team as first saved.
    const teams = world.teamsOf(user, fixture.id).map((team) => lineupNow(fixture, team, now));
    const mine = new Set(teams.flatMap(({ playerIds }) => playerIds));
    // Without scores there is no best team to work out; the empty set makes `isUltimatePlayer`
    // false for everybody.
    const best = new Set(
      fixture.hasScores(now) ? ultimateTeam(world, fixture, now).players.map(({ id }) => id) : [],
    );
    const players = fixture.players.map((player) => {
      const { id, name, teamName, teamId, sportsType, role, imgURL, selectedBy, points } = squadPlayer(
        fixture,
        player,
        now,
      );
      return {
        id,
        name,
        teamName,
        teamId,
        sportsType,
        role,
        imgURL,
        selectPerc: selectedBy,
        points,
        isMyPlayer: mine.has(id) ? (1 as const) : (0 as const),
        isUltimatePlayer: best.has(id),
      };
    });
    // Highest points first. `sort` works in place, but on the array `map` has just made, so the
    // fixture keeps its own order.
    return { players: players.sort((a, b) => b.points - a.points) };
  }),
  '/api/lobbyApi/matches/v1/getUltimateTeam': operation({ matchId: number }, ({ world, body }) => {
    const fixture = fixtureOf(world, body.matchId);
    const phase = fixture.phase(world.now());
    // Refused before the calculation: an upcoming match has no scores yet, and an abandoned one
    // gets the same code and message.
    if (phase === 'upcoming' || phase === 'abandoned') {
      throw new Refusal(NO_TEAM_YET, 'The best team shows once the match has started');
    }
    return ultimateTeam(world, fixture, world.now());
  }),
} satisfies Answers;
