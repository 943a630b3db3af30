/*
 * Weighs one set of limits under small changes and compares the outcome. `weigh` lays the changes
 * over `limits` and calls `getACLData` with a least amount of 25; an amount of 0 asks whether
 * anything can be added at all. Only the fields named in a row are compared, so a row shows just
 * what its rule decides.
 */
import type { AddCashLimits } from '@/core/records/addCash';
import { getACLData, isAclAlreadyHit } from './addCashLimits';

/**
 * As it stands, the user's own limit is the one in the way: 10,000 less 9,990 leaves 10, below the
 * least amount of 25. The month still has 40,010 and the day 20,000.
 */
const limits: AddCashLimits = {
  maxLimit: 50_000,
  dailyLimit: 20_000,
  monthlyAddCashLimit: 10_000,
  netCashAddedThisMonth: 9990,
  netCashAddedToday: 0,
  amtWithdrawRequestedThisMonth: 0,
  amtWithdrawPickedUpThisMonth: 0,
  amountWithdrawnThisMonth: 0,
  amtWithdrawRequestedToday: 0,
  amtWithdrawPickedUpToday: 0,
  amountWithdrawnToday: 0,
  balCumulativeCash: 100_000,
  availableAmount: 10,
  last48HoursLimitChangedDate: null,
  newKycStatus: 4,
};
const weigh = (changes: Partial<AddCashLimits>, amount?: number, keepTrace?: boolean) =>
  getACLData({ addCashMinAmount: 25, limits: { ...limits, ...changes } }, amount, keepTrace);

/**
 * With nothing added this month, 10,000 of the own limit and 50,000 of the month are free.
 */
const fresh = { netCashAddedThisMonth: 0 };
/**
 * Status 1 counts as documents not yet uploaded, unlike the 4 in `limits`, so the cumulative
 * balance of 1,000 becomes a limit too.
 */
const early = { ...fresh, newKycStatus: 1, balCumulativeCash: 1000 };
/**
 * Only the presence of a date matters; it isn't compared with the current time.
 */
const changed = { last48HoursLimitChangedDate: '2026-12-22' };

// For 30,000 with `fresh`, the least of 20,000, 50,000 and 10,000 is the own limit, so `ADA` is
// 10,000. The type is still daily, because 30,000 also exceeds the day's 20,000, which becomes
// `MCA`. In the tie both are 20,000 and the day is tested first.
test.each<[string, Partial<AddCashLimits>, number, object]>([
  ['nothing blocks', fresh, 0, { limitType: null, showActionArea: true, evalStack: null }],
  [
    'the own limit is used up and can be changed',
    {},
    0,
    {
      ...{ MMLR: 40_010, DLR: 20_000, CLR: 10, limitType: 'monthly', showSlider: true, MCA: 40_010 },
      ...{ ctaText: 'CHANGE LIMIT', showActionArea: true, headerCollapsed: true },
    },
  ],
  [
    'the own limit was changed lately',
    changed,
    0,
    { limitType: 'monthly', MCA: 10, showSlider: false, ctaText: null, showActionArea: false },
  ],
  [
    'documents first',
    { ...early, balCumulativeCash: 24 },
    0,
    { limitType: 'kycLimit', showActionArea: true },
  ],
  ['documents are there', { ...fresh, balCumulativeCash: 24 }, 0, { limitType: null, showActionArea: false }],
  [
    'the month before the day',
    { netCashAddedThisMonth: 60_000, netCashAddedToday: 20_000 },
    0,
    { limitType: 'maxMonthly', MMLR: 0 },
  ],
  ['withdrawals give room back', { amountWithdrawnThisMonth: 500 }, 0, { limitType: null, CLR: 510 }],
  [
    'too much before the documents',
    early,
    30_000,
    {
      limitType: 'kycLimit',
      ADA: 1000,
      ctaText: 'Procced to Add Cash ₹1000',
      showCollapsibleHeader: false,
      showSlider: true,
    },
  ],
  ['within day and month nobody asks for documents', early, 5000, { limitType: null, ctaSubText: true }],
  ['over the own limit', fresh, 15_000, { limitType: 'monthly', MCA: 50_000, ADA: 10_000, showSlider: true }],
  [
    'a tie goes to the day',
    { ...fresh, monthlyAddCashLimit: 20_000 },
    30_000,
    { limitType: 'daily', ADA: 20_000 },
  ],
  [
    'the own limit is the least',
    fresh,
    30_000,
    { limitType: 'daily', MCA: 20_000, ADA: 10_000, ctaSubText: false },
  ],
  ['the same after a change', { ...fresh, ...changed }, 30_000, { ADA: 10_000, showSlider: false }],
])('%s', (_name, changes, amount, expected) => {
  expect(weigh(changes, amount)).toMatchObject(expected);
});

test('the rules that were taken are told to whoever asks', () => {
  expect(weigh({}, 0, true).evalStack).toEqual(['DA == 0', 'ELSE::KYCLR < addCashMinAmount', 100_000, 25]);
  // The numbers after the rule are what is left of the day, the month and the own limit, in that
  // order.
  expect(weigh(fresh, 30_000, true).evalStack).toEqual([
    'ELSE::DLR >= DA && MMLR >= DA',
    ...[20_000, 50_000, 10_000],
  ]);
});

test('a limit that is used up', () => {
  // Here `availableAmount` decides: 10 is less than 25. Without limits the answer is false.
  expect(isAclAlreadyHit({ addCashMinAmount: 25, limits })).toBe(true);
  expect(isAclAlreadyHit({ addCashMinAmount: 25 })).toBe(false);
});
