/** @jest-environment node */

import type { ContestListResponse, ContestRecord } from '@/core/records/contests';
import type { BundleOffer, PrivateContestRecord } from '@/core/records/offers';
import type { MatchSquad, UserTeam } from '@/core/records/teams';
import { Refusal } from './http/operation';
import { client } from './testing/client';
import { catalogue, type Template } from './world/contestCatalogue';
import { bandsOf, type Contest, contestOf, inviteCodeOf } from './world/contests';
import { CROWD_TEAMS, fansLineup } from './world/crowd';
import { dice } from './world/dice';
import { HOUR } from './world/fixtures';
import { hostContest, poolOf, usualBands } from './world/hosting';
import { prizeOf, sumOf } from './world/prizes';
import type { User } from './world/users';
import { World } from './world/World';

// However slow the machine is, time goes on only when a test says so.
jest.spyOn(Date, 'now').mockReturnValue(Date.now());

/** The second user: money, and no team yet. */
function setUp(mobile = '9000000002', matchId = 10_013) {
  // Each call builds its own world from the same seed, so no test sees the joinings or the spent
  // money of another.
  const world = new World(1);
  const user = world.users.find(mobile) as User;
  const fixture = world.fixture(matchId);
  if (!fixture) throw new Error('There is no such match');
  const ask = client(world, user);
  // The turn goes into the dice, so different turns stand for different teams, and the same turn
  // can be asked for again.
  const lineup = (turn: number) => fansLineup(fixture, dice('test', turn));
  const team = (turn: number) => world.saveTeam(user, fixture, lineup(turn)).id;
  const list = () => ask<ContestListResponse>('getContests', matchId).contests;
  // The list is fetched anew on each call. After a contest has filled up, the same number can
  // therefore give its twin, while a record kept from before still names the full one.
  const contest = (no: number) =>
    list().find(({ contestTemplateId }) => contestTemplateId === 500 + no) as ContestRecord;
  // The members of `more` come last and so replace the usual ones, such as the fee or isForce.
  const join = (of: ContestRecord, teamId: number, more: object = {}) =>
    ask<ContestListResponse>('joinContestConfirm', {
      matchId,
      contestId: of.contestId,
      teamId,
      entryFeeType: 1,
      isFromDetails: 0,
      isForce: 0,
      entryFee: of.entryFee,
      ...more,
    });
  const validate = (of: ContestRecord, more: object = {}) =>
    ask('joinContestValidation', { matchId, contestId: of.contestId, isFromDetails: 0, isForce: 0, ...more });
  // Cash and coins are read together, so that one comparison shows a change in either.
  const purse = () => ({ cash: world.ledger.cash(user.id), coins: world.ledger.balance(user.id).coins });
  return { world, user, matchId, fixture, ask, lineup, team, contest, join, validate, purse };
}

/**
 * Turns a refusal into its code and gives 0 if nothing was thrown, so an action that wrongly
 * succeeds fails the comparison. Other errors are thrown on, since they are no answer to the user.
 */
const codeOf = (action: () => unknown) => {
  try {
    action();
    return 0;
  } catch (error) {
    if (error instanceof Refusal) return error.code;
    throw error;
  }
};

