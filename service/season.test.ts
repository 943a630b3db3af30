/** @jest-environment node */

import type { OperationTypes } from '@/core/api/operations/all';
import type { ContestListResponse, ContestRecord, JoinedTeamEntry } from '@/core/records/contests';
import type { MatchMap } from '@/core/records/matches';
import type { WalletInfo } from '@/core/records/money';
import type { PrivateContestRecord } from '@/core/records/offers';
import { client } from './testing/client';
import { makeClubs } from './world/clubs';
import { catalogue, type Template } from './world/contestCatalogue';
import { fansLineup } from './world/crowd';
import { dice } from './world/dice';
import { DAY, type Fixture, HOUR, MINUTE, REVIEW } from './world/fixtures';
import type { Pocket, Posting } from './world/ledger';
import { prizeOf, sumOf } from './world/prizes';
import { referralCodeOf, whoInvites } from './world/referrals';
import { Schedule } from './world/schedule';
import { ultimateTeam } from './world/ultimateTeam';
import type { User } from './world/users';
import { World } from './world/World';

// Every kind of contest is on offer only to clients that may show cash.
jest.mock('@/core/constants/flavour', () => ({
  ...jest.requireActual('@/core/constants/flavour'),
  isPlaystoreBuild: false,
}));

// However slow the machine is, time goes on only when a test says so.
jest.spyOn(Date, 'now').mockReturnValue(Date.now());

const whole = (amount: number) => Math.round(amount * 100) / 100;
const winningsOf = ({
  prizeAmount = 0,
  additionalPerkWinning = 0,
  additionalDYWWinning = 0,
}: JoinedTeamEntry) => prizeAmount + additionalPerkWinning + additionalDYWWinning;

type CoinsHistory = OperationTypes['/api/salvix/v1/getCoinsHistory']['reply'];
type Ask = ReturnType<typeof client> extends infer Asked ? Asked : never;

const coinsInHistory = (ask: Ask) =>
  ask<CoinsHistory>('bonusCashHistory').monthlySummary.reduce(
    (sum, { totalEarned, totalSpent, totalExpired }) => sum + totalEarned - totalSpent - totalExpired,
    0,
  );

/** Joins each contest that the list offers, in the way in which its card does it. */
function joinAll(ask: Ask, matchId: number, teamId: number): ContestRecord[] {
  const { contests } = ask<ContestListResponse>('getContests', matchId);
  return contests.map((contest) => {
    const { contestId, entryType, entryFee, mileStoneDetails, userPromoCodeId, perks } = contest;
    const { contests: after } = ask<ContestListResponse>('joinContestConfirm', {
      matchId,
      contestId,
      teamId,
      entryFeeType: entryType === '0' ? 0 : entryType === '2' ? 2 : 1,
      isFromDetails: 0,
      isForce: 0,
      entryFee,
      userPromoCodeId,
      multiplier: mileStoneDetails?.[1]?.multiplier,
      perkIds: perks?.length ? [perks[0]?.id] : undefined,
    });
    expect(after.find((each) => each.contestId === contestId)?.userJoinedTeams).toHaveLength(1);
    return contest;
  });
}

