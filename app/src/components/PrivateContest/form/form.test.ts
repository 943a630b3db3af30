/*
 * Checks the rules of the contest form without rendering anything: how prizes are split, which
 * values are refused, and how the state changes on typing, leaving a field and pressing the
 * button. The state functions take a form and return the next one, so the tests chain them as a
 * host would act. Most cases start from one valid form and change a few values, which keeps the
 * expected result down to the effect of that change.
 */
import type { PrivateContestDefaults } from '@/core/records/offers';
import { errorsOf, type FormValues } from './formRules';
import { firstValues, leaveField, openForm, takeAsShown, typeInto } from './formState';
import { commissionOf, noPrizes, prizesOf } from './prizeBands';

/**
 * Short way to write a template: first rank, last rank and percentage of the pool for the band as
 * a whole.
 */
const bands = (...ranges: [frm: number, to: number, przPerc: number][]) =>
  ranges.map(([frm, to, przPerc]) => ({ frm, to, przPerc }));

/**
 * A `to` of -1 reaches down to the last winner: with four winners the band from 2 covers three
 * places. One template serves 1 to 4 winners and the other 5 to 10, and the shares in each add up
 * to 100.
 */
const defaults: PrivateContestDefaults = {
  uName: 'cricketfan1234567',
  minTeams: 2,
  maxTeams: 1000,
  maxEfee: 100_000,
  maxWnrPerc: 50,
  wnrCntMap: [{ min: 2, max: 10, wnr: -1 }],
  rangesList: [
    { minWnr: 1, maxWnr: 4, ranges: bands([1, 1, 50], [2, -1, 50]) },
    { minWnr: 5, maxWnr: 10, ranges: bands([1, 1, 40], [2, 3, 35], [4, -1, 25]) },
  ],
  sfeeRevShare: 20,
  sfeeNoRevShare: 10,
  revSharePerc: 10,
};
const values: FormValues = {
  name: 'Sunday',
  contestSize: 10,
  wnrCnt: 2,
  entryFee: 20,
  isMultiTeamAllowed: 1,
};
const open = (change: Partial<FormValues> = {}) => openForm({ ...values, ...change }, defaults);

describe('prizes', () => {
  // Boils the result down to the pool and, for each band, the amount for one place and for the
  // band.
  const shares = (change: Partial<FormValues>, sfeeRevShare: number) => {
    const { totalPrize, rankRanges } = prizesOf({ ...values, ...change }, { ...defaults, sfeeRevShare });
    return [totalPrize, rankRanges.map((band) => [band.cashPrizePerPlayer, band.cashPrize])];
  };

  test('a half goes up, and the first rank takes what rounding leaves or lacks', () => {
    // 5 teams at 25 make 125, and 20% less leaves 100. The second band has 50 for three places,
    // 16.67 each; that comes to 50.01, so the first rank gives up a paisa and gets 49.99.
    expect(shares({ entryFee: 25, contestSize: 5, wnrCnt: '4' }, 20)).toEqual([
      100,
      [
        [49.99, 49.99],
        [16.67, 50],
      ],
    ]);
    // 200 less 15% is 170. The last band gets 42.50 for four places, and 10.625 goes up to 10.63;
    // the four now take 42.52, which brings the first rank from 68 to 67.98.
    expect(shares({ wnrCnt: 7 }, 15)).toEqual([
      170,
      [
        [67.98, 67.98],
        [29.75, 59.5],
        [10.63, 42.5],
      ],
    ]);
  });

  test('never pay out more or less than the pool, up to a paisa a place of a shared first band', () => {
    for (let contestSize = 10; contestSize < 60; contestSize++) {
      for (const entryFee of [1, 7, 33, 99, 1001]) {
        // The winners run from 5 to 10 with the size, so the template whose first band is a single
        // rank applies throughout. That one rank can take up the whole difference.
        const priced = { ...values, entryFee, contestSize, wnrCnt: 5 + (contestSize % 6) };
        const { totalPrize, rankRanges } = prizesOf(priced, { ...defaults, sfeeRevShare: 15 });
        const paid = rankRanges.reduce((sum, band) => sum + band.cashPrizePerPlayer * band.ranges, 0);
        // Six digits leave room for the inexact sums of floating point, but not for a lost paisa.
        expect(paid).toBeCloseTo(totalPrize, 6);
      }
    }
  });

  test('there are none without a fee, nor for a number of winners that no template knows', () => {
    expect(open({ entryFee: 0 }).prizes).toEqual(noPrizes);
    expect(open({ wnrCnt: 11 }).prizes).toEqual(noPrizes);
  });

  test("the host's commission counts whole rupees, and an empty field as nothing", () => {
    // 10% of 125 is 12.5, which goes up to 13.
    expect(commissionOf({ entryFee: 25, contestSize: '5' }, defaults)).toBe(13);
    expect(commissionOf({ entryFee: '', contestSize: 5 }, defaults)).toBe(0);
  });
});

