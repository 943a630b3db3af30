/*
 * Checks the contest helpers through the `./Contest` module, mostly with tables of cases. Contests
 * are partial objects that hold just the fields a case is about, and times are passed in, so the
 * promo code test doesn't depend on the real clock. The flavour test loads the helpers afresh,
 * because the flavour is a constant of an imported module.
 */
import type { MatchRecord } from '@/core/records/matches';
import * as Contest from './Contest';
import type { CardContest } from './contest/CardContest';

/**
 * Of these fields the discount sums read the number of ids and `perWinDisc`; 3 ids at 10 make 30
 * won.
 */
const winDiscInfo = (count: number, perWinDisc: number) => ({
  winDiscIds: Array.from({ length: count }, (_, index) => index),
  perWinDisc,
  totalWonCnt: count,
  discPerc: 0,
});

// Many cases set two competing fields on purpose, to pin down which test comes first: category
// before parent, parent before private, private before practice, practice before background. The
// last one has a template but no `shownEvent`, so it is not treated as a zone's card.
test.each<[CardContest, string]>([
  [{ contestCategoryType: 2, isPrivate: true }, 'BTE'],
  [{ contestCategoryType: 3, parentContest: {} as CardContest['parentContest'] }, 'BTE_WC'],
  [{ contestCategoryType: 4, isParent: true }, 'BTS'],
  [{ contestCategoryType: 1, isParent: true, isPrivate: true }, 'WEEKLY_CROREPATI'],
  [{ isPrivate: true, prizeType: 1 }, 'PRIVATE'],
  [{ prizeType: 1, displayAttributes: { bgDesign: 2 } }, 'PRACTICE'],
  [{ displayAttributes: { bgDesign: 3 } }, 'ENHANCED_FIRST_PRIZE'],
  [{ template: 2, shownEvent: false, isPrivate: true }, 'NIC_MEDIUM'],
  [{ template: 4, shownEvent: true }, ''],
  [{ template: 2 }, 'NORMAL'],
])('%j is drawn as "%s"', (contest, card) => {
  expect(Contest.getCardType(contest)).toBe(card);
});

// In the first case the fee is 45 after the promotion, and 30 won leaves 15. The paise cases guard
// the rounding: 3 times 0.7 is slightly under 2.1 in doubles and would miss the free entry.
test.each<[string, CardContest, { text: string; amount: number } | undefined]>([
  [
    'won and promotional',
    { entryFee: 50, discountedEntryFee: 45, winDiscInfo: winDiscInfo(3, 10) },
    { text: '₹30.00 Off + ₹5.00 extra discount', amount: 15 },
  ],
  [
    'more than two entries',
    { entryFee: 49, winDiscInfo: winDiscInfo(5, 20) },
    { text: '2 Free entry + ₹2.00 Off on 2nd team', amount: 0 },
  ],
  [
    'exactly one entry',
    { entryFee: 30, winDiscInfo: winDiscInfo(3, 10) },
    { text: '1 Free entry', amount: 0 },
  ],
  [
    'entries in paise',
    { entryFee: 16.1, winDiscInfo: winDiscInfo(3, 16.1) },
    { text: '3 Free entry', amount: 0 },
  ],
  [
    'exactly one entry, which doubles make a little less',
    { entryFee: 2.1, winDiscInfo: winDiscInfo(3, 0.7) },
    { text: '1 Free entry', amount: 0 },
  ],
  ['none', { entryFee: 30 }, undefined],
  ['won, but the contest is free', { entryFee: 0, winDiscInfo: winDiscInfo(3, 10) }, undefined],
])('discounts: %s', (_, contest, info) => {
  expect(Contest.getSuperMegaDiscountInfo(contest)).toEqual(info);
  // The price has to agree with the amount in the info; without an info a parent contest costs its
  // full fee.
  expect(Contest.getEntryFeeAfterDiscount({ ...contest, isParent: true }, true)).toBe(
    info?.amount ?? contest.entryFee,
  );
});

