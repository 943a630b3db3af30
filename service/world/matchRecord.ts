/*
 * Turns fixtures into the match records and lobby lists that the client shows to one user.
 * `matchMap` sorts the fixtures into three lists by phase and calls `matchRecord` for each of
 * them. That puts together what the fixture says about itself at the present time, what the user
 * has joined, and the leaderboards the match counts for. Nothing is kept or changed here, so a
 * record holds only for the moment it was made.
 */
import type { MatchMap, MatchRecord, MatchTeam, SportsTabInfo } from '@/core/records/matches';
import { pageUrl, pictureUrl } from '../http/addresses';
import { expertsScore } from './campaigns';
import type { Club } from './clubs';
import { doublingOf } from './doubling';
import { type Fixture, HOUR } from './fixtures';
import { hostedBy } from './hosting';
import type { User } from './users';
import type { World } from './World';

const CONTESTS_OPEN = 14;
const NOT_OPEN_YET = 11;
const RUNNING = 16;
const UNDER_REVIEW = 20;
const SHOWN_RESULTS = 12;

/**
 * A match under review still has the status of a live one; only the sub-status from `subStatus`
 * tells them apart.
 */
const statuses = { upcoming: 1, live: 2, review: 2, over: 3, abandoned: 4 } as const;

export const sportsTabs: SportsTabInfo[] = [
  { sportsType: 1, displayName: 'Cricket', orderNum: 1, displayOption: true },
  {
    sportsType: 3,
    displayName: 'Football',
    orderNum: 2,
    displayOption: true,
    isHighlight: true,
    highlightCnt: 1,
    assetUrl: pictureUrl('tab/football'),
  },
  { sportsType: 2, displayName: 'Kabaddi', orderNum: 3, displayOption: true },
];

const teamRecord = ({ id, name, short }: Club): MatchTeam => ({
  id,
  name,
  dName: short,
  teamFlagURL: pictureUrl(`flag/${id}`),
  teamJerseyURL: pictureUrl(`jersey/${id}`),
});

/** Some grounds have nobody who reports each ball. */
const hasThinCoverage = ({ id, sport }: Fixture) => sport !== 2 && id % 3 === 0;

/** Fine matches have a page about what to expect, some of the others a video. */
function previewOf({ id, traits }: Fixture): MatchRecord['addInfo'] {
  const video = `${pageUrl('video')}?v=preview${id}`;
  if (traits.isMarquee) return { expertAdviceType: 2 };
  if (id % 4 === 0) return { expertAdviceType: 3, cricBuzzVideoLink: video };
  return id % 4 === 2 ? { expertAdviceType: 4, cricInfoVideoLink: video } : { expertAdviceType: 1 };
}

/** What one can win from the expert, and then how many points that has taken. */
function expertDesc(world: World, fixture: Fixture, now: number) {
  // Live, abandoned and reviewed matches get no text, and neither does a finished one without an
  // expert.
  const phase = fixture.phase(now);
  if (fixture.traits.expert && phase === 'over')
    return `The expert scored ${expertsScore(world, fixture, now)}`;
  return phase === 'upcoming' ? fixture.traits.expert : undefined;
}

function subStatus(fixture: Fixture, now: number) {
  const phase = fixture.phase(now);
  if (phase === 'review') return UNDER_REVIEW;
  // Live, over and abandoned matches all end up here; whether contests are open matters only
  // before the start.
  if (phase !== 'upcoming') return RUNNING;
  return fixture.isOpen(now) ? CONTESTS_OPEN : NOT_OPEN_YET;
}

/** Contests that the user has joined. `hidesCash`: for a client that shows nothing of cash offers. */
export function countJoined(world: World, user: User, { id }: Fixture, hidesCash = false): number {
  // A user may be in one contest with several teams, so contests are counted and not joinings:
  // joinings in 5, 5 and 8 make 2. If 8 is for cash only, `hidesCash` makes it 1. A contest that
  // the world can't find is still counted.
  const joined = [...new Set(world.joiningsOf(user, id).map(({ contestId }) => contestId))];
  return joined.filter((contestId) => !hidesCash || !world.contest(contestId)?.template.cashOnly).length;
}

