/*
 * Checks the plain objects that the match and contest serializers return, without any store or
 * client. One table runs a contest of each special kind through the same serializer and compares
 * only the fields which that kind adds or changes. The last test covers the opposite: an ordinary
 * contest must not carry those fields at all.
 */
import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';
import { getSerializedContest, getSerializedMatch } from './EventSerializers';

/**
 * The cast lets a case give just the fields it is about; the serializer then reads all others as
 * undefined.
 */
const serialized = (contest: Partial<ContestRecord>) => getSerializedContest(contest as ContestRecord);

test('a match says its status, whether it is joined and whether the lobby tells more about it', () => {
  const match = { matchId: 7, matchStatus: 2, isJoined: true, expertDesc: '' } as MatchRecord;
  expect(getSerializedMatch(match)).toMatchObject({
    match_ID: 7,
    match_id: 7,
    match_status: 'live',
    join_status: 1,
    match_info_on_lobby: false,
  });
});

// `toMatchObject` ignores fields that a row doesn't list. In the unlimited row `maxJoinees` 0
// becomes -1, and so do the winners and winnings that the row leaves out. In the discounted row
// the value is 49 - 39 = 10.
test.each<[string, Partial<ContestRecord>, object]>([
  [
    'commissioned',
    { isPrivate: true, revSharePerc: 10, contestTabName: 'Mega' },
    {
      contest_tab: 'Private',
      contest_tab_from_server: 'Mega',
      contest_category: 'commission_private',
      contest_is_private: true,
    },
  ],
  ['over several matches', { isParent: true }, { contest_flag: 2, contest_category: 'super_mega' }],
  [
    'part of one over several matches',
    { parentContest: {} as ContestRecord['parentContest'] },
    { contest_flag: 1, contest_category: 'bte_super_mega' },
  ],
  [
    'unlimited, against the expert',
    { contestCategoryType: 2, maxJoinees: 0 },
    { contest_size: -1, total_count_winners: -1, contest_total_winnings: -1, prize_breakup: null },
  ],
  ['against a score', { contestCategoryType: 4 }, { contest_category: 'BEAT_THE_EXPERT' }],
  [
    'with a chosen fee',
    {
      contestCategoryType: 3,
      entryFeeDetails: {
        tileNumVsEfeeMap: { 1: 25, 2: 50, 3: 100 },
        defaultTileNum: 2,
        minEntryFee: 5,
        maxEntryFee: 500,
      },
    },
    {
      tile_template: [
        { tileNo: 1, tileAmount: 25 },
        { tileNo: 2, tileAmount: 50 },
        { tileNo: 3, tileAmount: 100 },
      ],
      default_tileNo: 2,
    },
  ],
  [
    'discounted',
    { userPromoCodeId: 3, entryFee: 49, discountedEntryFee: 39 },
    { discount_code_value: 10, discount_code_validity_display: false },
  ],
])('a contest %s', (_name, contest, expected) => {
  expect(serialized(contest)).toMatchObject(expected);
});

test('an ordinary contest has no fields of the special ones', () => {
  // It has a discounted fee but no promo code id, and the id alone decides whether the discount
  // fields appear.
  const plain = serialized({ contestCategoryType: 1, entryFee: 49, discountedEntryFee: 39 });
  for (const field of ['contest_flag', 'user_promocode_id', 'discount_code_value', 'tile_template']) {
    expect(plain).not.toHaveProperty(field);
  }
  expect(plain).toMatchObject({ user_joined_teams: 0, leaderboard_id: null, ptype: '' });
});