// Each row gives changed values, changed limits and the complete set of errors, so a second error
// would fail it too. That is why the row with one team also lowers the winners to 1. For the
// winners, half of 3 teams is 1.5 and allows 2, while 40% of one team is 0.4 and still allows 1.
test.each<[Partial<FormValues>, Partial<PrivateContestDefaults>, object]>([
  [{ name: 'A good one, (no. 5) ' }, {}, {}],
  [{ name: '' }, {}, { name: 'Add a cool name for your private contest' }],
  [{ name: 'ab' }, {}, { name: 'Minimum 3 characters needed' }],
  [{ name: 'a'.repeat(26) }, {}, { name: 'Max 25 characters allowed' }],
  [{ name: ' Sunday' }, {}, { name: "Only (,.@#$_&-*') special characters allowed" }],
  [{ name: 'Olé' }, {}, { name: "Only (,.@#$_&-*') special characters allowed" }],
  [{ contestSize: '1', wnrCnt: 1 }, {}, { contestSize: 'Minimum 2 teams are needed' }],
  [{ contestSize: '1001' }, {}, { contestSize: 'Max 1,000 teams allowed' }],
  [{ entryFee: '' }, {}, { entryFee: 'Entry fee is required' }],
  [{ entryFee: 100_001 }, {}, { entryFee: 'Max fee Rs.1,00,000 allowed' }],
  [{ contestSize: 3, wnrCnt: 3 }, {}, { wnrCnt: 'Max 2 winners allowed' }],
  [{ contestSize: 1, wnrCnt: 2 }, { minTeams: 1, maxWnrPerc: 40 }, { wnrCnt: 'Max 1 winners allowed' }],
  [{ wnrCnt: '' }, {}, { wnrCnt: 'No. of winners is required' }],
  [{ wnrCnt: '', entryFee: 0 }, {}, {}],
])('%j with %j is refused with %j', (change, rules, errors) => {
  expect(errorsOf({ ...values, ...change }, { ...defaults, ...rules })).toEqual(errors);
});

test('the form begins with the last hosted contest, and without one with the user’s name', () => {
  // The user name is cut to 15 characters: with "'s Contest" that makes 25, the longest name the
  // rules accept.
  const first = { ...values, name: "cricketfan12345's Contest" };
  expect(firstValues(null, defaults)).toEqual(first);
  // Stored text that breaks off, or holds values of the wrong kind, counts as if nothing were
  // stored.
  expect(firstValues('{"name":', defaults)).toEqual(first);
  expect(firstValues('{"contestSize":{},"entryFee":"x"}', defaults)).toEqual(first);
  const last = { ...values, contestSize: '12', entryFee: 0, isMultiTeamAllowed: 0 as const };
  expect(firstValues(JSON.stringify(last), defaults)).toEqual(last);
});

test('number fields take digits only, and the fee drops a leading nought', () => {
  const typed = (text: string) => typeInto(open(), 'entryFee', text).values.entryFee;
  // The last entry has a letter in it and is turned down as a whole, so the 20 from before stays.
  // An emptied field stays empty and doesn't become 0.
  expect(['05', '0', '00', '', '5a'].map(typed)).toEqual([5, 0, 0, '', 20]);
  expect(typeInto(open(), 'contestSize', '1.5').values.contestSize).toBe(10);
});

test("a name takes the apostrophe of a phone's keyboard", () => {
  const typed = typeInto(open(), 'name', 'Ravi’s Cup');
  // The curly apostrophe isn't among the permitted characters, so both ways out of the field have
  // to turn it into the straight one before the name is checked.
  for (const form of [leaveField(typed, 'name', defaults), takeAsShown(typed, defaults)]) {
    expect(form).toMatchObject({ values: { name: "Ravi's Cup" }, errors: {} });
  }
});

describe('leaving a field', () => {
  // Leaves the given fields one after another, each time from the state the one before has
  // brought.
  const leave = (state = open(), ...fields: Parameters<typeof leaveField>[1][]) =>
    fields.reduce((known, field) => leaveField(known, field, defaults), state);

  test('the size brings its usual winners, until the host has chosen either', () => {
    expect(leave(open({ contestSize: '7' }), 'contestSize').values.wnrCnt).toBe(3);
    // Leaving the winners field counts as choosing, even with nothing typed: the size of 7 then
    // keeps the 2 winners instead of bringing 3.
    const chosen = leave(open(), 'wnrCnt');
    expect(leave(typeInto(chosen, 'contestSize', '7'), 'contestSize').values.wnrCnt).toBe(2);
  });

  test('a free contest has one winner, a small one takes one team from each', () => {
    const free = leave(open({ entryFee: 0, wnrCnt: 5 }), 'entryFee');
    expect(free).toMatchObject({ values: { wnrCnt: 1 }, prizes: noPrizes, errors: {} });
    expect(leave(open({ contestSize: '3' }), 'contestSize').values.isMultiTeamAllowed).toBe(0);
  });

  test('prizes wait for a form without faults', () => {
    const faulty = leave(typeInto(open(), 'name', ''), 'name');
    expect(faulty.prizes).toEqual(noPrizes);
    // 10 teams at 20 make 200, less 20%. The prizes return as soon as the corrected field is left.
    expect(leave(typeInto(faulty, 'name', 'Sunday'), 'name').prizes.totalPrize).toBe(160);
  });
});

// The second object holds what differs from the typed values when the form is sent. A size of 20
// keeps its 2 winners here, since a press doesn't bring in the usual number as leaving the field
// would; the limit for small contests and the single winner of a free one do apply.
test.each<[Partial<FormValues>, Partial<FormValues>]>([
  [{ contestSize: '20' }, { wnrCnt: 2, isMultiTeamAllowed: 1 }],
  [{ wnrCnt: '3' }, { wnrCnt: '3', isMultiTeamAllowed: 1 }],
  [
    { contestSize: '3', wnrCnt: 1 },
    { wnrCnt: 1, isMultiTeamAllowed: 0 },
  ],
  [{ entryFee: 0 }, { wnrCnt: 1 }],
])('with the cursor still in a field, %j is asked for as it stands', (typed, sent) => {
  const { values: asked, prizes, left } = takeAsShown(open(typed), defaults);
  expect(asked).toEqual({ ...values, ...typed, ...sent });
  expect(prizes).toEqual(prizesOf(asked, defaults));
  // What follows the press leaves the winners alone too.
  expect(left).toContain('contestSize');
});