describe('a join', () => {
  // After the name come the contest's number, the extra members of the request, and the cash and
  // the coins that must be gone. With 12 coins, contest 1 takes 37 in cash, since 37 + 12 = 49; a
  // booster leaves the 49 whole and takes 10 coins.
  it.each([
    ['the fee', 4, {}, 25, 0],
    ['a part in coins', 1, { useBonus: 12 }, 37, 12],
    ['a booster', 1, { perkIds: [1] }, 49, 10],
    ['the offer', 6, { userPromoCodeId: 71 }, 59, 0],
    ['the chosen fee', 10, { entryFee: 77 }, 77, 0],
    ['for a target', 11, { multiplier: 4 }, 50, 0],
    ['the offer against an expert', 52, { userPromoCodeId: 74 }, 35, 0],
    ['a part in coins against an expert', 53, { useBonus: 6 }, 24, 6],
    ['nothing for practice', 5, { entryFeeType: 0 }, 0, 0],
  ])('costs what it says, and once when it is sent twice: %s', (_what, no, more, cash, coins) => {
    // Contests numbered above 50 are looked for in match 10_012. Passing undefined keeps the
    // default of setUp.
    const { world, team, contest, join, purse } = setUp(undefined, no > 50 ? 10_012 : undefined);
    // The offer pauses for ten minutes in three hours.
    if (!contest(6).userPromoCodeId) world.moveClock(HOUR / 5);
    const teamId = team(1);
    const before = purse();
    const wanted = contest(no);
    // The requests run one after the other, so the second meets what the first has done. Both use
    // the record from before the first.
    const [first, second] = [join(wanted, teamId, more), join(wanted, teamId, more)];
    // The purse is read after both requests: for the plain fee of 25, a second charge would show
    // as 50.
    expect(purse()).toEqual({ cash: before.cash - cash, coins: before.coins - coins });
    for (const { contests, joinedContests } of [first, second]) {
      // The reply lists other contests too. Comparing the joined ones with exactly one number also
      // shows that the repeat didn't end up in a twin.
      const joined = contests.filter(({ userJoinedTeams }) => userJoinedTeams.length);
      expect(joined.map(({ contestId }) => contestId)).toEqual([wanted.contestId]);
      expect(joinedContests).toBe(1);
    }
    // Looks at the world itself, in case the replies hide a second joining.
    expect(world.joinings.filter((joining) => joining.teamId === teamId)).toHaveLength(1);
  });

  it('takes the last place, then offers a twin, and forces its way into one twin only', () => {
    const { world, user, team, contest, join, validate } = setUp();
    // Kept for the whole test, because the later requests must name the contest that has filled up
    // and not its twin.
    const nearlyFull = contest(13);
    const [one, two] = [team(1), team(2)];
    const { contests } = join(nearlyFull, one);
    expect(contests.find(({ contestId }) => contestId === nearlyFull.contestId)).toMatchObject({
      joinedTeamCount: 50,
      userJoinedTeams: [{ userTeamId: one }],
    });
    // Both the check and the join answer 150 for a full contest with a twin, as isForce is 0 in
    // each.
    expect(codeOf(() => validate(nearlyFull))).toBe(150);
    expect(codeOf(() => join(nearlyFull, two))).toBe(150);
    // The second team goes into the twin, but its joining still remembers the contest that was
    // asked for. The repeat finds it by that number and opens no further place.
    join(nearlyFull, two, { isForce: 1 });
    join(nearlyFull, two, { isForce: 1 });
    // One place for each team, in the order of joining. Here contest(13) is read anew and gives
    // the twin.
    const places = world.joiningsOf(user, nearlyFull.matchId).map(({ contestId }) => contestId);
    expect(places).toEqual([nearlyFull.contestId, contest(13).contestId]);
  });

  it('takes a won discount off once, however often it is named', () => {
    const { team, contest, join, purse } = setUp('9000000001', 10_015);
    const wanted = contest(16);
    // If nothing had been won, `won` would be undefined and the price below would give that away.
    const [won] = wanted.winDiscInfo?.winDiscIds ?? [];
    const { cash } = purse();
    // The same discount is named ten times; it may lower the fee once only.
    join(wanted, team(1), { winDiscIds: Array(10).fill(won) });
    expect(purse().cash).toBeCloseTo(cash - 90);
  });

  it('holds a lower fee against a score for every team, and pays the prize that it had named', () => {
    const { world, user, fixture, team, contest, join, purse } = setUp('9000000002', 10_012);
    const { cash } = purse();
    // contest(51) is fetched again for each team, so the second join would show it if the first
    // had used up the lower fee.
    for (const turn of [1, 2]) join(contest(51), team(turn), { userPromoCodeId: 73, multiplier: 4 });
    // Two teams at the lowered fee of 40 each make 80.
    expect(purse().cash).toBe(cash - 80);
    const [reached, missed] = world.joiningsOf(user, fixture.id);
    // The scores to reach are set by hand before the match ends, so that the outcome doesn't hang
    // on how the players do: 1 is reached and 5000 is not.
    if (reached?.milestone) reached.milestone.score = 1;
    if (missed?.milestone) missed.milestone.score = 5000;
    // moveClock takes a span and not a time, so the present is subtracted. The clock stands an
    // hour after the end.
    world.moveClock(fixture.endsAt - world.now() + HOUR);
    // The fee of 40 times the multiplier 4 gives 160; a missed score gives nothing.
    expect([reached?.result?.prize, missed?.result?.prize]).toEqual([160, 0]);
    // The offer still stands at 40 after two joins. The empty records count too: toMatchObject
    // wants exactly four entries.
    expect(contest(51)).toMatchObject({ entryFee: 40, mileStoneDetails: [{ prizeValue: 60 }, {}, {}, {}] });
  });

  it('refuses what the user may not have, and then takes nothing', () => {
    const { world, fixture, team, contest, join, validate, purse } = setUp();
    // This has to come before the team is saved, since 103 is the answer to a user without one.
    expect(codeOf(() => validate(contest(1)))).toBe(103);
    const teamId = team(1);
    // Taken once and compared after all the refusals below, so a charge by any of them would show.
    const before = purse();
    expect(codeOf(() => validate(contest(14)))).toBe(102);
    expect(codeOf(() => join(contest(14), teamId))).toBe(102);
    expect(codeOf(() => join(contest(12), teamId))).toBe(1001);
    expect(codeOf(() => join(contest(8), teamId, { entryFeeType: 2 }))).toBe(202);
    expect(codeOf(() => join(contest(1), teamId, { useBonus: 40 }))).toBe(201);
    // Twelve coins alone and the booster alone are accepted in the table above; it is the two
    // together that are refused.
    expect(codeOf(() => join(contest(1), teamId, { useBonus: 12, perkIds: [1] }))).toBe(203);
    // The same contest accepts a chosen fee of 77 in the table above, but not one of 5.
    expect(codeOf(() => join(contest(10), teamId, { entryFee: 5 }))).toBe(201);
    // A contest that opens later, half a number, and the contest of another match's kind.
    const duel = contest(3);
    // A contest can be made from any template, so its number is well formed although this match
    // doesn't have it.
    const ofParent = contestOf(fixture, catalogue.find(({ no }) => no === 42) as Template, 0).id;
    const forged = [duel.contestId + 1, duel.contestId + 0.5, ofParent];
    expect(forged.map((contestId) => codeOf(() => join({ ...duel, contestId }, teamId)))).toEqual([
      404, 404, 404,
    ]);
    // The record is fetched while the contest is open, as a page would hold it that was loaded
    // before the start.
    const late = contest(1);
    // The clock stands exactly at the start, which is late enough for a refusal.
    world.moveClock(fixture.startsAt - world.now());
    expect(codeOf(() => join(late, teamId))).toBe(304);
    expect(purse()).toEqual(before);
    // This user has a world apart, so nothing here touches the purse compared above. Code 119 asks
    // for an address.
    const kabir = setUp('9000000004');
    expect(codeOf(() => kabir.validate(kabir.contest(1)))).toBe(119);
  });
});