export function matchRecord(world: World, fixture: Fixture, user: User, hidesCash = false): MatchRecord {
  const now = world.now();
  const { id, sport, series, home, away, startsAt, traits } = fixture;
  const phase = fixture.phase(now);
  // Null until there are scores; the score fields and `matchResult` below allow for that.
  const board = fixture.hasScores(now) ? fixture.board(now) : null;
  // Line-ups are announced only before the start. Once the match is live, the player selection and
  // the toss text go away.
  const hasLineups = phase === 'upcoming' && fixture.hasLineups(now);
  const isForCup = !!(traits.isFinal || traits.isForCup);
  // Compares the fixture objects themselves, so `fixture` must be the very object that the
  // leaderboards hold; a copy would match none. A match in one daily and one short leaderboard
  // shows 2,500,000 + 500,000 = 3,000,000 as `totalLBPrize`.
  const leaderboards = world.leaderboards(sport).filter(({ fixtures }) => fixtures.includes(fixture));
  return {
    matchId: id,
    seriesId: series.id,
    sportsType: sport,
    matchStatus: statuses[phase],
    matchSubStatus: subStatus(fixture, now),
    matchStartTime: startsAt,
    matchFreezeTime: startsAt,
    matchRegStartTime: fixture.opensAt,
    regHoursInMillis: 24 * HOUR,
    team1: teamRecord(home),
    team2: teamRecord(away),
    seriesName: series.name,
    seriesDname: series.short,
    displayName: traits.groupId === id ? '5 in a row' : `${home.short} vs ${away.short}`,
    gameType: 1,
    gameTypeStr: sport === 1 ? 'T20' : '',
    score: board?.score ?? '',
    miniScore: board?.miniScore,
    coverageInfo:
      phase === 'live' && hasThinCoverage(fixture)
        ? 'Scores from this ground reach us a few minutes late'
        : undefined,
    isJoined: world.joiningsOf(user, id).length > 0,
    joinedContests: countJoined(world, user, fixture, hidesCash),
    isParent: traits.groupId === id || undefined,
    groupId: traits.groupId,
    displayPlayerSelection: hasLineups,
    tossResultText: hasLineups && sport === 1 ? `${home.short} won the toss` : undefined,
    isMarquee: traits.isMarquee ?? false,
    specialSeries: isForCup,
    seriesAssets: isForCup ? { cupImg: pictureUrl('trophy') } : undefined,
    restrictSeriesLeaderboard: false,
    expertDesc: expertDesc(world, fixture, now),
    expertImgUrl: traits.expert && pictureUrl('expert/1'),
    addInfo: {
      lbIds: leaderboards.map(({ lbId }) => lbId),
      totalLBPrize: leaderboards.reduce((sum, { prizes }) => sum + prizes.pool, 0),
      infoType: 1,
      substitutionEnabled: fixture.allowsSubstitutes,
      ...previewOf(fixture),
      tileTagImgUrl: traits.groupId === id ? pictureUrl('tag/crore') : undefined,
      mTileBGImg: traits.isMarquee && pictureUrl(`tile/${sport}`),
      mTileSrsImg: traits.isMarquee && pictureUrl(`series/${series.id}`),
      dYWProps: doublingOf(fixture),
      matchResult: board?.winner && {
        isDraw: board.winner === 'draw',
        winnerTid: board.winner === 'draw' ? undefined : board.winner.id,
      },
    },
  };
}

/** The lists of the lobby: what comes next first, then the latest. */
export function matchMap(world: World, fixtures: Fixture[], user: User, hidesCash: boolean): MatchMap {
  // The three lists follow the phases and not quite `statuses`: abandoned matches have status 4
  // but stand in list 3, among the finished ones.
  const now = world.now();
  // `filter` makes a new array each time, so the sorting and reversing below leave the caller's
  // `fixtures` alone.
  const inPhase = (...phases: string[]) => fixtures.filter((fixture) => phases.includes(fixture.phase(now)));
  const byStart = (a: Fixture, b: Fixture) => a.startsAt - b.startsAt;
  const records = (list: Fixture[]) => list.map((fixture) => matchRecord(world, fixture, user, hidesCash));
  // Whoever has played, or hosted, looks for the result the next day, too.
  const isShown = (fixture: Fixture, place: number) =>
    place < SHOWN_RESULTS ||
    world.joiningsOf(user, fixture.id).length > 0 ||
    hostedBy(user, fixture).length > 0;
  // In the third list `isShown` has to come last, because `place` is the position among the latest
  // first. The first 12 stay for everybody, and older ones only for a user who joined or hosted.
  return {
    1: records(inPhase('upcoming').sort(byStart)),
    2: records(inPhase('live', 'review').sort(byStart).reverse()),
    3: records(inPhase('over', 'abandoned').sort(byStart).reverse().filter(isShown)),
  };
}
