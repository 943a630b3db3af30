/*
 * Ranks the world's users and a number of made-up fans over the matches of a campaign. For each
 * match a player's entry is measured against a base score, and extra points are added for contests
 * joined or fees paid. Fans aren't stored: their names and entries are computed from their number
 * and the match, so they come out the same every time. ranking() keeps the latest result for each
 * world and campaign, while matchScores() breaks one user's total down with the same functions, so
 * that the two agree.
 */
import type { LBScoreBreakup } from '@/core/records/leaderboards';
import type { Millis } from '@/core/records/units';
import { firstNames } from './clubs';
import { CROWD, CROWD_TEAMS, scoreOf } from './crowd';
import { type Fixture, MINUTE } from './fixtures';
import { playing } from './substitutions';
import type { Team, World } from './World';

/** A competition over several matches, between the world's users and thousands of others. */
export type Campaign = {
  /**
   * Also the key under which ranking() remembers the result, so it has to be unique within a
   * world.
   */
  id: string;
  fixtures: Fixture[];
  fans: number;
  /** Whoever has joined fewer contests wins nothing. */
  leastContests: number;
  scoring: LBScoreBreakup['scoringDetails'];
};
export type Standing = { userId: number; userName: string; rank: number; points: number };
export type MatchScore = LBScoreBreakup['matchScores'][number];

export const CUTOFF = 50;
/**
 * The buckets must stand in rising order, because rated() takes the last one whose from is
 * reached. It doesn't read to, so 30 contests still earn 25.
 */
export const byJoins: LBScoreBreakup['scoringDetails'] = {
  scoringFormulaType: 2,
  cutoffPercentile: CUTOFF,
  additionalScoreType: 2,
  additionalScoreBuckets: [
    { from: 1, to: 2, extraPoint: 0 },
    { from: 3, to: 5, extraPoint: 10 },
    { from: 6, to: 20, extraPoint: 25 },
  ],
};
export const byFees: LBScoreBreakup['scoringDetails'] = {
  scoringFormulaType: 2,
  cutoffPercentile: CUTOFF,
  additionalScoreType: 1,
  additionalScoreBuckets: [
    { from: 1, to: 99, extraPoint: 5 },
    { from: 100, to: 499, extraPoint: 15 },
    { from: 500, to: 25_000, extraPoint: 40 },
  ],
};
/**
 * Without buckets the extra points are 0.
 */
export const againstExpert: LBScoreBreakup['scoringDetails'] = {
  scoringFormulaType: 1,
  additionalScoreType: 0,
};

/**
 * Ids from here on are taken for fans, so the world's own users need lower ones.
 */
const FIRST_FAN = 200_001;
const FEE = 49;
const NOT_ELIGIBLE = -1;

const fanName = (fan: number) => `${firstNames[fan % firstNames.length]}${100 + ((fan * 7919) % 9000)}`;
/**
 * Rounds to the nearest half point: 41.3 becomes 41.5.
 */
const half = (points: number) => Math.round(points * 2) / 2;

type Entry = { points: number; contestCnt: number; totalEFee: number };

/** What a fan has done in a match; not everybody plays all of them. */
function entryOfFan(fan: number, fixture: Fixture, scores: number[]): Entry | null {
  // Over matches with consecutive ids, a fan sits out one in six.
  if ((fan + fixture.id) % 6 === 0) return null;
  // From 1 to 7 contests. Fan 4 in match 10 gets 1 + 62 % 7 = 7, which makes 343 in fees.
  const contestCnt = 1 + ((fan * 13 + fixture.id) % 7);
  // The fan borrows the score of one of the crowd's teams, so the order of scores must be the same
  // on every call.
  const points = scores[(fan * 31 + fixture.id) % CROWD] as number;
  return { points, contestCnt, totalEFee: contestCnt * FEE };
}

/** A user's best team counts; practice doesn't. */
function entryOfUser(world: World, userId: number, fixture: Fixture, now: Millis): Entry | null {
  const joinings = world.joinings.filter(
    (joining) => joining.userId === userId && joining.matchId === fixture.id && joining.fee > 0,
  );
  // Also keeps Math.max below from getting an empty list, which would give minus infinity.
  if (!joinings.length) return null;
  const { points } = fixture.board(now);
  const scores = joinings.map(({ teamId }) => {
    const team = world.teams.find(({ id }) => id === teamId) as Team;
    return scoreOf(playing(fixture, team), points);
  });
  // Two teams in one contest count as one contest, but both fees are added.
  return {
    points: Math.max(...scores),
    contestCnt: new Set(joinings.map(({ contestId }) => contestId)).size,
    totalEFee: joinings.reduce((sum, { fee }) => sum + fee, 0),
  };
}

/**
 * The first team of the crowd plays the part of the expert.
 */
export const expertsScore = (world: World, fixture: Fixture, now: Millis) =>
  half(scoreOf(world.crowd(fixture).lineup(CROWD_TEAMS), fixture.board(now).points));

/** What is taken off each team's points: the expert's, or those at the cut-off. */
function baseOf(world: World, fixture: Fixture, { scoring }: Campaign, now: Millis) {
  if (scoring.scoringFormulaType === 1) return expertsScore(world, fixture, now);
  // Sorts a copy: the crowd's own order has to survive, since entryOfFan picks scores by index.
  const scores = world
    .crowd(fixture)
    .scores(now)
    .toSorted((a, b) => a - b);
  // Of 200 rising scores this takes index 100.
  return half(scores[Math.floor((scores.length * CUTOFF) / 100)] as number);
}