it('saves a team only within the rules of its match, and none twice', () => {
  const { ask, lineup, matchId, fixture, world } = setUp();
  const squad = ask<MatchSquad>('getMatchSquad', matchId);
  // The lineup is only drawn here and not saved, so the first valid save further down is really
  // the first.
  const { playerIds, captainId, viceCaptainId } = lineup(1);
  const save = (ids: number[], more: object = {}) =>
    ask<{ userTeams: UserTeam[]; teamIdModified: number }>('createTeam', {
      matchId,
      playerIds: ids.map(String),
      captainIds: [captainId],
      vcIds: [viceCaptainId],
      substituteIds: [],
      creditsUsed: 0,
      ...more,
    });
  // With the highest credits first, the first eleven form the dearest choice that the squad
  // allows.
  const dearest = squad.players.toSorted((a, b) => b.credits - a.credits).map(({ id }) => id);
  // A club may play in both matches, so the player has to come from one that is neither home nor
  // away here.
  const outsider = world.fixture(10_014)?.players.find(({ clubId }) => {
    return clubId !== fixture.home.id && clubId !== fixture.away.id;
  });
  // Each case spoils a good lineup in one way: ten players, one player twice, a player of another
  // match, the dearest eleven, one player as captain and vice-captain, and a substitute who plays
  // already.
  const faults = [
    () => save(playerIds.slice(1)),
    () => save([...playerIds.slice(0, 10), playerIds[0] as number]),
    () => save([...playerIds.slice(0, 10), outsider?.id ?? 0]),
    () => save(dearest.slice(0, 11)),
    () => save(playerIds, { vcIds: [captainId] }),
    () => save(playerIds, { substituteIds: [playerIds[3]] }),
  ];
  // A case that is let through would show as 0 at its own place in the list.
  expect(faults.map(codeOf)).toEqual(faults.map(() => 301));
  const { userTeams, teamIdModified } = save(playerIds);
  // One team only: the refused attempts have left nothing behind.
  expect(userTeams.map(({ userTeamId }) => userTeamId)).toEqual([teamIdModified]);
  expect(codeOf(() => save(playerIds))).toBe(303);
  // Exchanging the captain and the vice-captain makes a different team, so it isn't refused as a
  // copy. It replaces the old one, and the count stays at one.
  const swapped = { userTeamId: teamIdModified, captainIds: [viceCaptainId], vcIds: [captainId] };
  const change = { matchId, playerIds: playerIds.map(String), substituteIds: [], ...swapped };
  expect(ask<{ userTeams: UserTeam[] }>('updateTeam', change).userTeams).toHaveLength(1);
});

