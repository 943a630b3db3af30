/*
 * Builds the leaderboards that rank users over several matches, shapes them for the client and
 * pays their prizes. No leaderboard is stored here: `leaderboardOf` works one out from a sport, a
 * kind and a round number, so its status holds for the moment of the call. `leaderboardsOf` picks
 * the rounds around the present, and `rankEntry` turns a standing from `ranking` into a row with
 * its prize. The one thing remembered between calls is `paid`, which keeps `payLeaderboards` from
 * paying twice.
 */
import type { LbDetails } from '@/core/records/contests';
import type {
  LBCard,
  LBDetails,
  LBMatch,
  LBRankEntry,
  LBScoreBreakup,
  LbStatus,
  LeaderboardSummary,
} from '@/core/records/leaderboards';
import type { Sport } from '@/core/records/matches';
import type { Millis } from '@/core/records/units';
import { BASE, pictureUrl } from '../http/addresses';
import { byFees, byJoins, type Campaign, joiningsIn, matchScores, ranking, type Standing } from './campaigns';
import type { Template } from './contestCatalogue';
import type { Contest } from './contests';
import { DAY, type Fixture, HOUR } from './fixtures';
import { prizeBands, prizeOf } from './prizes';
import type { User } from './users';
import type { World } from './World';

export type Leaderboard = Campaign & {
  lbId: number;
  sport: Sport;
  name: string;
  status: LbStatus;
  scheme: 1 | 2;
  prizes: { pool: number; winners: number };
  from: Millis;
  to: Millis;
};

/**
 * The recipe that all rounds of one kind share. `leaderboardOf` uses up the names and times and
 * copies the other fields into the leaderboard as they are.
 */
type Kind = Pick<Leaderboard, 'scheme' | 'prizes' | 'fans' | 'leastContests' | 'scoring'> & {
  names: string[];
  length: Millis;
  /** Where the first one begins, from the beginning of the world. */
  start: Millis;
  /** How long before its first match it's announced. */
  ahead: Millis;
};

/**
 * Rounds of this kind follow each other without a gap: round 0 runs from 7 hours before the
 * beginning of the world to 17 hours after it, round 1 from there to hour 41.
 */
const days: Kind = {
  names: ['Monsoon Masters', 'Weekend Stars', 'River Kings', 'Night Owls', 'Harvest Heroes'],
  length: DAY,
  start: -7 * HOUR,
  ahead: 42 * HOUR,
  scheme: 1,
  prizes: { pool: 2_500_000, winners: 1200 },
  fans: 4200,
  leastContests: 1,
  scoring: byJoins,
};
/**
 * Four rounds a day. Round 0 runs from 4.5 hours before the beginning of the world to 1.5 hours
 * after it.
 */
const sprints: Kind = {
  names: [
    'Golden Hour',
    'Rain Cup',
    'Dawn Dash',
    'Power Sprint',
    'Twilight Trophy',
    'Lantern League',
    'Harbour Cup',
    'Summit Six',
    'Willow Shield',
    'Blue Hour',
    'Last Light',
  ],
  length: 6 * HOUR,
  start: -4.5 * HOUR,
  ahead: 3 * HOUR,
  scheme: 2,
  prizes: { pool: 500_000, winners: 400 },
  fans: 1600,
  leastContests: 4,
  scoring: byFees,
};
const kinds = [days, sprints];

const KEPT = 36 * HOUR;
const SETTLING = 6 * HOUR;
const INITIAL = 1;
const UPCOMING = 11;
const LIVE = 21;
const SETTLING_NOW = 31;
const ABANDONED = 41;
const COMPLETED = 51;
const PAGE = 100;

/**
 * Counted from the end of the last match. It needs at least one fixture, since the maximum of an
 * empty list is -Infinity; `statusOf` returns before this for an empty list, and `payLeaderboards`
 * gets here only with completed leaderboards, which have matches.
 */
const settledAt = (fixtures: Fixture[]) => Math.max(...fixtures.map(({ endsAt }) => endsAt)) + SETTLING;

function statusOf(fixtures: Fixture[], now: Millis): LbStatus {
  const phases = new Set(fixtures.map((fixture) => fixture.phase(now)));
  if (!phases.size) return INITIAL;
  if (phases.size === 1 && phases.has('upcoming')) return UPCOMING;
  if (phases.size === 1 && phases.has('abandoned')) return ABANDONED;
  // One match that is still to come, live or under review keeps the whole leaderboard live, even
  // in a gap when the others are over. What gets past this line is over, perhaps with some
  // abandoned matches among it.
  if (phases.has('upcoming') || phases.has('live') || phases.has('review')) return LIVE;
  return now < settledAt(fixtures) ? SETTLING_NOW : COMPLETED;
}