test('a promo code counts until it ends by the clock of the service', () => {
  const contest = { entryFee: 49, discountedEntryFee: 39, userPromoCodeId: 5, discountEndTime: 2000 };
  expect(Contest.isDiscountPromoCodeValid(contest, 0, 1999)).toBe(true);
  // The offset is added to the time: 1999 + 2 is past the end at 2000.
  expect(Contest.isDiscountPromoCodeValid(contest, 2, 1999)).toBe(false);
  expect(Contest.isDiscountPromoCodeValid({ ...contest, userPromoCodeId: undefined }, 0, 0)).toBe(false);
  // This contest is no parent, so the discounted fee is taken directly, without the sums above.
  expect([true, false].map((holds) => Contest.getEntryFeeAfterDiscount(contest, holds))).toEqual([39, 49]);
});

// A private contest with a fee of exactly 0 isn't asked about, but one whose fee is missing is.
// The last case shows that a zero fee alone doesn't prevent the question.
test.each<[CardContest | undefined, boolean]>([
  [undefined, true],
  [{ prizeType: 1, entryFee: 5 }, false],
  [{ prizeType: 2, isPrivate: true, entryFee: 0 }, false],
  [{ prizeType: 2, isPrivate: true, entryFee: 5 }, true],
  [{ prizeType: 2, isPrivate: true }, true],
  [{ prizeType: 2, entryFee: 0 }, true],
])('joining %j asks where the user is: %s', (contest, isAsked) => {
  expect(Contest.shouldValidateGeoLocation(contest)).toBe(isAsked);
});

test('the notes of a contest, in the order of its rows', () => {
  // Every optional row is switched on here except the ticket's, since this `entryType` takes cash.
  // The missing `prizeType` lets the leaderboard and coins rows through.
  const contest: CardContest = {
    prizePoolType: 3,
    multiTeamJoinAllowed: true,
    entryType: '1',
    efParts: { cash: 1, bonus: 1, vcash: 1, vbonus: 1 },
    entryFeeDesc: '["one","two"]',
    displayAttributes: { boosterDetails: [{ perkId: 1, name: '', iconUrl: '', boosterMultiplier: 2 }] },
  };
  expect(Contest.contestDescriptionLengthCalculator(contest, true, true, true)).toEqual([
    { name: 'prizePoolType', kind: 3 },
    { name: 'multiTeamJoinAllowed', kind: true },
    { name: 'leaderboardInfo' },
    { name: 'coinsInfo' },
    { name: 'booster', kind: 2 },
    { name: 'entryFeeDesc', kind: 0 },
    { name: 'entryFeeDesc', kind: 1 },
    { name: 'vipDesc' },
  ]);
  // Practice suppresses the leaderboard row although the flag for all contests is true, and the
  // damaged notes add no rows and raise no error.
  const practice: CardContest = {
    prizeType: 1,
    entryType: '2',
    ticketName: 'Daily',
    entryFeeDesc: 'damaged',
  };
  expect(Contest.contestDescriptionLengthCalculator(practice, true)).toEqual([
    { name: 'multiTeamJoinAllowed', kind: undefined },
    { name: 'ticket' },
  ]);
});

test('tooltips fill in every placeholder', () => {
  const boosterDetails = [3, 1.5, 2].map((boosterMultiplier) => ({
    perkId: 1,
    name: '',
    iconUrl: '',
    boosterMultiplier,
  }));
  // Index 2 means the third booster in the unsorted list, which is 2. This has to run before
  // `tooltipMessageDeciderNew`, which sorts the same array and would leave 3 at that index.
  expect(Contest.tooltipMessageDecider('BOOSTERS', { displayAttributes: { boosterDetails } }, 2)).toBe(
    '2x Multiplier: Get 2x your winning amount.',
  );
  expect(Contest.tooltipMessageDecider('ENTRYFEE', { multiTeamJoinAllowed: true, maxJoinTeamCount: 6 })).toBe(
    'You can join this contest with 6 teams.',
  );
  // Pool type 2 has no text of its own.
  expect(Contest.tooltipMessageDecider('PRIZETYPE', { prizePoolType: 2 })).toBeUndefined();
  expect(Contest.tooltipMessageDeciderNew('BOOSTERS', { boosterDetails })).toBe(
    '1.5x,2x,3x booster(s) applicable in this contest',
  );
});

