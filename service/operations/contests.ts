/*
 * Builds the contest lists and single contests that the client shows for a match. contestFor is
 * the core: it takes the common record and lays the user's own terms, the parent contest, the
 * invitation and the joined teams over it. contestsFor chooses which contests to show, and
 * contestListFor adds teams, counts and limits around them; the joining operations use it too.
 * Nearly everything is worked out afresh from the world on each request, and the only state kept
 * here is the record of matches that have already failed once.
 */
import type { ContestRecord, JoinedTeamEntry } from '@/core/records/contests';
import type { Sport } from '@/core/records/matches';
import { pageUrl } from '../http/addresses';
import { type Answers, operation, Refusal } from '../http/operation';
import { flag, number, oneOf, text } from '../http/shape';
import { catalogue, filterTags } from '../world/contestCatalogue';
import { type Contest, contestRecord, templatesOf } from '../world/contests';
import type { Fixture } from '../world/fixtures';
import { hostedBy } from '../world/hosting';
import { invitationTo } from '../world/invitation';
import { leaderboardOfAllContests, leaderboardOfContest } from '../world/leaderboards';
import { countJoined, matchRecord } from '../world/matchRecord';
import { ownTerms } from '../world/ownTerms';
import { FOOTBALL_NOTE } from '../world/squads';
import { standings } from '../world/standings';
import { MAX_SUBSTITUTES, MAX_TEAMS } from '../world/teamRules';
import { teamsFileUrl } from '../world/teamsFile';
import type { Joining, User } from '../world/users';
import type { World } from '../world/World';
import { contestOfMatch, fixtureOf } from './lookups';
import { userTeams } from './teams';

/**
 * This is the number of a catalogue entry, compared with its no, and not an amount of money.
 */
const AT_LOWER_FEE = 6;

/**
 * Keyed by world, so that each world fails on its own account; being weak, the map does not keep a
 * discarded world in memory.
 */
const failedOnce = new WeakMap<World, Set<number>>();

/** In a group of matches, beating the expert counts for the contest over all of them. */
function parentFor(world: World, user: User, { fixture, template }: Contest): Partial<ContestRecord> {
  const { groupId } = fixture.traits;
  // Only an explicit false counts: a template that leaves inParent undefined has no parent. This
  // also ends the recursion through contestFor, because the parent's own template has inParent set
  // and so finds no group.
  const group = template.inParent === false && groupId ? world.fixture(groupId) : undefined;
  const parent = catalogue.find(({ inParent }) => inParent);
  if (!group || !parent) return {};
  return {
    parentContest: contestFor(world, user, world.openContest(group, parent)),
    parentMatch: matchRecord(world, group, user),
  };
}

/** A contest as the user sees it, own teams included. */
export function contestFor(world: World, user: User, contest: Contest): ContestRecord {
  const now = world.now();
  const joinings = world.joinings.filter(({ contestId }) => contestId === contest.id);
  const own = joinings.filter(({ userId }) => userId === user.id);
  const common = contestRecord(contest, joinings.length, now);
  // The order of the spreads matters: later parts replace fields of the same name from earlier
  // ones, so the user's own terms win over the common record.
  const record = {
    ...common,
    ...ownTerms(world, user, common),
    ...parentFor(world, user, contest),
    ...invitationTo(contest, now),
    lbDetails: common.seriesLboardAppl ? undefined : leaderboardOfContest(world, contest),
    teamsDownloadLink: teamsFileUrl(contest, now),
  };
  // Without a team there is nothing to add, and the standings need not be worked out.
  if (!own.length) return record;

  // Until the match begins, rank, score, prizes and the expert's score are held back, even though
  // the standings are already at hand.
  const hasBegun = contest.fixture.phase(now) !== 'upcoming';
  const { of, expert } = standings(world, contest);
  const joinedTeam = (joining: Joining): JoinedTeamEntry => {
    // What is left after the named fields goes into prizes and is sent along as it is, so a new
    // field in the standings reaches the client unless it is named here.
    const { teamId, rank, totalScore, username, teamName, isVip, vip, perkIds, ...prizes } = of(joining);
    return {
      userTeamId: teamId,
      userTeamName: teamName,
      uName: username,
      username,
      loginid: username,
      teamName,
      isVip,
      perkIds: perkIds?.length ? perkIds : undefined,
      entryFee: record.contestCategoryType === 3 ? joining.fee : undefined,
      multiplier: joining.milestone?.multiplier,
      scoreToBeat: joining.milestone?.score,
      ...(hasBegun && { rank, score: totalScore, ...prizes }),
    };
  };
  return {
    ...record,
    userJoinedTeams: own.map(joinedTeam),
    expertScore: hasBegun ? expert?.totalScore : undefined,
  };
}

/** Contests in which the user has a team, or which are of the user's own making. */
export function ownContests(world: World, user: User, fixture: Fixture): Contest[] {
  // A user with three teams in one contest has three joinings but should see the contest once,
  // hence the Set.
  const joined = new Set(world.joiningsOf(user, fixture.id).map(({ contestId }) => contestId));
  // A host who plays in the contest has it among the joined ones already, so it is taken out here.
  const hosted = hostedBy(user, fixture).filter(({ id }) => !joined.has(id));
  return [...[...joined].map((id) => contestOfMatch(world, fixture.id, id)), ...hosted];
}