it('lets a user host a contest once for each press, shares what was paid in, and pays the host once', () => {
  const { world, user, ask, matchId, fixture, purse } = setUp();
  // Ten fees of 100 bring 1000. The prize of 850 and the host's tenth of 100 come to 950, which
  // fits.
  const rankRanges = [
    { rankFrom: 1, rankTo: 1, ranges: 1, przPerc: 100, cashPrize: 850, cashPrizePerPlayer: 850 },
  ];
  const form = {
    name: 'Sunday',
    contestSize: '10',
    wnrCnt: 1,
    entryFee: 100,
    isMultiTeamAllowed: 0,
    rankRanges,
    revSharePerc: 10,
    matchId,
  };
  // With the host's tenth, ₹900.01 is more than the fees bring.
  const refusals = [5000, 900.01].map((cashPrizePerPlayer) => {
    // Only the prize of the single winner changes, so the refusal can't come from another part of
    // the form.
    const tooMuch = [{ ...rankRanges[0], cashPrizePerPlayer }];
    return codeOf(() => ask('createCustomPrivateContest', { ...form, rankRanges: tooMuch }));
  });
  expect(refusals).toEqual([401, 401]);
  // The same form is sent twice, as by two presses, and the second answer must name the contest of
  // the first.
  const made = [1, 2].map(() => ask<PrivateContestRecord>('createCustomPrivateContest', form));
  const { inviteCode, contestId } = made[0] as PrivateContestRecord;
  expect(made[1]?.contestId).toBe(contestId);
  expect(ask<ContestListResponse>('getJoinedContests', matchId)).toMatchObject({ hostedContests: 1 });

  // The friend's client works on the same world, or the invite code would lead nowhere.
  const friend = client(world, world.users.find('9000000001') as User);
  const teamId = world.saveTeam(
    world.users.find('9000000001') as User,
    fixture,
    fansLineup(fixture, dice('friend')),
  ).id;
  expect(friend<{ contest: ContestRecord }>('getInviteCodeDetails', inviteCode).contest.contestId).toBe(
    contestId,
  );
  for (const _ of [1, 2]) friend('joinPrivateContestConfirm', matchId, inviteCode, teamId);
  // Counts users, and the friend has sent the request twice.
  expect(world.usersIn(contestId)).toBe(1);

  const before = purse().cash;
  // Moves to an hour after the end. The tick that follows must not pay the host again.
  world.moveClock(fixture.endsAt + HOUR - world.now());
  world.tick();
  const { joinedTeamCount, prizeStructure } = ask<ContestRecord>('getContestDetails', matchId, contestId);
  // The prize follows the teams that came and not the ten places: of each fee of 100, 85 goes to
  // the winner, so one team makes 85 and not 850.
  expect(prizeStructure[0]?.amount).toBe(joinedTeamCount * 85);
  const { postings } = world.ledger;
  // The share is posted at the end of the match, although the clock is already an hour further.
  const paid = postings.filter(({ userId, at, amounts }) => {
    return userId === user.id && at === fixture.endsAt && amounts.hosting;
  });
  // A list with one amount rules out a second payment as well as a wrong one: 10 for each team.
  expect(paid.map(({ amounts }) => amounts.hosting)).toEqual([joinedTeamCount * 10]);
  expect(ask('getHostBalance')).toMatchObject({ balance: world.ledger.balance(user.id).hosting });
  // The host's share stands in a balance of its own and adds nothing to the cash.
  expect(purse().cash).toBe(before);
});

