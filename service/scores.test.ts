/** @jest-environment node */

import { baseOperations, carromOperations } from '@/core/api/operations/all';
import type { ChallengeChain } from '@/core/records/challenges';
import type { ContestListResponse, ContestSection } from '@/core/records/contests';
import type { LBCard, LBRankEntry, LBScoreBreakup } from '@/core/records/leaderboards';
import type { CricketMiniScore, Sport } from '@/core/records/matches';
import type { ContestLeaderboardPage, FullScorecard, LeaderboardEntry } from '@/core/records/scores';
import type { TeamDetail, UserTeam } from '@/core/records/teams';
import type { Call } from './http/operation';
import { operations } from './operations/all';
import { clientWith } from './testing/client';
import type { Tournament } from './world/carromTournaments';
import { catalogue, type Template } from './world/contestCatalogue';
import { contestOf, detailsOf, openContest } from './world/contests';
import { type Fixture, HOUR, MINUTE } from './world/fixtures';
import type { User } from './world/users';
import { type Push, World } from './world/World';

// However slow the machine is, time goes on only when a test says so.
jest.spyOn(Date, 'now').mockReturnValue(Date.now());

/**
 * Tests speak to the world as an app does: `client(world, user)` gives an `ask` that takes the
 * name of an operation and its arguments.
 */
const client = clientWith({ ...baseOperations, ...carromOperations });
const first = (world: World) => world.users.find('9000000001') as User;
/**
 * Phases are judged at the moment of the call. After the clock has moved, an earlier list may no
 * longer hold, so the tests call this again.
 */
const inPhase = (world: World, sport: Sport, phase: string) =>
  world.fixtures(sport).filter((fixture) => fixture.phase(world.now()) === phase);