function rated({ scoring }: Campaign, base: number, entry: Entry) {
  const { additionalScoreType, additionalScoreBuckets = [] } = scoring;
  // By fees, 3 contests at 49 make 147 and earn 15 extra. With 300 points against a base of 280,
  // that gives 35.
  const measure = additionalScoreType === 1 ? entry.totalEFee : entry.contestCnt;
  const bucket = additionalScoreBuckets.findLast(({ from }) => measure >= from);
  const addtnlPoints = bucket?.extraPoint ?? 0;
  return { addtnlPoints, lbPoints: half(entry.points - base + addtnlPoints) };
}

export const joiningsIn = (world: World, { fixtures }: Campaign) =>
  world.joinings.filter(({ matchId, fee }) => fee > 0 && fixtures.some(({ id }) => id === matchId));

/** Everybody's place, the best first. Those who may not win stand at the end, and before the first match nobody does. */
function rank(world: World, campaign: Campaign, now: Millis): Standing[] {
  const { fixtures, fans, leastContests } = campaign;
  const begun = fixtures.filter((fixture) => fixture.hasScores(now));
  const totals = Array.from({ length: fans }, () => 0);
  const own = new Map<number, { points: number; contests: Set<number> }>();
  for (const { userId, contestId } of joiningsIn(world, campaign)) {
    const user = own.get(userId) ?? { points: 0, contests: new Set() };
    // add() returns the same Set, so the contests gathered so far carry over into the new object.
    own.set(userId, { ...user, contests: user.contests.add(contestId) });
  }
  for (const fixture of begun) {
    const base = baseOf(world, fixture, campaign, now);
    const scores = world.crowd(fixture).scores(now);
    // The index in totals is the fan's number, and FIRST_FAN is added to it further down.
    for (const fan of totals.keys()) {
      const entry = entryOfFan(fan, fixture, scores);
      if (entry) totals[fan] = (totals[fan] as number) + rated(campaign, base, entry).lbPoints;
    }
    for (const [userId, user] of own) {
      const entry = entryOfUser(world, userId, fixture, now);
      if (entry) user.points += rated(campaign, base, entry).lbPoints;
    }
  }
  // Counts contests over the whole campaign, including matches still to come.
  const isOut = (contests: Set<number>) => begun.length > 0 && contests.size < leastContests;
  const players = [
    ...totals.map((points, fan) => ({
      userId: FIRST_FAN + fan,
      userName: fanName(fan),
      points,
      isOut: false,
    })),
    ...[...own].map(([userId, { points, contests }]) => {
      return { userId, userName: world.users.byId(userId)?.loginId ?? '', points, isOut: isOut(contests) };
    }),
  ].sort((a, b) => Number(a.isOut) - Number(b.isOut) || b.points - a.points || a.userId - b.userId);
  let place = 0;
  return players.map(({ isOut, ...player }, index) => {
    // Equal points share a place and the next one is skipped: 90, 80, 80, 70 give 1, 2, 2, 4.
    // Players who are out come last, so they move nobody else's place.
    if (player.points !== players[index - 1]?.points) place = index + 1;
    // Before the first match begun.length is 0, and so is everybody's rank.
    return { ...player, rank: isOut ? NOT_ELIGIBLE : begun.length && place };
  });
}

type Held = { key: string; standings: Standing[]; readonly before: Standing[] };
/**
 * Held weakly, so the rankings don't keep a discarded world in memory.
 */
const held = new WeakMap<World, Map<string, Held>>();

/** The ranking, and the one before it; both stay what they are until something happens. */
export function ranking(world: World, campaign: Campaign, now: Millis): Held {
  const boards = campaign.fixtures.filter((fixture) => fixture.hasScores(now));
  // A new ranking is due when a match begins, its score changes or somebody joins with a fee.
  // Otherwise the same object is returned and the costly rank() is spared.
  const key = [
    ...boards.map((fixture) => `${fixture.id} ${fixture.board(now).score}`),
    joiningsIn(world, campaign).length,
  ].join();
  const known = held.get(world) ?? new Map<string, Held>();
  held.set(world, known);
  const latest = known.get(campaign.id);
  if (latest?.key === key) return latest;
  // The standings that are being replaced become the earlier ones.
  let before = latest?.standings;
  const next: Held = {
    key,
    standings: rank(world, campaign, now),
    // Without a previous ranking, the one of ten minutes ago is worked out when it is first read,
    // and then kept.
    get before() {
      before ??= rank(world, campaign, now - 10 * MINUTE);
      return before;
    },
  };
  known.set(campaign.id, next);
  return next;
}

/** How a user's points have come about, match by match. */
export function matchScores(world: World, campaign: Campaign, userId: number, now: Millis): MatchScore[] {
  return campaign.fixtures.flatMap((fixture) => {
    if (!fixture.hasScores(now)) return [];
    // The split at FIRST_FAN undoes the numbering from rank(), so a fan gets the same entry here
    // as there.
    const entry =
      userId >= FIRST_FAN
        ? entryOfFan(userId - FIRST_FAN, fixture, world.crowd(fixture).scores(now))
        : entryOfUser(world, userId, fixture, now);
    if (!entry) return [];
    const basePoints = baseOf(world, fixture, campaign, now);
    const matchDName = `${fixture.home.short} vs ${fixture.away.short}`;
    return [{ matchId: fixture.id, matchDName, basePoints, ...entry, ...rated(campaign, basePoints, entry) }];
  });
}