// Each row gives the fee, the places and the winners. The last one has 500 winners for 1000 places
// at a fee of 1, so small amounts have to be split among many.
it.each([
  [50, 20, 5],
  [28, 15, 2],
  [33, 40, 7],
  [1, 1000, 500],
])('shares what friends pay in to the paisa: ₹%i from each of %i, for %i winners', (fee, size, winners) => {
  const { world, user, fixture } = setUp();
  const bands = usualBands(poolOf(fee, size, 15), winners);
  const form = { name: 'Friends', size, fee, winners, bands, hasManyTeams: false, share: 10 };
  const contest = hostContest(user, fixture, form, world.now()) as Contest;
  // Every number of teams is tried, since the bands are worked out anew for a contest that is only
  // partly full.
  for (let teams = 1; teams <= size; teams++) {
    const prizes = bandsOf(contest, teams, fixture.startsAt);
    const amounts = prizes.map(({ amount = 0 }) => amount);
    // The number of teams stands on both sides so that a failure names it.
    expect({ teams, paid: sumOf(prizes) }).toEqual({ teams, paid: poolOf(fee, teams, 15) });
    // Already in falling order: no lower rank may win more than a higher one.
    expect(amounts).toEqual(amounts.toSorted((a, b) => b - a));
    expect(prizeOf(prizes, 2, 1)).toBe(amounts[1]);
  }
});

// Each band is its first rank, its last rank and the prize for each. The prize below nothing is
// there because the sum looks harmless: 9000 - 2 × 4400 = 200, less than the 500 that ten fees
// bring.
it.each([
  [
    'a band that ends before it begins',
    50,
    [
      [1, 1, 400],
      [20, 1, 5],
    ],
  ],
  ['a band without ranks', 50, [[undefined, undefined, 400]]],
  ['half a rank', 50, [[1.5, 2, 100]]],
  [
    'a prize below nothing',
    50,
    [
      [1, 1, 9000],
      [2, 3, -4400],
    ],
  ],
  ['a band without a prize', 50, [[1, 1, undefined]]],
  ['a prize where nobody pays', 0, [[1, 1, 100_000]]],
  ['a fee of less than a paisa', 0.0049, [[1, 1, 0]]],
])('hosts no contest with %s', (_what, entryFee, bands) => {
  const { ask, matchId } = setUp();
  const form = { name: 'Sunday', contestSize: 10, isMultiTeamAllowed: 0, revSharePerc: null, matchId };
  const rankRanges = bands.map(([rankFrom, rankTo, cashPrizePerPlayer]) => {
    return { rankFrom, rankTo, cashPrizePerPlayer };
  });
  // The free contest also gets a huge number of winners, sent as text; the paid ones get 3.
  const wnrCnt = entryFee ? 3 : '900000000';
  const host = () => ask('createCustomPrivateContest', { ...form, entryFee, wnrCnt, rankRanges });
  expect(codeOf(host)).toBe(401);
});