test('prizes that a card makes much of', () => {
  // A rank of "1-3" counts as the first rank, and one winner in three is 33.3%, rounded up to 34.
  const contest: CardContest = {
    displayAttributes: { showFirstPz: 2, showWinPct: 2 },
    prizeStructure: [{ rank: '1-3', amount: 150000 }],
    noOfWinners: 1,
    maxJoinees: 3,
  };
  expect(Contest.getWinnerDetailInfo(contest)).toEqual({
    firstPrizeAmount: '₹1.5 Lakhs',
    winnersPercentage: '34% Winners',
  });
  // An empty prize structure still gives a text, though an empty one, while zero places give no
  // percentage at all.
  expect(Contest.getWinnerDetailInfo({ ...contest, maxJoinees: 0, prizeStructure: [] })).toEqual({
    firstPrizeAmount: '',
    winnersPercentage: undefined,
  });
});

/**
 * The case's own props are spread last and so can replace the defaults; the cast is needed because
 * just the fields that the helpers read are filled in.
 */
const match = (dYWProps: object, matchResult = {}) =>
  ({
    team1: { id: 1, dName: 'IND' },
    team2: { id: 2, dName: 'AUS' },
    addInfo: { dYWProps: { isDYW: true, assets: { animUrl: 'doubled' }, ...dYWProps }, matchResult },
  }) as unknown as MatchRecord;

const standard = { showAnimation: true, type: 'zk' };
const doubled = { showAnimation: true, imageUrl: 'doubled' };

// Each row gives the match's promise, its result and the expected animation. In the third case a
// draw comes with a winner's id, which is why nothing is shown; a draw without one would give the
// standard animation.
test.each([
  ['the named team won', { wngMult: 2, wngTid: 1 }, { winnerTid: 1 }, doubled],
  ['the named team lost', { wngMult: 2, wngTid: 1 }, { winnerTid: 2 }, standard],
  ['a draw instead of a win', { wngMult: 2, wngTid: 1 }, { winnerTid: 1, isDraw: true }, undefined],
  ['the named draw', { drawMult: 2 }, { isDraw: true }, doubled],
  ['a win instead of a draw', { drawMult: 2 }, { winnerTid: 1 }, standard],
  ['no multiplier', {}, { winnerTid: 1 }, undefined],
])('animation of a win: %s', (_, props, result, animation) => {
  // The prize of 5 makes the user a winner, without which every case would end in undefined.
  const contest = { displayAttributes: { dyw: true }, userJoinedTeams: [{ prizeAmount: 5 }] } as CardContest;
  const decide = (status: number, shown: number[]) =>
    Contest.checkConditionsForAnimations(contest, status, match(props, result), new Set(shown), 7);
  expect(decide(3, [])).toEqual(animation);
  // The same finished match again, but with contest 7 already in the set of those animated.
  expect(decide(3, [7])).toBeUndefined();
  expect(decide(2, [])).toBeUndefined();
});

test.each(['PLAYSTORE', 'ORIGINAL'])('double your winnings in the %s flavour', (flavour) => {
  const isShown = flavour === 'ORIGINAL';
  // The file's own import has already fixed `isPlaystoreBuild` in its helpers. A separate
  // registry, with the mock in place before `require`, makes them read the flavour of this case.
  jest.isolateModules(() => {
    jest.doMock('@/core/constants/flavour', () => ({ isPlaystoreBuild: !isShown }));
    const helpers: typeof Contest = require('./Contest');
    const dyw: CardContest = { contestId: 1, displayAttributes: { dyw: true } };
    const normal: CardContest = { contestId: 2 };
    // In the store's flavour the flagged contest is missing from both lists.
    expect(helpers.separateDywContestData([dyw, normal])).toEqual({
      dywContestList: isShown ? [dyw] : [],
      normalContestList: [normal],
    });
    const toWin = match({ wngMult: 3, wngTid: 2 });
    expect(helpers.getDYWMultiplier(dyw, toWin)).toBe(isShown ? ' x 3' : '');
    // Matches a part of the details, as the result also holds the pictures, the team name and the
    // join text.
    expect(helpers.getDYWPrizeStructureDetails(dyw, toWin)).toMatchObject({
      isDYWContest: isShown,
      dywMultiplierNum: isShown ? 3 : 1,
      dywColHeader: isShown ? '3x if AUS Wins' : '',
    });
  });
});