test('a season adds up: the ledger, the cards, the prize tables and the transactions say the same sums', () => {
  const world = new World(1);
  const user = world.users.find('9000000002') as User;
  const friend = world.users.find('9000000001') as User;
  user.isVip = true;
  const ask = client(world, user);
  world.ledger.post(user.id, world.now(), 'Added cash', { deposit: 200_000, coins: 500 });
  world.ledger.post(user.id, world.now(), 'Gift', { bonus: 300 });
  for (const total of [1000, 20_000]) world.bonuses.grant(user.id, world.now(), total);
  const released: number[] = [];
  world.listen(({ bonusReleased }, { userId }) => {
    if (bonusReleased && userId === user.id) released.push(bonusReleased as number);
  });
  world.passes.issue(user.id, world.now(), {
    name: 'Season Pass',
    ticketName: 'Season Ticket',
    contestName: 'Season contests',
    tickets: 10,
  });

  const inSport = (sport: Fixture['sport'], isFine: boolean) =>
    world
      .fixtures(sport)
      .find(
        ({ startsAt, traits }) => startsAt > world.now() + 10 * MINUTE && !!traits.isMarquee === isFine,
      ) as Fixture;
  const matches = [inSport(1, true), inSport(1, false), inSport(2, false), inSport(3, true)];
  const joined = matches.map((fixture) => {
    const team = world.saveTeam(user, fixture, fansLineup(fixture, dice('season', fixture.id)));
    return { fixture, teamId: team.id, contests: joinAll(ask, fixture.id, team.id) };
  });
  const kinds = new Set(joined.flatMap(({ contests }) => contests.map((each) => each.contestTemplateId)));
  expect(kinds.size).toBeGreaterThan(20);

  // One of the user's own, which a friend finds by its code, and nobody by another.
  const [{ fixture, teamId }] = joined as [(typeof joined)[0]];
  const hosted = ask<PrivateContestRecord>('createPrivateContestConfirm', fixture.id, 50, 425, 10, 0, teamId);
  const code = hosted.inviteCode as string;
  const friendAsks = client(world, friend);
  const theirs = world.saveTeam(friend, fixture, fansLineup(fixture, dice('friend', 1)));
  for (const [place, letter] of [...code].entries()) {
    const wrong = code.slice(0, place) + (letter === 'A' ? 'B' : 'A') + code.slice(place + 1);
    expect(() => friendAsks('getInviteCodeDetails', wrong, fixture.id)).toThrow('no contest with this code');
  }
  friendAsks('joinPrivateContestConfirm', fixture.id, code.toLowerCase(), theirs.id);

  const paidFor = (each: Fixture) =>
    world
      .joiningsOf(user, each.id)
      .reduce((sum, { payment: { amounts } }) => sum - (amounts.deposit ?? 0) - (amounts.winnings ?? 0), 0);
  const boosted = (each: Fixture) =>
    ask<ContestListResponse>('getJoinedContests', each.id)
      .contests.flatMap(({ userJoinedTeams }) => userJoinedTeams)
      .some(({ additionalPerkWinning }) => additionalPerkWinning);
  while (matches.some((each) => !['over', 'abandoned'].includes(each.phase(world.now())))) {
    // To the first moment in which a match is over, since it is settled there and then.
    const ends = matches.map(({ endsAt }) => endsAt + REVIEW - world.now()).filter((wait) => wait > 0);
    world.moveClock(Math.min(HOUR, ...ends));
    for (const each of matches) {
      const phase = each.phase(world.now());
      if (phase === 'upcoming') continue;
      if (phase !== 'over') expect(boosted(each)).toBe(false);
      const best = ultimateTeam(world, each, world.now()).totalPoints;
      expect(Math.max(...world.crowd(each).scores(world.now()))).toBeLessThanOrEqual(best);
    }
  }

  expect(matches.some(boosted)).toBe(true);
  expect(released.toSorted()).toEqual(matches.map((each) => whole(paidFor(each) / 10)).toSorted());

  for (const { fixture: match } of joined) {
    const { contests } = ask<ContestListResponse>('getJoinedContests', match.id);
    const won = `Won: ${match.home.short} vs ${match.away.short}`;
    const since = world.ledger.of(user.id).filter(({ note, at }) => note === won && at === match.endsAt);
    const paid = since.reduce((sum, { amounts }) => sum + (amounts.winnings ?? 0), 0);
    const shown = contests.flatMap(({ userJoinedTeams }) => userJoinedTeams).map(winningsOf);
    expect({ won, paid: whole(paid) }).toEqual({
      won,
      paid: whole(shown.reduce((sum, each) => sum + each, 0)),
    });

    for (const { prizeStructure, prizeDetails, mileStoneDetails, totalPrizeAmount, ...contest } of contests) {
      if (prizeDetails?.multiplier || mileStoneDetails || contest.prizeType === 1) continue;
      const isGoods = prizeStructure.some(({ whiteGoods }) => whiteGoods);
      if (!isGoods) expect(sumOf(prizeStructure)).toBe(totalPrizeAmount);
      for (const team of contest.userJoinedTeams) {
        const most = prizeOf(prizeStructure, team.rank as number, 1);
        expect(team.prizeAmount).toBeLessThanOrEqual(most);
      }
    }
  }

  world.ledger.post(user.id, world.now(), 'Gift', { bonus: 70 });
  const { deposit, winnings, bonus, coins } = world.ledger.balance(user.id);
  const all = world.ledger.of(user.id);
  const total = (pocket: Pocket) => whole(all.reduce((sum, { amounts }) => sum + (amounts[pocket] ?? 0), 0));
  expect([deposit, winnings, bonus, coins]).toEqual(
    (['deposit', 'winnings', 'bonus', 'coins'] as const).map(total),
  );
  expect(Math.min(deposit, winnings, coins)).toBeGreaterThanOrEqual(0);
  expect(bonus).toBe(70);

  const cash = whole(deposit + winnings + bonus);
  expect(ask('getAccountBalance')).toMatchObject({ cashBalance: cash, withdrawable: winnings });
  const { promoCashBalance, coinInfo } = ask<WalletInfo>('getUserWalletInfo');
  expect([promoCashBalance.wallet.cashbalance, coinInfo.updatedCoins]).toEqual([cash, coins]);
  expect(promoCashBalance.promoCashExpiry.map(({ amount }) => amount)).toEqual([bonus]);
  expect(coinsInHistory(ask)).toBe(coins);
});