/** One contest of each kind: the open one, or the one that has just been joined and may be full by that. */
export function contestsFor(
  world: World,
  user: User,
  fixture: Fixture,
  hidesCash: boolean,
  joined: Contest[] = [],
) {
  // Templates are compared by identity, so the joined contest has to carry the very object that
  // templatesOf returns. A joined contest whose template is not offered here has no effect on this
  // list.
  const open = templatesOf(fixture, hidesCash).map(
    (template) =>
      joined.find((contest) => contest.template === template) ?? world.openContest(fixture, template),
  );
  // Private contests are not among the open ones and would be missing otherwise. Joined public
  // contests are left out, since their kind is represented by an open one.
  const own = ownContests(world, user, fixture).filter(({ template }) => template.isPrivate);
  return [...own, ...open].map((contest) => contestFor(world, user, contest));
}

/** The client adds the two: a contest that its host has joined counts once. */
const countsFor = (world: World, user: User, fixture: Fixture, hidesCash: boolean) => ({
  joinedContests: countJoined(world, user, fixture, hidesCash),
  hostedContests: ownContests(world, user, fixture).length - countJoined(world, user, fixture),
});

const shareCard = {
  title: 'Play with your friends',
  bonusAmt: 100,
  shareLinkTxt: `Play with me: ${pageUrl('baf/index')}`,
};

/**
 * Everything the contest screen needs in one reply. A plain listing leaves joined out, while a
 * confirmed joining passes the contest it has just entered. With hidesCash the share card is
 * dropped, as it promises a bonus.
 */
export const contestListFor = (
  world: World,
  user: User,
  fixture: Fixture,
  hidesCash: boolean,
  joined?: Contest[],
) => ({
  matchId: fixture.id,
  contests: contestsFor(world, user, fixture, hidesCash, joined),
  userTeams: userTeams(world, user, fixture),
  ...countsFor(world, user, fixture, hidesCash),
  maxTeamsPerUser: MAX_TEAMS,
  maxSubsAllowed: MAX_SUBSTITUTES,
  filterTags,
  ...leaderboardOfAllContests(world, fixture),
  usrVip: user.isVip,
  rulesDisclaimer: fixture.sport === 3 ? FOOTBALL_NOTE : undefined,
  shareCard: hidesCash ? undefined : shareCard,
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
    // For a match with failsOnce, the first request ends in a 500 and marks the match, and the
    // next one in the same world goes through. Marking has to come before the throw, or the match
    // would fail for ever.
    if (fixture.traits.failsOnce && !failed.has(fixture.id)) {
      failed.add(fixture.id);
      throw new Refusal(500, 'The contests are not there yet. Please try again');
    }
    return contestListFor(world, user, fixture, body.isNonCashAppVersion);
  }),
  '/api/lobbyApi/v1/getMyContests': operation(listBody, ({ world, user, body }) => {
    const fixture = fixtureOf(world, body.matchId);
    const contests = ownContests(world, user, fixture);
    return {
      matchId: fixture.id,
      contests: contests.map((contest) => contestFor(world, user, contest)),
      ...countsFor(world, user, fixture, body.isNonCashAppVersion),
      usrVip: user.isVip,
      shareCard: body.isNonCashAppVersion ? undefined : shareCard,
    };
  }),
  '/api/lobbyApi/v1/getMatchesMarqueeContest': operation(
    { matchId: number, sportsType: oneOf<Sport>(1, 2, 3) },
    ({ world, user, body }) => {
      const fixture = fixtureOf(world, body.matchId);
      const now = world.now();
      // The match to suggest is the earliest one of this sport that is still open and in which the
      // user has no team; it is undefined if there is none.
      const next = world
        .fixtures(body.sportsType)
        .filter((other) => other.isOpen(now) && !world.joiningsOf(user, other.id).length)
        .sort((a, b) => a.startsAt - b.startsAt)[0];
      const mega = catalogue[0];
      // Cricket has the largest contest to offer, the others one at a lower fee.
      const offered = body.sportsType === 1 ? mega : catalogue.find(({ no }) => no === AT_LOWER_FEE);
      // The suggestion is for users who missed a match: it stays empty while the match in question
      // has yet to start, and also when the user had a contest in it.
      if (!next || !mega || !offered || now < fixture.startsAt || ownContests(world, user, fixture).length)
        return {};
      world.watch(next.id);
      return {
        match: matchRecord(world, next, user),
        contest: contestFor(world, user, world.openContest(next, offered)),
        completedContest: contestFor(world, user, world.openContest(fixture, mega)),
      };
    },
  ),
  '/api/lobbyApi/contests/v1/getContestDetails': operation(
    { matchId: number, contestId: number, isParentSupported: flag },
    ({ world, user, body }) => {
      world.watch(body.matchId);
      return contestFor(world, user, contestOfMatch(world, body.matchId, body.contestId));
    },
  ),
} satisfies Answers;