/** Leaderboards of a kind come one after the other: this is the number of the one at a time. */
const roundAt = ({ begunAt }: World, { start, length }: Kind, time: Millis) =>
  Math.floor((time - begunAt - start) / length);

/** Cricket has the names as they stand; in those of the other sports their players take the last word. */
const nameIn = (sport: Sport, name: string) =>
  sport === 1 ? name : name.replace(/\w+$/, sport === 2 ? 'Raiders' : 'Strikers');

/** Over the matches of its time. */
function leaderboardOf(world: World, sport: Sport, kind: Kind, round: number): Leaderboard {
  const { names, length, start, ahead, ...more } = kind;
  // `from` belongs to the round and `to` to the next one, so a match that starts right on the
  // border counts once for each kind.
  const from = world.begunAt + start + round * length;
  const to = from + length;
  const fixtures = world.fixtures(sport).filter(({ startsAt }) => startsAt >= from && startsAt < to);
  // Sport 1, scheme 2, round 3 gives 10,000 + 2000 + 100 + 3 = 12103. The 100 leaves room for
  // rounds before the world began: round -2 ends in 098. Numbers stay distinct for rounds from
  // -100 to 899; beyond that they run into those of another scheme.
  const lbId = sport * 10_000 + more.scheme * 1000 + 100 + round;
  // The remainder is negative for negative rounds, which `at` counts from the end: round -1 of
  // five names takes the last one, so the cycle has no break at round 0. Plain indexing would find
  // nothing there.
  const name = nameIn(sport, names.at(round % names.length) as string);
  const status = statusOf(fixtures, world.now());
  return { ...more, id: `${lbId}`, lbId, sport, name, fixtures, from, to, status };
}

/** Leaderboards over several matches: the running ones first, then what comes, then what is over. */
export function leaderboardsOf(world: World, sport: Sport): Leaderboard[] {
  const now = world.now();
  // The order of the list, which isn't the numeric order of the codes. Equal statuses are sorted
  // by their start, the earliest first.
  const order: LbStatus[] = [LIVE, UPCOMING, INITIAL, SETTLING_NOW, COMPLETED, ABANDONED];
  return kinds
    .flatMap((kind) => {
      // When the world begins, the daily kind goes from floor((-36 + 7) / 24) = -2 to floor((42 +
      // 7) / 24) = 2, so five rounds are built. Those without matches are then dropped, unless
      // they are still to begin.
      const [first, last] = [roundAt(world, kind, now - KEPT), roundAt(world, kind, now + kind.ahead)];
      return Array.from({ length: last - first + 1 }, (_, index) =>
        leaderboardOf(world, sport, kind, first + index),
      );
    })
    .filter(({ fixtures, from }) => fixtures.length || from > now)
    .sort((a, b) => order.indexOf(a.status) - order.indexOf(b.status) || a.from - b.from);
}

/**
 * Searches only what `world.leaderboards` lists for the three sports, so a number outside of that
 * gives undefined.
 */
export const findLeaderboard = (world: World, lbId: number) =>
  ([1, 2, 3] as const).flatMap((sport) => world.leaderboards(sport)).find((entry) => entry.lbId === lbId);

export const leaderboardSummary = (leaderboard: Leaderboard): LeaderboardSummary => ({
  lbId: leaderboard.lbId,
  lbDName: leaderboard.name,
  status: leaderboard.status,
  totalPrize: leaderboard.prizes.pool,
  defType: leaderboard.scheme,
});

/**
 * Needs the full standings, not a page of them, because it counts from them how many share the
 * rank. `before` is the earlier rank, if there was one.
 */
function rankEntry(
  leaderboard: Leaderboard,
  standings: Standing[],
  own: Standing,
  before?: number,
): LBRankEntry {
  const { status, prizes } = leaderboard;
  // Two at rank 2 of a daily leaderboard take places 2 and 3 together: (109,649 + 65,789) / 2 =
  // 87,719 for each. A rank of 0 or less wins nothing.
  const sharing = standings.filter(({ rank }) => rank === own.rank).length;
  const prize = own.rank > 0 ? prizeOf(prizeBands(prizes), own.rank, sharing) : 0;
  // Until the leaderboard is completed the same amount goes out as `estPrize`, and `prize` is
  // absent. `payLeaderboards` reads `prize`, so it depends on this status. In `rankDelta` a climb
  // is positive: from 9 to 4 is 5.
  const isSettled = status === COMPLETED;
  return {
    ...own,
    ...(isSettled ? { prize } : { estPrize: prize }),
    rankDelta: before && before > 0 && own.rank > 0 ? before - own.rank : 0,
  };
}

