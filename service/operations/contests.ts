import type { ContestRecord, JoinedTeamEntry } from '@/core/records/contests';
import { pageUrl } from '../http/addresses';
import { type Answers, operation, Refusal } from '../http/operation';
import { flag, number, text } from '../http/shape';
import { filterTags } from '../world/contestCatalogue';
import { type Contest, contestRecord, openContest, templatesOf } from '../world/contests';
import type { Fixture } from '../world/fixtures';
import { FOOTBALL_NOTE } from '../world/squads';
import { standings } from '../world/standings';
import { MAX_SUBSTITUTES, MAX_TEAMS } from '../world/teamRules';
import type { Joining, User } from '../world/users';
import type { World } from '../world/World';
import { contestOfMatch, fixtureOf } from './lookups';
import { userTeams } from './teams';

const failedOnce = new WeakMap<World, Set<number>>();

/** A contest as the user sees it, own teams included. */
export function contestFor(world: World, user: User, contest: Contest): ContestRecord {
  const now = world.now();
  const joinings = world.joinings.filter(({ contestId }) => contestId === contest.id);
  const own = joinings.filter(({ userId }) => userId === user.id);
  const record = { ...contestRecord(contest, joinings.length, now), usrVip: user.isVip };
  if (!own.length) return record;

  const hasBegun = contest.fixture.phase(now) !== 'upcoming';
  const { of, expert } = standings(world, contest);
  const joinedTeam = (joining: Joining): JoinedTeamEntry => {
    const { teamId, rank, totalScore, prizeAmount, username, teamName, isVip } = of(joining);
    return {
      userTeamId: teamId,
      userTeamName: teamName,
      uName: username,
      username,
      loginid: username,
      teamName,
      isVip,
      entryFee: record.contestCategoryType === 3 ? joining.fee : undefined,
      ...(hasBegun && { rank, score: totalScore, prizeAmount }),
    };
  };
  return {
    ...record,
    userJoinedTeams: own.map(joinedTeam),
    expertScore: hasBegun ? expert?.totalScore : undefined,
  };
}

/** The whole list of a match: one open contest of each kind, and those that the user is in. */
export function contestsFor(world: World, user: User, fixture: Fixture, hidesCash: boolean) {
  const now = world.now();
  const open = templatesOf(fixture, hidesCash).map((template) => openContest(fixture, template, now));
  const ids = new Set(world.joiningsOf(user, fixture.id).map(({ contestId }) => contestId));
  const own = [...ids].filter((id) => !open.some((contest) => contest.id === id));
  return [...own.map((id) => contestOfMatch(world, fixture.id, id)), ...open].map((contest) =>
    contestFor(world, user, contest),
  );
}

export const contestListFor = (world: World, user: User, fixture: Fixture, hidesCash: boolean) => ({
  matchId: fixture.id,
  contests: contestsFor(world, user, fixture, hidesCash),
  userTeams: userTeams(world, user, fixture),
  joinedContests: new Set(world.joiningsOf(user, fixture.id).map(({ contestId }) => contestId)).size,
  hostedContests: 0,
  maxTeamsPerUser: MAX_TEAMS,
  maxSubsAllowed: MAX_SUBSTITUTES,
  filterTags,
  usrVip: user.isVip,
  rulesDisclaimer: fixture.sport === 3 ? FOOTBALL_NOTE : undefined,
  shareCard: {
    title: 'Play with your friends',
    bonusAmt: 100,
    shareLinkTxt: `Join me in this contest: ${pageUrl('baf/index')}`,
  },
});

const listBody = {
  matchId: number,
  contestCategory: text,
  isParentSupported: flag,
  isNonCashAppVersion: flag,
};

export const contestAnswers = {
  '/api/lobbyApi/v1/getContests': operation(listBody, ({ world, user, body }) => {
    const fixture = fixtureOf(world, body.matchId);
    world.watch(fixture.id);
    const failed = failedOnce.get(world) ?? new Set();
    failedOnce.set(world, failed);
    if (fixture.traits.failsOnce && !failed.has(fixture.id)) {
      failed.add(fixture.id);
      throw new Refusal(500, 'The contests are not there yet. Please try again');
    }
    return contestListFor(world, user, fixture, body.isNonCashAppVersion);
  }),
  '/api/lobbyApi/v1/getMyContests': operation(listBody, ({ world, user, body }) => {
    const fixture = fixtureOf(world, body.matchId);
    const { contests, ...list } = contestListFor(world, user, fixture, body.isNonCashAppVersion);
    const { matchId, joinedContests, hostedContests, usrVip, shareCard } = list;
    const joined = contests.filter(({ userJoinedTeams }) => userJoinedTeams.length);
    return { matchId, contests: joined, joinedContests, hostedContests, usrVip, shareCard };
  }),
  '/api/lobbyApi/contests/v1/getContestDetails': operation(
    { matchId: number, contestId: number, isParentSupported: flag },
    ({ world, user, body }) => {
      world.watch(body.matchId);
      return contestFor(world, user, contestOfMatch(world, body.matchId, body.contestId));
    },
  ),
} satisfies Answers;