describe('what is told of a match', () => {
  // In this one a captain doesn't start, and the next one takes his part.
  const world = new World(7);
  const ask = client(world, first(world));

  // Checks sums that different answers have to agree on, for every match that is running or
  // finished. Those that were called off have a test of their own.
  it('adds up: runs of the batsmen, goals of the score, points of every action', () => {
    for (const sport of [1, 2, 3] as const) {
      for (const { id, home } of [...inPhase(world, sport, 'live'), ...inPhase(world, sport, 'over')]) {
        const { userTeams } = ask<{ userTeams: UserTeam[] }>('getMyTeams', id, null);
        for (const { userTeamId, captainName } of userTeams) {
          const { players, captainIds } = ask<TeamDetail>('getTeamDetail', id, userTeamId);
          // `captainName` is a list, here of a single name. It has to be the name of the first
          // captain in the detail of the same team, so the two operations can't disagree on who
          // took the part.
          expect([players.find((player) => player.id === captainIds[0])?.dName]).toEqual(captainName);
        }
        // One operation serves all sports, and only the part for the sport in question is filled.
        // The loops below fall back to empty lists for the others.
        const card = ask<FullScorecard>('getFullScore', id);
        for (const { score, extras, batsmanScores, bowlerScores } of card.fullScoreCard?.teamScoreInfo ??
          []) {
          // The sum starts from the extras: 8 extras and 152 runs of the batsmen have to make a
          // score of 160.
          expect(batsmanScores.reduce((sum, { runs }) => sum + runs, extras)).toBe(score);
          // Bowlers are charged with the extras as well, so their sum starts from 0 and still has
          // to reach the whole score.
          expect(bowlerScores.reduce((sum, { runs }) => sum + runs, 0)).toBe(score);
        }
        // Cricket has neither board, so the empty list skips the check of players' points.
        const { teams } = card.footballFullScoreboard ?? card.kabaddiFullScoreboard ?? { teams: [] };
        for (const { starters, nonStarters } of teams) {
          for (const { scoreBreakup, totalPoints } of [...starters, ...nonStarters]) {
            // Points may come as text, and without Number the `+` would join them instead of
            // adding.
            const sum = Object.values(scoreBreakup).reduce((total, { points }) => total + Number(points), 0);
            expect(sum).toBe(totalPoints);
          }
        }
        // Goals are counted from events for football only.
        if (sport !== 3) continue;
        const [ours, theirs] = teams.map(({ allEvents = [] }) => allEvents);
        // Counts for the home side unless the events of the other are given.
        const count = (type: string, events = ours) =>
          events?.filter(({ eventType }) => eventType === type).length;
        // An own goal is listed among the events of the side that made it but counts for the
        // other: two goals of ours and one own goal of theirs make 3.
        const goals = (count('GOAL_SCORED') ?? 0) + (count('OWN_GOAL', theirs) ?? 0);
        // The comma belongs to the check: without it, a count of 1 would also be found in a score
        // of 12.
        expect(world.fixture(id)?.board(world.now()).score).toContain(`${home.short} ${goals},`);
      }
    }
  });

  it('has no points for a match that was called off', () => {
    for (const sport of [1, 2, 3] as const) {
      // This seed has to hold a match that was called off in each sport. If it had none, reading
      // `id` would throw, and the test would not pass for want of anything to check.
      const [{ id }] = inPhase(world, sport, 'abandoned') as [Fixture];
      const { userTeams } = ask<{ userTeams: UserTeam[] }>('getMyTeams', id, null);
      const { totalPoints, players } = ask<TeamDetail>('getTeamDetail', id, userTeams[0]?.userTeamId);
      // The filter drops zeros and missing values alike, so whatever is left is a point that
      // somebody should not have. The team's total is checked along with its players.
      expect([totalPoints, ...players.map(({ points }) => points)].filter(Boolean)).toEqual([]);
    }
  });

  it('names who bowls the balls of the running over', () => {
    // One live match is enough, since its board can be asked for any moment.
    const [live] = inPhase(world, 1, 'live') as [Fixture];
    for (let minute = 1; minute < 60; minute++) {
      // The time is handed to the board and the world's clock stays put, so the first 59 minutes
      // can be walked through in one go.
      const { bowlers = [], thisOvers = [] } = live.board(live.startsAt + minute * MINUTE)
        .miniScore as CricketMiniScore;
      // A wide is shown among the balls of the over but doesn't count towards its six.
      const legal = thisOvers.filter((ball) => ball !== 'wd').length;
      // Overs are written as 3.4 for three overs and four balls, so the last digit is the number
      // of balls. Rounding is needed because 1.1 times 10 is slightly more than 11. After the
      // sixth ball the digit is 0 again, hence the remainder by 6.
      expect(Math.round((bowlers[0]?.overs ?? 0) * 10) % 10).toBe(legal % 6);
    }
  });

  it('has a profile for a cricketer, and a card for no match that has not begun', () => {
    const [next] = inPhase(world, 1, 'upcoming') as [Fixture];
    // There is no expectation here: it is enough that the call doesn't throw.
    ask('getPlayerProfile', next.id, next.players[3]?.id);
    // The text of the refusal is checked too, so that an error of another kind doesn't pass for
    // it.
    expect(() => ask('getFullScore', next.id)).toThrow('once the match has started');
  });
});

describe('the leaderboard of a contest', () => {
  const world = new World(1);
  const ask = client(world, first(world));
  const [live] = inPhase(world, 1, 'live') as [Fixture];
  // `no` is the number that an entry of the catalogue carries, not its place in the list.
  const idOf = (no: number) => {
    const template = catalogue.find((entry) => entry.no === no) as Template;
    return contestOf(live, template, 0).id;
  };

  it('names another token when anybody has moved, and another page after a full one', () => {
    const page = (no: number, token?: string) =>
      ask<ContestLeaderboardPage>('getLeaderboard', live.id, idOf(no), token);
    const before = page(41);
    // Asked twice at the same moment, the token must not change, or it could not tell whether
    // anybody has moved.
    expect(page(41).pagingToken).toBe(before.pagingToken);
    const second = page(41, before.pagingToken);
    // Equal points may share a rank, so the second page may begin with the rank that the first
    // ended on, but never with a better one.
    expect(second.leaderboard[0]?.rank).toBeGreaterThanOrEqual(before.leaderboard[99]?.rank ?? 0);
    world.moveClock(3 * MINUTE);
    // Three minutes of a live match have changed the ranks, and the token has to show it.
    expect(page(41).pagingToken).not.toBe(before.pagingToken);

    const practice = page(5);
    // Exactly a full page. It still comes with a token, and the page behind that token is empty: a
    // client learns only there that it has seen everything.
    expect(practice.leaderboard).toHaveLength(100);
    expect(page(5, practice.pagingToken)).toMatchObject({ leaderboard: [] });
    const goods = page(40).leaderboard;
    // Prizes may be goods or tickets as well as money, and the rows have to name them.
    expect(goods[0]).toMatchObject({ rank: 1, whiteGoods: 'Smart Watch' });
    expect(goods.some(({ ticketName }) => ticketName)).toBe(true);
  });
});