it('tells for which match the code is that was typed at another one', () => {
  const { world, user, ask, fixture, matchId } = setUp();
  const bands = [{ rank: '1', amount: 85 }];
  const form = { name: 'Friends', size: 2, fee: 50, winners: 1, bands, hasManyTeams: false, share: 10 };
  const { id } = hostContest(user, fixture, form, world.now()) as Contest;
  const { short } = fixture.home;
  // toThrow with a text looks for it within the message, so the refusal has to name the home club
  // of the right match.
  expect(() => ask('getInviteCodeDetails', inviteCodeOf(id), 10_014)).toThrow(short);
  expect(ask('getInviteCodeDetails', inviteCodeOf(id), matchId)).toMatchObject({
    contest: { contestId: id },
  });
});

it("keeps others' teams to itself until the match begins", () => {
  const { world, fixture, matchId, team, ask } = setUp();
  const own = team(1);
  expect(ask('getTeamDetail', matchId, own)).toMatchObject({ userTeamId: own });
  // CROWD_TEAMS serves as the number of a team that isn't the user's own.
  expect(codeOf(() => ask('getTeamDetail', matchId, CROWD_TEAMS))).toBe(305);
  // Others' teams are open from the very moment of the start.
  world.moveClock(fixture.startsAt - world.now());
  expect(ask('getTeamDetail', matchId, CROWD_TEAMS)).toMatchObject({ userTeamId: CROWD_TEAMS });
});

it('counts a contest once whose host has joined it', () => {
  const { ask, matchId } = setUp('9000000001', 10_010);
  const { contests, joinedContests, hostedContests } = ask<ContestListResponse>('getJoinedContests', matchId);
  // Makes sure that there is a private contest with the user's own team in it. Without one, the
  // sum below would hold even if such contests were counted twice.
  expect(contests.some(({ isPrivate, userJoinedTeams }) => isPrivate && userJoinedTeams.length)).toBe(true);
  // A contest counted both as joined and as hosted would make the sum larger than the list.
  expect(joinedContests + hostedContests).toBe(contests.length);
});