/** A user's own place, for whoever has joined one of the matches. */
export function standingOf(world: World, leaderboard: Leaderboard, userId: number): LBRankEntry | undefined {
  const { standings, before } = ranking(world, leaderboard, world.now());
  const own = standings.find((entry) => entry.userId === userId);
  const old = before.find((entry) => entry.userId === userId);
  return own && rankEntry(leaderboard, standings, own, old?.rank);
}

/**
 * Numbers of the leaderboards already paid, kept apart for each world because the same numbers
 * occur in all of them. The weak key lets the set go together with its world.
 */
const paid = new WeakMap<World, Set<number>>();

/** Pays the prizes of those that are over: once, and for as long as their matches are known. */
export function payLeaderboards(world: World) {
  const over = ([1, 2, 3] as const)
    .flatMap((sport) =>
      kinds.flatMap((kind) => {
        // Rounds come from the starts of the matches and not from the time window of
        // `leaderboardsOf`, so a leaderboard that is no longer listed can still be paid.
        const rounds = new Set(world.fixtures(sport).map(({ startsAt }) => roundAt(world, kind, startsAt)));
        return [...rounds].map((round) => leaderboardOf(world, sport, kind, round));
      }),
    )
    .filter(({ status }) => status === COMPLETED);
  const known = paid.get(world) ?? new Set();
  paid.set(world, known);
  for (const leaderboard of over) {
    const { lbId, name, fixtures } = leaderboard;
    // One that nobody has joined is skipped without being marked, so the next call looks at it
    // again.
    if (known.has(lbId) || !joiningsIn(world, leaderboard).length) continue;
    // Marked before the postings, and `paid` already holds this set, so a later call passes over
    // it.
    known.add(lbId);
    const { standings } = ranking(world, leaderboard, world.now());
    // Standings without a known user get no posting, yet they keep their rank and their part of a
    // shared prize, as `rankEntry` still sees the whole list.
    for (const own of standings.filter(({ userId }) => world.users.byId(userId))) {
      const { prize: winnings } = rankEntry(leaderboard, standings, own);
      // Dated when the leaderboard settled, not when this runs, so a late call gives the same
      // date.
      if (winnings) world.ledger.post(own.userId, settledAt(fixtures), `Leaderboard: ${name}`, { winnings });
    }
  }
}

/**
 * `start` is an offset into the ranked rows, and the token is the offset of the next page: with
 * 250 ranked, 0 leads to 100 and 100 to 200, where the last 50 rows end the list.
 */
export function leaderboardRanks(world: World, leaderboard: Leaderboard, start: number) {
  const { standings, before } = ranking(world, leaderboard, world.now());
  const ranked = standings.filter(({ rank }) => rank > 0);
  const old = new Map(before.map(({ userId, rank }) => [userId, rank]));
  const rows = ranked.slice(start, start + PAGE);
  const end = start + rows.length;
  return {
    leaderboard: rows.map((row) => rankEntry(leaderboard, standings, row, old.get(row.userId))),
    pagingToken: end < ranked.length ? `${end}` : '',
  };
}

export function leaderboardDetails(leaderboard: Leaderboard): LBDetails {
  const { lbId, name, sport, status, scheme, prizes, from, to, leastContests } = leaderboard;
  // `firstPrize` and the table below both come from these bands, so they agree with what
  // `rankEntry` awards. For the daily kind the first band is 220,089: its share of 219,298 and the
  // 791 that rounding down leaves over.
  const bands = prizeBands(prizes);
  return {
    lbId,
    lbName: name,
    lbDName: name,
    sportsType: sport,
    status,
    howToPlayUrl: `${BASE}/pages/leaderboard/${lbId}/how-to-play.html`,
    scoreUrl: `${BASE}/pages/leaderboard/${lbId}/score.html`,
    defType: scheme,
    lbStartDate: from,
    lbEndDate: to,
    firstPrize: bands[0]?.amount ?? 0,
    totalPrize: prizes.pool,
    prizeStructure: {
      prizeStructureDO: bands.map(({ rank, amount = 0 }) => ({ rank, amount })),
      prizeDescription: [
        `Join at least ${leastContests} ${leastContests > 1 ? 'contests' : 'contest'} to win`,
        'Teams with equal points share their prizes',
      ],
    },
  };
}