/** What is pushed to a user from now on. */
function pushesTo(world: World, { id }: User) {
  // Filled by the listener for as long as the world lives. The function that is returned filters
  // at the time of its call, so it also finds what came after pushesTo.
  const pushes: Push[] = [];
  world.online.add(id);
  // Listeners hear the pushes of all users; the others' are dropped here.
  world.listen((push, { userId }) => userId === id && pushes.push(push));
  return (type: string) => pushes.filter((push) => push.type === type);
}

it("tells users what their own team wins, also below the leaderboard's first page", () => {
  const world = new World(1);
  const pushed = pushesTo(world, first(world));
  world.moveClock(2 * MINUTE);
  const ranks = pushed('leaderboard') as (Push & LeaderboardEntry & ContestLeaderboardPage)[];
  // Makes sure that the case is there at all: were all teams on the first page, the loop below
  // would prove nothing.
  expect(ranks.some(({ rank }) => rank > 100)).toBe(true);
  for (const { teamId, rank, leaderboard } of ranks) {
    const own = leaderboard.filter((row) => row.teamId === teamId);
    // A list of one pattern fits only a list of one row, so the user's team must be in the pushed
    // page exactly once, with the rank that the push itself names.
    expect(own).toMatchObject([{ rank, prizeAmount: expect.any(Number) }]);
  }
});

it('tells whoever waits for a carrom tournament their own place, however many come after them', () => {
  const world = new World(1);
  const user = world.users.find('9000000005') as User;
  // Looks for a tournament with two people on its waiting list, so that the user becomes the
  // third. It searches anew on each call, as the lists change with the clock.
  const waiting = () =>
    world.carrom.tournaments.find((each) => world.carrom.record(user, each).waitlistCnt === 2);
  while (!waiting()) world.moveClock(MINUTE);
  // Kept before entering, since afterwards the count is no longer 2 and waiting() would not find
  // this tournament.
  const { id } = waiting() as Tournament;
  world.carrom.enter(user, waiting() as Tournament);
  // Listening starts after the user has entered, so only later updates are collected.
  const pushed = pushesTo(world, user);
  // Sixty steps of a minute instead of one of an hour give the updates in between a chance to be
  // sent.
  for (let minute = 0; minute < 60; minute++) world.moveClock(MINUTE);
  const told = pushed('trn_join_count_update').flatMap(({ tournaments }) =>
    (tournaments as { id: number; waitlisted: number }[]).filter((count) => count.id === id),
  );
  // With a single update, the next check could not show that the place stays the same.
  expect(told.length).toBeGreaterThan(1);
  // The set shrinks equal numbers to one: each update has to say 3, however long the list has
  // grown.
  expect(new Set(told.map(({ waitlisted }) => waitlisted))).toEqual(new Set([3]));
});

it('sets targets that are neither easy nor out of reach, in every sport', () => {
  const world = new World(1);
  // An entry of the catalogue whose contests have targets to reach.
  const template = catalogue.find(({ no }) => no === 11) as Template;
  for (const sport of [1, 2, 3] as const) {
    const over = inPhase(world, sport, 'over');
    // One entry for each score in the crowd, over all finished matches of the sport: 1 if it
    // reached the target, else 0.
    const hits = over.flatMap((fixture) => {
      const { mileStoneDetails } = detailsOf(contestOf(fixture, template, 0), world.now());
      // If no target were selected, 0 would take its place and the share would come out too high,
      // so the test fails instead of passing unseen.
      const target = mileStoneDetails?.find(({ selected }) => selected)?.score ?? 0;
      return world
        .crowd(fixture)
        .scores(world.now())
        .map((score) => Number(score >= target));
    });
    // The mean of ones and zeros is the share that got there: 3 of 10 make 0.3. Without any scores
    // it is NaN, which fails both comparisons.
    const share = hits.reduce((sum, hit) => sum + hit, 0) / hits.length;
    // The sport is part of the compared object only so that a failure names it.
    expect({ sport, isFair: share > 0.03 && share < 0.5 }).toEqual({ sport, isFair: true });
  }
});

