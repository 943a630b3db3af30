/*
 * Compares fixtures, balances and contests with what the previous call saw, and sends messages
 * about the differences. That memory sits in maps inside the closure, so it lives as long as the
 * returned function and is shared by its helpers. A call handles the fixture lists first, then
 * balances, then, fixture by fixture, either scores or join counts, depending on the phase. Ranks
 * are worked out only after a score has changed, as they need the standings of each contest
 * joined.
 */
import type { Sport } from '@/core/records/matches';
import { catalogue } from './contestCatalogue';
import { type Contest, findContest, templateId } from './contests';
import type { Fixture } from './fixtures';
import { standings } from './standings';
import { ultimateTeam } from './ultimateTeam';
import type { Joining } from './users';
import type { World } from './World';

const MONEY_ZONE = '3001';
const BALANCE_CHANGED = 2;

/** Gives a function that compares the world with how it was at the last call and sends what has changed. */
export function pushChanges(world: World) {
  const stages = new Map<number, string>();
  const scores = new Map<number, string>();
  const joined = new Map<number, number>();
  // Keyed by the joining object, so an entry can go once nothing else holds that joining; the maps
  // above keep their ids.
  const ranks = new WeakMap<Joining, string>();
  const balances = new Map<number, number>();

  const stageOf = (fixture: Fixture, now: number) => {
    const phase = fixture.phase(now);
    // Opening and lineups count only before the start: "upcoming true false" turning into
    // "upcoming true true" is a change, while a live match has just its phase.
    return phase === 'upcoming' ? `${phase} ${fixture.isOpen(now)} ${fixture.hasLineups(now)}` : phase;
  };

  function pushLists(now: number) {
    const changed = new Set<Sport>();
    for (const fixture of world.allFixtures) {
      const stage = stageOf(fixture, now);
      // A fixture seen for the first time is only recorded, so the first call sends no list
      // messages. The set makes it one message per sport, however many fixtures changed.
      if (stages.has(fixture.id) && stages.get(fixture.id) !== stage) changed.add(fixture.sport);
      stages.set(fixture.id, stage);
    }
    for (const sportsType of changed) world.send({ type: 'refreshfixture', sportsType });
  }

  /** To each user, for each of their teams: the others' ranks move even when one's own stays. */
  function pushRanks(fixture: Fixture) {
    for (const joining of world.joinings) {
      // Passes over offline users before the costly standings; what was last sent to them stays
      // remembered for their return.
      if (joining.matchId !== fixture.id || !world.online.has(joining.userId)) continue;
      const { page, expert, of } = standings(world, findContest(fixture, joining.contestId) as Contest);
      const ownRow = of(joining);
      const { teamId, rank, totalScore, username, teamName } = ownRow;
      const first = page();
      const state = JSON.stringify(first.leaderboard.map((row) => [row.teamId, row.totalScore]));
      // A total of zero is skipped without being remembered, so the first points are news.
      if (!totalScore || ranks.get(joining) === `${rank} ${totalScore} ${state}`) continue;
      ranks.set(joining, `${rank} ${totalScore} ${state}`);
      const own = { teamId, rank, totalScore, username, teamName };
      // The client looks up in the list what its user's rank wins.
      const isListed = first.leaderboard.some((row) => row.teamId === teamId);
      const leaderboard = isListed ? first.leaderboard : [...first.leaderboard, ownRow];
      const { matchId, contestId, userId } = joining;
      const all = { ...first, leaderboard, expertTeamDetails: expert };
      world.send({ type: 'leaderboard', matchId, contestId, ...own, ...all }, userId);
    }
  }

  function pushScores(fixture: Fixture, now: number) {
    const { score, miniScore } = fixture.board(now);
    // The score text alone decides. A fixture without an entry counts as changed, so the first
    // call during play sends its score.
    if (scores.get(fixture.id) === score) return;
    scores.set(fixture.id, score);
    world.send({
      type: 'liveMatchUpdate',
      sportsType: fixture.sport,
      matchPlayerStats: ultimateTeam(world, fixture, now),
      ...(fixture.sport === 1 ? { inningsScores: score } : { score }),
      miniScore,
    });
    pushRanks(fixture);
  }

  /** Whoever has been paid, or whose promo cash has ended, is to see it: the client then asks for the balance. */
  function pushBalances() {
    for (const userId of world.online) {
      const cash = world.ledger.cash(userId);
      // A user seen for the first time is compared with the present cash, so gets no message.
      // Entries outlast going offline: a change made meanwhile is told on return.
      const before = balances.get(userId) ?? cash;
      balances.set(userId, cash);
      if (cash === before) continue;
      const message = { txnType: BALANCE_CHANGED };
      const item = {
        id: `balance-${userId}-${world.now()}`,
        message: { zoneDataList: [{ dataList: [{ message }] }] },
      };
      world.send(
        { type: 'zones', zoneDataList: [{ zone: MONEY_ZONE, dataList: [item] }] },
        userId,
        'notifier',
      );
    }
  }

  function pushJoinCounts(fixture: Fixture) {
    const contests = [...catalogue, ...fixture.templates].flatMap((template) => {
      const contest = world.openContest(fixture, template);
      const count = world.teamsIn(contest);
      // Here a first sight is sent, since undefined equals no count. Counts go by contest id, so
      // another contest opened for the same template is news as well.
      if (joined.get(contest.id) === count) return [];
      joined.set(contest.id, count);
      return [{ contestTemplateId: templateId(template), contestId: contest.id, joined: count }];
    });
    if (contests.length) world.send({ type: 'joinCounts', matchId: fixture.id, contests });
  }

  return () => {
    // One reading of the clock, so that lists, scores and join counts judge a fixture's phase at
    // the same moment.
    const now = world.now();
    pushLists(now);
    pushBalances();
    for (const fixture of world.allFixtures) {
      const phase = fixture.phase(now);
      // The last ball is told while the result is under review.
      if (phase === 'live' || phase === 'review') pushScores(fixture, now);
      if (phase === 'upcoming' && world.isWatched(fixture.id)) pushJoinCounts(fixture);
    }
  };
}