/** The next ones of the same kind. */
export const associatedLeaderboards = (world: World, { sport, scheme, from, lbId }: Leaderboard) =>
  world
    .leaderboards(sport)
    .filter((other) => other.scheme === scheme && other.lbId !== lbId && other.from > from)
    .map(({ name, from: fromDate, to: toDate, prizes }) => ({
      lbName: name,
      fromDate,
      toDate,
      totalPrize: prizes.pool,
    }));

/**
 * `userData` is undefined for a user who isn't in the standings.
 */
export function leaderboardCard(world: World, leaderboard: Leaderboard, user: User): LBCard {
  const { lbId, name, status, scheme, prizes } = leaderboard;
  return {
    leaderboardDataDO: {
      lbId,
      status,
      lastPrizeRank: prizes.winners,
      lbText: 'Play more matches to climb',
      defType: scheme,
      totalPrize: prizes.pool,
      lbDName: name,
    },
    userData: standingOf(world, leaderboard, user.id),
  };
}

/**
 * Sorts a copy, so the order of the leaderboard's own fixtures stays as it was.
 */
export const leaderboardMatches = ({ fixtures }: Leaderboard): LBMatch[] =>
  fixtures
    .toSorted((a, b) => a.startsAt - b.startsAt)
    .map(({ id, series, home, away, startsAt }) => ({
      matchId: id,
      seriesName: series.name,
      team1DName: home.short,
      team2DName: away.short,
      team1ImgUrl: pictureUrl(`flag/${home.id}`),
      team2ImgUrl: pictureUrl(`flag/${away.id}`),
      startTime: startsAt,
    }));

export function scoreBreakup(world: World, leaderboard: Leaderboard, userId: number): LBScoreBreakup | null {
  const now = world.now();
  // A user without a standing ends in null here, where `standingOf` gives undefined.
  const own = ranking(world, leaderboard, now).standings.find((entry) => entry.userId === userId);
  return (
    (own && {
      rank: own.rank,
      userName: own.userName,
      totalPoints: own.points,
      matchScores: matchScores(world, leaderboard, userId, now),
      scoringDetails: leaderboard.scoring,
    }) ??
    null
  );
}

/** All contests of a fine match count for the leaderboard of the day; elsewhere those for money, for the shorter one. */
function leadingOf(
  world: World,
  { sport, id }: Fixture,
  scheme: Leaderboard['scheme'],
): LbDetails | undefined {
  // Rounds of one kind don't overlap, so at most one leaderboard of a scheme holds the match.
  const leaderboard = world
    .leaderboards(sport)
    .find((entry) => entry.scheme === scheme && entry.fixtures.some((fixture) => fixture.id === id));
  if (!leaderboard) return undefined;
  const { lbId, name, prizes } = leaderboard;
  const hasPicture = sport === 2 && scheme === sprints.scheme;
  return {
    lbId,
    lbText: name,
    lbIcon: hasPicture ? pictureUrl('leaderboard/sprint') : undefined,
    defType: scheme,
    totalPrize: prizes.pool,
  };
}

/**
 * Free contests and private ones don't count; `leaderboardOfContest` names no leaderboard for
 * them.
 */
export const countsForLeaderboard = ({ fee, isPrivate }: Template) => fee > 0 && !isPrivate;

/** In some matches the list names the leaderboard of its contests, and these name none. */
const isNamedByList = ({ id }: Fixture) => id % 4 === 2;

/**
 * Goes with `leaderboardOfContest`: where this one answers for the whole list, the other returns
 * undefined, so a match has its leaderboard named in one of the two places and not in both. A
 * marquee match keeps its flag even when `lbDetails` is undefined.
 */
export function leaderboardOfAllContests(world: World, fixture: Fixture) {
  const lbDetails = leadingOf(world, fixture, days.scheme);
  if (fixture.traits.isMarquee) return { isLBOnAllContests: true, lbDetails };
  return isNamedByList(fixture) ? { lbDetails } : {};
}

/**
 * The three conditions leave paid, public contests of ordinary matches, and these name the shorter
 * leaderboard, not the daily one.
 */
export const leaderboardOfContest = (world: World, { fixture, template }: Contest) =>
  !fixture.traits.isMarquee && !isNamedByList(fixture) && countsForLeaderboard(template)
    ? leadingOf(world, fixture, sprints.scheme)
    : undefined;