it('groups, filters and sorts the contests of a match', () => {
  // The clock is set before a match is chosen. Should it stand within the pause, say at minute 175
  // of 180, a fifth of an hour brings it to 187, seven minutes into the next round.
  const world = new World(1);
  // The offer pauses for ten minutes in three hours.
  if (world.now() % (3 * HOUR) > 170 * MINUTE) world.moveClock(HOUR / 5);
  const ask = client(world, first(world));
  const match = inPhase(world, 1, 'upcoming').find(({ traits }) => traits.isMarquee) as Fixture;
  type Sectioned = ContestListResponse & { sections: ContestSection[] };
  const list = ask<Sectioned>('getContestsSection', match.id);
  const ids = list.contests.map(({ contestId }) => contestId);
  // The store's flavour has no doubled winnings.
  expect(list.sections.map(({ type }) => type)).not.toContain(6);
  // Goes around the client, straight to the operation, because the client asks as the store's
  // flavour and could not get the section with doubled winnings.
  const body = { matchId: match.id, isNonCashAppVersion: false };
  const call = { world, user: first(world), body } as Call<never, never>;
  const whole = operations['/api/lobbyApi/v1/getContestsWithSections']?.answer(call) as Sectioned;
  expect(whole.sections[0]?.type).toBe(6);
  // Sections hold only ids. Each of them has to be among the contests of the same answer, or the
  // app would have nothing to draw for it.
  for (const { cIds, allcIds } of list.sections)
    expect(ids).toEqual(expect.arrayContaining([...cIds, ...allcIds]));
  expect(list).toMatchObject({ isLBOnAllContests: true, lbDetails: { lbId: expect.any(Number) } });

  const { contests } = ask<ContestListResponse>('getContestsV2', match.id, { 1: [2, 3] }, 1, 1);
  // What one really pays: the reduced fee if there is one, else the usual. Filter and order are
  // both checked against this amount.
  const fees = contests.map(({ entryFee, discountedEntryFee = entryFee }) => discountedEntryFee);
  expect(fees).toContain(59);
  // `toSorted` makes a copy. Sorting in place would change `fees` itself, and the list would be
  // compared with itself.
  expect(fees).toEqual(fees.toSorted((a, b) => a - b));
  // As the list is in order by now, its first and last entries are enough to check the limits: no
  // free contests, and none for 200 or more.
  expect(fees[0]).toBeGreaterThan(0);
  expect(fees.at(-1)).toBeLessThan(200);
});