test('what is promised for an invitation is paid once, coins follow what is spent, and end when it says so', () => {
  const world = new World(1);
  const host = world.users.find('9000000001') as User;
  const code = referralCodeOf(host);
  expect(code).toMatch(/^[A-Z0-9]{8}$/);
  const friend = world.users.add({ mobile: '9812345678', invitedBy: whoInvites(world, code)?.id });
  const ask = client(world, friend);
  world.ledger.post(friend.id, world.now(), 'Added cash', { deposit: 500 });
  const cash = () => [host, friend].map(({ id }) => world.ledger.cash(id));
  const coins = () => world.ledger.balance(friend.id).coins;

  const fixture = world.fixtures(2).find((each) => each.isOpen(world.now())) as Fixture;
  const team = world.saveTeam(friend, fixture, fansLineup(fixture, dice('friend')));
  const [before = 0] = cash();
  const join = (no: number) => {
    const template = catalogue.find((each) => each.no === no) as Template;
    world.join(friend, world.openContest(fixture, template), team);
    world.tick();
  };
  join(5);
  expect(cash()).toEqual([before, 500]);
  join(3);
  join(3);
  expect(cash()).toEqual([before + 100, 500]);
  expect(coins()).toBe(2);

  const payment = world.ledger.of(friend.id).at(-1) as Posting;
  expect(payment.amounts).toEqual({ coins: 1 });
  const [fee] = world.ledger
    .of(friend.id)
    .filter(({ note }) => note.startsWith('Joined'))
    .slice(-1);
  world.ledger.refund(fee as Posting, world.now(), 'Refund');
  world.tick();
  expect(coins()).toBe(1);

  world.moveClock(25 * DAY);
  const { coinsExpiringSoon } = ask<WalletInfo>('getUserWalletInfo').coinInfo;
  const left = coins();
  expect(coinsExpiringSoon?.coins).toBe(left);
  world.moveClock((coinsExpiringSoon?.expiryTime ?? 0) - world.now());
  expect(coins()).toBeLessThan(left);
  expect(coinsInHistory(ask)).toBe(coins());
});

test('a day later the matches that one has played are still among the results', () => {
  const world = new World(1);
  const user = world.users.find('9000000001') as User;
  const played = world.fixtures(1).filter(({ id }) => world.joiningsOf(user, id).length);
  world.moveClock(DAY);
  const { matches } = client(world, user)<{ matches: MatchMap }>('getMatches', 1);
  const shown = matches[3].map(({ matchId }) => matchId);
  expect(shown).toEqual(expect.arrayContaining(played.map(({ id }) => id)));
  expect(shown.length).toBeLessThanOrEqual(12 + played.length);
});

test('the same two clubs meet once in an evening', () => {
  const { allFixtures } = new World(1);
  const repeated = allFixtures.filter(({ home, away, startsAt }) =>
    allFixtures.some((other) => {
      const wait = startsAt - other.startsAt;
      return other.home === home && other.away === away && wait > 0 && wait < 6 * HOUR;
    }),
  );
  expect(repeated.map(({ id }) => id)).toEqual([]);
});

test('no club plays two matches at a time, however long the world goes on', () => {
  const begin = Date.now();
  const clubs = makeClubs(3, false);
  for (const sport of [1, 2, 3] as const) {
    const schedule = new Schedule(
      3,
      sport,
      clubs.filter((club) => club.sport === sport),
      begin,
      true,
    );
    for (let day = 0; day < 2; day++) schedule.extend(begin + day * DAY);
    const clashes = schedule.fixtures.filter((one) =>
      schedule.fixtures.some(
        (other) =>
          other.id > one.id &&
          [other.home, other.away].some((club) => club === one.home || club === one.away) &&
          one.startsAt < other.endsAt &&
          other.startsAt < one.endsAt,
      ),
    );
    expect(clashes.map(({ id }) => id)).toEqual([]);
  }
});
