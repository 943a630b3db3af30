import {
  buttonFee,
  entryFeeOf,
  expertJoinState,
  fillRatio,
  hasDiscountedFee,
  hasPrice,
  joinButtonState,
  leaderboardOf,
} from './contestFacts';
import { joinedTeams, sampleContest } from './testing/sampleContest';

const range = {
  minEntryFee: 10,
  maxEntryFee: 100,
  defaultTileNum: 2,
  tileNumVsEfeeMap: { 1: 50, 2: 75, 3: 100 },
} as const;
const coded = { userPromoCodeId: 71, discountedEntryFee: 29 };

test.each([
  ['cash', {}, { kind: 'paid', fee: 49, takesTicket: false }],
  ['ticket only', { entryType: '2' }, { kind: 'paid', takesTicket: true }],
  ['cash or ticket', { entryType: '1,2' }, { kind: 'paid', fee: 49, takesTicket: true }],
  ['discount', coded, { kind: 'paid', fee: 29, formerFee: 49, takesTicket: false }],
  [
    'discount that leaves nothing',
    { ...coded, discountedEntryFee: 0 },
    { kind: 'paid', fee: 0, formerFee: 49, takesTicket: false },
  ],
  [
    'code without a lower fee',
    { userPromoCodeId: 71 },
    { kind: 'paid', fee: 49, formerFee: undefined, takesTicket: false },
  ],
  ['practice with a code', { ...coded, prizeType: 1 }, { kind: 'free' }],
  ['gift', { prizeType: 3 }, { kind: 'free' }],
  ['fee of choice', { contestCategoryType: 3 }, { kind: 'choice', fee: 49 }],
  [
    'fee of choice, where only the range is told',
    { contestCategoryType: 3, entryFee: undefined, entryFeeDetails: range },
    { kind: 'choice', fee: 75 },
  ],
  [
    'fee of choice with a discount',
    { ...coded, contestCategoryType: 3 },
    { kind: 'paid', fee: 29, formerFee: 49, takesTicket: false },
  ],
] as const)('the fee: %s', (_, fields, fee) => {
  const contest = sampleContest(fields);
  const isDiscounted = hasDiscountedFee(contest, Date.now());
  expect(entryFeeOf(contest, { isDiscounted, mayChoose: true })).toEqual(fee);
});

test.each([
  [{}, '₹49'],
  [{ entryType: '2' }, 'Ticket'],
  [{ entryType: '2', prizeType: 1, entryFee: 0 }, 'Free'],
] as const)('the newer cards’ button for %j says %s', (fields, says) => {
  expect(buttonFee(sampleContest(fields))).toBe(says);
});

test('a code ends by the clock of the service; a contest over several matches needs none', () => {
  const contest = sampleContest({ ...coded, discountEndTime: 10_000 });
  expect(hasDiscountedFee(contest, 10_000)).toBe(true);
  expect(hasDiscountedFee(contest, 10_001)).toBe(false);
  expect(hasDiscountedFee(sampleContest({ isParent: true, discountedEntryFee: 0 }), 0)).toBe(true);
  expect(hasDiscountedFee(sampleContest({ discountedEntryFee: 0 }), 0)).toBe(false);
});

const teams = (count: number) => ({ userJoinedTeams: joinedTeams(count) });
const friends = { isPrivate: true, inviteCode: 'ABC' };
const isFull = { joinedTeamCount: 20 };
const doubled = { displayAttributes: { dyw: true }, creationType: 1 };

test.each([
  ['nobody in yet', {}, 'Join', 'join', false],
  ['one team in', teams(1), 'Join +', 'join', false],
  ['all teams in', teams(3), 'Join +', null, true],
  ['all teams in, but prizes may double', { ...teams(3), ...doubled }, 'Join +', 'join', false],
  ['a full contest opens the next', isFull, 'Join', 'join', false],
  ['private', { ...friends, ...teams(1) }, 'Invite', 'invite', false],
  ['private and full', { ...friends, ...isFull }, 'Invite', null, false],
  ['private and full, with a team in', { ...friends, ...isFull, ...teams(1) }, 'Invite', null, true],
] as const)('the join button: %s', (_, fields, label, action, isPale) => {
  expect(joinButtonState(sampleContest(fields as object))).toMatchObject({ label, action, isPale });
});

test('a private contest that was found by its code is joined, while it has room', () => {
  expect(joinButtonState(sampleContest(friends), true)).toMatchObject({ label: 'Join', action: 'join' });
  expect(joinButtonState(sampleContest({ ...friends, ...isFull }), true)).toMatchObject({
    action: null,
    isPale: true,
  });
});

test('against an expert the limit of teams always holds, and no contest is full', () => {
  expect(expertJoinState(sampleContest({ ...teams(3), ...doubled } as object)).action).toBeNull();
  expect(expertJoinState(sampleContest({ ...friends, ...isFull })).action).toBe('invite');
});

test.each([
  [3, 4, 0.75],
  [9, 4, 1],
  [3, 0, 0],
  [undefined, undefined, 0],
])('%s of %s places fill the bar to %s', (joined, places, ratio) => {
  expect(fillRatio(joined, places)).toBe(ratio);
});

test('the series of a sport stands in for a leaderboard of its own', () => {
  const series = { 1: { seriesId: 21 } } as never;
  const badge = { contestCardIcon: 'icon.png', seriesLboardAppl: true, sportsType: 1 } as const;
  expect(leaderboardOf(sampleContest(badge), undefined, series)).toMatchObject({
    seriesId: 21,
    isNew: false,
  });
  expect(leaderboardOf(sampleContest(badge), { lbId: 9 }, series)).toMatchObject({ lbId: 9, isNew: true });
  expect(leaderboardOf(sampleContest(badge), undefined, {})).toBeNull();
  expect(leaderboardOf(sampleContest(), undefined, series)).toBeNull();
});

test('a contest for cash that names no fee is not for nothing: it has no price', () => {
  const priced = (fields: object) => hasPrice(sampleContest({ entryFee: undefined, ...fields }));
  expect([priced({}), priced({ entryType: '1,2' })]).toEqual([false, false]);
  expect([priced({ entryFee: 0 }), priced({ entryType: '2' }), priced({ prizeType: 1 })]).toEqual([
    true,
    true,
    true,
  ]);
});