it('ranks thousands over several matches by points that it can account for', () => {
  const world = new World(1);
  const user = first(world);
  const ask = client(world, user);
  const cards = ask<LBCard[]>('getLBCards', 1).map(({ leaderboardDataDO }) => leaderboardDataDO);
  // The seed has to offer a leaderboard in each of the six states, and no state besides them.
  expect(new Set(cards.map(({ status }) => status))).toEqual(new Set([1, 11, 21, 31, 41, 51]));
  const names = ([1, 2, 3] as const).flatMap((sport) => world.leaderboards(sport).map(({ name }) => name));
  // No name may occur twice, across the sports as well.
  expect(new Set(names).size).toBe(names.length);
  const lbId = cards.find(({ status }) => status === 21)?.lbId;
  const users: LBRankEntry[] = [];
  // Reads all pages of 100, each with the token that came with the one before.
  for (let token: string | undefined = ''; token !== undefined; ) {
    const page: { leaderboard: LBRankEntry[]; pagingToken?: string } = ask(
      'getLeaderboardDetails',
      100,
      token,
      lbId,
    );
    users.push(...page.leaderboard);
    // A blank token ends the loop just as a missing one does. With `??` a blank one would be kept
    // and the loop would go on.
    token = page.pagingToken || undefined;
  }
  expect(users.length).toBeGreaterThan(4000);
  // Nobody may stand on two pages, which a shift between pages would cause.
  expect(new Set(users.map(({ userId }) => userId)).size).toBe(users.length);
  // The user's own entry and both ends of the table stand for the rest, so that thousands of
  // breakups needn't be asked for.
  for (const userId of [user.id, users[0]?.userId, users.at(-1)?.userId]) {
    const { matchScores, totalPoints } = ask<LBScoreBreakup>('getLBScoreBreakupData', lbId, userId);
    // The points of the single matches have to add up to the total, and the table has to show the
    // same total.
    expect(matchScores.reduce((sum, { lbPoints }) => sum + lbPoints, 0)).toBe(totalPoints);
    expect(users.find((entry) => entry.userId === userId)?.points).toBe(totalPoints);
  }
  ask('getLBMatches', lbId);

  // What the cards say was won, over all sports. The blank list drops cards without a prize.
  const won = () =>
    ([1, 2, 3] as const)
      .flatMap((sport) => ask<LBCard[]>('getLBCards', sport))
      .flatMap(({ userData }) => userData?.prize || []);
  // What really reached the user's account, recognised by the beginning of the note.
  const paid = () =>
    world.ledger
      .of(user.id)
      .filter(({ note }) => note.startsWith('Leaderboard'))
      .map(({ amounts }) => amounts.winnings);
  const before = paid();
  expect(before.length).toBeGreaterThan(0);
  // Cards and ledger list the prizes in different orders, so both are sorted. That the default
  // order compares them as text does no harm, as it is the same for both.
  expect(before.toSorted()).toEqual(won().toSorted());
  world.moveClock(26 * HOUR);
  // The ledger grows at its end, so whatever lies past the earlier count is new.
  const since = paid().slice(before.length);
  expect(since.length).toBeGreaterThan(0);
  // The cards of the oldest are gone by now.
  expect([...before, ...since]).toEqual(expect.arrayContaining(won()));
  // The reverse for the new ones: each prize that was just paid must still be seen on a card.
  expect(won()).toEqual(expect.arrayContaining(since));
  // These only have to answer without throwing, for one series of each sport.
  for (const seriesId of [11, 21, 31]) {
    ask('getSeriesLeaderboard', 100, '', seriesId);
    ask('getSeriesLeaderboardFAQ', seriesId);
    ask('getSeriesMatchwiseData', user.id, seriesId);
  }
});

it('pays the prizes of a leaderboard once, however the clock is moved', () => {
  // Starts a new world from the same seed each time, so that the results differ only by how the
  // clock was moved. It returns the payments to all users, without those that were there from the
  // start.
  const paidAfter = (...hours: number[]) => {
    const world = new World(1);
    const paid = () => world.ledger.postings.filter(({ note }) => note.startsWith('Leaderboard'));
    const before = paid().length;
    for (const by of hours) world.moveClock(by * HOUR);
    return paid().slice(before);
  };
  const usual = paidAfter(26);
  expect(usual.length).toBeGreaterThan(0);
  // Ahead 26 hours, back 20 and ahead 20 ends at the same moment as a single move of 26. The
  // stretch that is passed twice must not pay twice.
  expect(paidAfter(26, -20, 20)).toHaveLength(usual.length);
  // One long jump over several days has to pay as well. How much is left open, since more
  // leaderboards end in that time.
  expect(paidAfter(80).length).toBeGreaterThan(0);
});

it('tells of a broken streak after a day without contests, and not before', () => {
  const world = new World(1);
  // Asks afresh on each call and takes the first milestone that has a streak, in whichever chain
  // it is.
  const streak = () => {
    const chains = client(world, first(world))<ChallengeChain[]>('getActiveChallenges');
    return chains.flatMap(({ milestones = [] }) => milestones).find((each) => each.streak)?.streak;
  };
  // The seeded user has two of five days, and a streak that is still whole must be told as such.
  expect(streak()).toEqual({ totalDays: 5, completedDays: 2, status: 0 });
  world.moveClock(24 * HOUR);
  // A day on, without any contest joined, the count is back at 0 and the status has changed.
  expect(streak()).toEqual({ totalDays: 5, completedDays: 0, status: 1 });
});