it('joins a bundle for less, once, and says what is in the way', () => {
  const { world, user, ask, matchId, team, purse } = setUp();
  const offer = ask<BundleOffer>('getUserBundleConfig', matchId, 1);
  const selection = {
    matchId,
    bundledContests: offer.bundledContests.map(({ contestId }) => contestId),
    discPerc: offer.info.disc['3'],
    bundleId: offer.info.id,
    triggerId: 1,
    teamId: team(1),
  };
  // Posts the difference that brings the deposit to the wanted amount, then asks what is in the
  // way. The deposit stays at the last amount, 500, which the price check further down relies on.
  const codeWith = (cash: number) => {
    const { deposit } = world.ledger.balance(user.id);
    world.ledger.post(user.id, world.now(), 'Test', { deposit: cash - deposit });
    return ask<BundleOffer>('bundleContestJoinValidate', selection).msg?.code;
  };
  // The three cost 25 + 50 + 75 = 150, or 135 with a tenth off. Ten is too little for any, 100 is
  // enough for some, and 500 is enough for all.
  expect([10, 100, 500].map(codeWith)).toEqual([702, 703, undefined]);
  // The next number names a later opening of the same contest, which isn't open yet.
  const later = selection.bundledContests.map((id) => id + 1);
  expect(codeOf(() => ask('bundleContestJoinConfirm', { ...selection, bundledContests: later }))).toBe(404);
  // The second request is a repeat and costs nothing, so 500 - 135 = 365 is left.
  for (const _ of [1, 2]) ask('bundleContestJoinConfirm', selection);
  expect(purse().cash).toBeCloseTo(500 - (25 + 50 + 75) * 0.9);
  // Once joined, the bundle isn't offered again.
  expect(codeOf(() => ask('getUserBundleConfig', matchId, 1))).toBe(701);

  const late = setUp('9000000002', 10_018);
  late.team(1);
  const { bundledContests, info } = late.ask<BundleOffer>('getUserBundleConfig', late.matchId, 1);
  // The offer was fetched first; six hours later all its contests have filled up, which gives 705.
  late.world.moveClock(6 * HOUR);
  const ids = bundledContests.map(({ contestId }) => contestId);
  const missed = { ...selection, matchId: late.matchId, bundledContests: ids, bundleId: info.id };
  expect(late.ask<BundleOffer>('bundleContestJoinValidate', missed).msg?.code).toBe(705);
});

it('offers a bundle without the contest that has filled up, and takes no money for the whole', () => {
  const { world, user, ask, matchId, fixture, lineup, team } = setUp();
  const offer = ask<BundleOffer>('getUserBundleConfig', matchId, 1);
  const ids = offer.bundledContests.map(({ contestId }) => contestId);
  const selection = { matchId, bundledContests: ids, discPerc: 10, bundleId: offer.info.id, triggerId: 1 };
  const teamId = team(1);
  // The contest for two is picked because one rival is enough to fill it.
  const duel = offer.bundledContests.find(({ maxJoinees }) => maxJoinees === 2)?.contestId ?? 0;
  const contest = world.contest(duel);
  const rival = world.users.find('9000000001');
  if (!contest || !rival) throw new Error('There is no such contest or user');
  world.join(rival, contest, world.saveTeam(rival, fixture, lineup(2)));
  const { msg, bundledContests } = ask<BundleOffer>('bundleContestJoinValidate', selection);
  // The user can pay for the contests that are left, so nothing is in the way; the full one is
  // only marked as not available.
  expect(msg).toBeUndefined();
  expect(bundledContests.filter(({ available }) => !available).map(({ contestId }) => contestId)).toEqual([
    duel,
  ]);
  // The user confirmed the whole bundle, so the answer is a new offer with an empty msg and not a
  // join of the rest.
  expect(ask<BundleOffer>('bundleContestJoinConfirm', { ...selection, teamId }).msg).toEqual({});
  expect(world.joiningsOf(user, matchId)).toEqual([]);
});

it('takes no second place for a user who has joined one of the bundle with another team', () => {
  const { world, user, ask, matchId, team } = setUp();
  const { bundledContests, info } = ask<BundleOffer>('getUserBundleConfig', matchId, 1);
  const ids = bundledContests.map(({ contestId }) => contestId);
  const selection = { matchId, bundledContests: ids, discPerc: 10, bundleId: info.id, triggerId: 1 };
  const [first, second] = [team(1), team(2)];
  const contest = world.contest(ids[0] ?? 0);
  const other = world.teams.find(({ id }) => id === second);
  if (!contest || !other) throw new Error('There is no such contest or team');
  // Joins through the world directly, with the second team, as if it had been done on another
  // device.
  world.join(user, contest, other);
  expect(codeOf(() => ask('bundleContestJoinValidate', selection))).toBe(701);
  // The first team is in none of the contests, so this is no repeat; the refusal comes from the
  // user's own place there.
  expect(codeOf(() => ask('bundleContestJoinConfirm', { ...selection, teamId: first }))).toBe(701);
  expect(world.joiningsOf(user, matchId)).toHaveLength(1);
});