it('gives a newcomer a first challenge, and its reward once', () => {
  const world = new World(1);
  const user = world.users.find('9000000002') as User;
  const ask = client(world, user);
  const zones: string[] = [];
  // Several sockets carry pushes. Only what the notifier sends to this user is collected, by the
  // name of its first zone.
  world.listen(({ zoneDataList }: Push, { userId, socket }) => {
    if (socket === 'notifier' && userId === user.id)
      zones.push((zoneDataList as { zone: string }[])[0]?.zone ?? '');
  });
  // Before the first contest there is no challenge at all; joining is what brings it.
  expect(ask('getActiveChallenges')).toEqual([]);
  const [next] = inPhase(world, 1, 'upcoming') as [Fixture];
  const team = world.saveTeam(user, next, world.crowd(next).lineup(1));
  for (const no of [1, 7, 13]) {
    const template = catalogue.find((entry) => entry.no === no) as Template;
    world.join(
      user,
      openContest(next, template, world.now(), () => 0),
      team,
    );
    // A second between the joins, so that each has its own time.
    world.moveClock(1000);
  }
  // Gives the world one more turn after everything is settled. The exact lists below then show
  // that neither message nor reward is repeated.
  world.tick();
  expect(zones).toEqual(['3101', '3102']);
  const rewards = world.ledger.of(user.id).filter(({ note }) => note.startsWith('Challenge won'));
  // Three contests were joined, yet there is a single reward of 10 coins.
  expect(rewards.map(({ amounts }) => amounts)).toEqual([{ coins: 10 }]);
  const [chain] = ask<ChallengeChain[]>('getActiveChallenges');
  expect(chain?.milestones?.map(({ status }) => status)).toEqual([4, 2]);
});

it('counts what was paid for contests, and only that', () => {
  const world = new World(1);
  const user = world.users.find('9000000005') as User;
  const [next, wet, rainy] = inPhase(world, 1, 'upcoming') as [Fixture, Fixture, Fixture];
  // Both are marked beforehand but stay open to join. They are called off only when the clock
  // reaches their start.
  for (const { traits } of [wet, rainy]) traits.isAbandoned = true;
  // `fee` is the price, `cash` and `coins` what is paid towards it. By default all of it is cash;
  // the two may also come to less than the fee, as with a discount or a ticket.
  const join = (fixture: Fixture, fee: number, cash = fee, coins = 0) => {
    const team = world.saveTeam(user, fixture, world.crowd(fixture).lineup(1));
    const contest = world.openContest(fixture, catalogue[0] as Template);
    expect(world.join(user, contest, team, world.now(), { fee, cash, coins })).toBe(true);
    // Time passes between the joinings so that no two share a moment.
    world.moveClock(1000);
  };
  // Status and progress of the second goal in the chain with id 1, the one that counts money.
  const spending = () => {
    const chains = client(world, user)<ChallengeChain[]>('getActiveChallenges');
    const { status, progress } = chains.find(({ id }) => id === 1)?.milestones?.[1] ?? {};
    return [status, progress?.completed];
  };
  // With the one from before, these are the three that open the next goal.
  for (const fee of [1, 1]) join(next, fee);
  join(next, 99, 59);
  join(next, 49, 37.3, 11.7);
  // With a ticket.
  join(next, 99, 0);
  // 59 and 37.3 in cash make 96.3. The 11.7 in coins, the discount and the ticket add nothing, nor
  // do the small fees that opened the goal.
  expect(spending()).toEqual([2, 96.3]);
  join(wet, 300);
  // A match that will be called off counts for now, as nobody can know it yet: 96.3 and 300.
  expect(spending()).toEqual([2, 396.3]);
  world.moveClock(wet.startsAt - world.now());
  // Once it is called off, the 300 no longer count.
  expect(spending()).toEqual([2, 96.3]);
  // 403.7 is just what is missing from 96.3 to 500.
  join(rainy, 403.7);
  world.moveClock(rainy.startsAt - world.now());
  // Makes sure that the match has been settled, as otherwise the next line might hold only because
  // it came too early.
  expect(world.joinings.at(-1)?.result).toBeDefined();
  // A goal that has been reached stays reached, even though the payment that completed it was for
  // a match called off.
  expect(spending()).toEqual([4, 500]);
});

it('gives more time for a challenge to whoever was near its goal in time, and to nobody else', () => {
  const world = new World(1);
  const [near, far] = ['9000000005', '9000000004'].map((mobile) => world.users.find(mobile)) as [User, User];
  // Open means that the chain with id 1 is still among the active ones.
  const isOpen = (user: User) =>
    client(world, user)<ChallengeChain[]>('getActiveChallenges').some(({ id }) => id === 1);
  const join = (user: User) => {
    // The next match is looked up on each call, because the clock has moved on in between.
    const [next] = inPhase(world, 1, 'upcoming') as [Fixture];
    const team = world.saveTeam(user, next, world.crowd(next).lineup(1));
    world.join(user, world.openContest(next, catalogue.find(({ no }) => no === 4) as Template), team);
    world.tick();
  };
  expect([near, far].map(isOpen)).toEqual([true, true]);
  // Late enough for the usual time of the challenge to be over, so from here on only added time
  // can help.
  world.moveClock(23 * HOUR);
  for (const user of [far, far, far, near]) join(user);
  // Three contests within minutes would meet the goal, but they came too late for `far`. `near`
  // has joined only one and may still go on.
  expect([near, far].map(isOpen)).toEqual([true, false]);
  join(near);
  const won = world.ledger.postings.filter(({ note }) => note === 'Challenge won: Join 3 contests');
  // Joining after the end must not be rewarded later either.
  expect(won.filter(({ userId }) => userId === far.id)).toEqual([]);
  expect(won.filter(({ userId }) => userId === near.id)).toHaveLength(1);
});

it('seats carrom players for their fee, and gives it back when nothing comes of it', () => {
  const world = new World(1);
  const user = world.users.find('9000000005') as User;
  const ask = client(world, user);
  type Tournaments = {
    tournaments: { id: number; state: number; entryFee: number; isWaitlistFull: boolean }[];
  };
  const { tournaments } = ask<Tournaments>('getTrnList');
  // The seed shows the app a tournament in each of twelve states.
  expect(new Set(tournaments.map(({ state }) => state)).size).toBe(12);
  // Must cost something, or the checks of the balance would hold whether or not money moved.
  const open = tournaments.find(
    ({ state, entryFee, isWaitlistFull }) => state === 30 && entryFee && !isWaitlistFull,
  );
  const cash = world.ledger.cash(user.id);
  ask('joinTournament', open?.id);
  expect(world.ledger.cash(user.id)).toBe(cash - (open?.entryFee ?? 0));
  // A second seat in the same tournament is refused.
  expect(() => ask('joinTournament', open?.id)).toThrow();
  ask('withDrawFromTournament', open?.id);
  // Withdrawing gives back the whole fee, so the balance is what it was at the start.
  expect(world.ledger.cash(user.id)).toBe(cash);

  ask('joinContest', 813);
  expect(world.ledger.cash(user.id)).toBe(cash - 50);
  world.carrom.getUp(user.id, true);
  world.carrom.getUp(user.id, true);
  // The fee of 50 is gone and 90 has come in, which leaves 40 more than at the start, although
  // getUp was called twice.
  expect(world.ledger.cash(user.id)).toBe(cash + 40);
  world.carrom.leaveBoard(user.id);
  // Leaving the board doesn't end the match, so the list of contests is still refused, and the
  // reason is checked with it.
  expect(() => ask('getContests')).toThrow('still on');

  const player = first(world);
  // Counts the refunds for carrom in the first user's account, found by how their notes begin.
  const settled = () =>
    world.ledger.of(player.id).filter(({ note }) => note.startsWith('Refund: carrom')).length;
  world.moveClock(6 * HOUR);
  const refunds = settled();
  expect(refunds).toBeGreaterThan(1);
  // A further turn at the same moment must find nothing left to give back, or each turn would
  // refund once more.
  world.tick();
  expect(settled()).toBe(refunds);
});
