/*
 * Turns match and contest records into the flat objects that analytics events carry. Both
 * serializers are pure: they read one record, translate numeric codes through the tables below and
 * rename fields. A contest starts from fields common to all kinds, and small helpers return either
 * extra fields or an empty object, which are spread into it. Because a later spread overwrites an
 * earlier key, the order inside the contest object matters.
 */
import { CONTEST_CATEGORY } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';

export { getSuperMegaDiscountInfo } from '@/core/helpers/contest/discounts';

/**
 * A status outside this table gives undefined rather than an error, so the event still goes on
 * without a status text.
 */
const MATCH_STATUS: Partial<Record<number, string>> = {
  1: 'upcoming',
  2: 'live',
  3: 'completed',
  4: 'abandoned',
};

const PRIZE_TYPES: Partial<Record<number, string>> = { 1: 'Practice', 2: 'Cash', 3: 'Promotional' };

/** The collector's names, which are not those of the screens. */
const CATEGORIES: Partial<Record<number, string>> = {
  1: 'Normal',
  2: 'BTE',
  3: 'BTE_CHOOSE_EFEE',
  4: 'BEAT_THE_EXPERT',
};

/**
 * Both types are derived from the functions, so a field added to or dropped from a serializer
 * changes them too.
 */
export type SerializedMatch = ReturnType<typeof getSerializedMatch>;
export type SerializedContest = ReturnType<typeof getSerializedContest>;

/**
 * The id is written under two spellings, `match_ID` and `match_id`; keep them equal. `join_status`
 * is 1 only for exactly `true`, so a missing `isJoined` counts as 0.
 */
export const getSerializedMatch = (match: MatchRecord) => ({
  match_ID: match.matchId,
  match_id: match.matchId,
  match_name: match.displayName,
  series_name: match.seriesName,
  participation_team1: match.team1?.name,
  participation_team2: match.team2?.name,
  game_type: match.gameTypeStr,
  liquidity_type: '',
  match_status: MATCH_STATUS[match.matchStatus],
  regstarttime: match.matchRegStartTime,
  regendtime: match.matchFreezeTime,
  match_start_time: match.matchStartTime,
  match_end_time: '',
  match_info_on_lobby: Boolean(match.expertDesc),
  join_status: match.isJoined === true ? 1 : 0,
  series_id: match.seriesId,
});

/**
 * Hands out the table itself, not a copy: a caller that changed it would also change `ptype` in
 * each contest serialized later.
 */
export const getContestPrizeType = () => PRIZE_TYPES;

/**
 * The checks run from the strongest to the weakest: a private contest over several matches is
 * still reported as private, and the category type counts only when none of the flags is set.
 */
export function getContestCategory(contest: ContestRecord): string | undefined {
  // A share of 0 or a missing one gives 'private'; 10 gives 'commission_private'.
  if (contest.isPrivate) return contest.revSharePerc ? 'commission_private' : 'private';
  if (contest.isParent) return 'super_mega';
  if (contest.parentContest) return 'bte_super_mega';
  return CATEGORIES[contest.contestCategoryType];
}

export const getSerializedDiscountInfo = (discount: { text: string; amount: number }) => ({
  discountedAmount: discount.amount,
  discount_status: discount.text,
});

/**
 * 2 marks the contest over several matches, 1 a part of one. For others the key is left out
 * altogether, not set to 0.
 */
function contestFlag(contest: ContestRecord) {
  if (contest.isParent) return { contest_flag: 2 };
  return contest.parentContest ? { contest_flag: 1 } : {};
}

function chosenFee({ contestCategoryType, entryFeeDetails }: ContestRecord) {
  // Both conditions are needed, as the lines below read the fee details without a check.
  if (contestCategoryType !== CONTEST_CATEGORY.BTE_VARIABLE_ENTRY || !entryFeeDetails) return {};
  // The template has three entries even without this map; their amounts are then undefined. With {
  // 1: 25, 2: 50, 3: 100 } tile 2 becomes { tileNo: 2, tileAmount: 50 }.
  const fees = entryFeeDetails.tileNumVsEfeeMap;
  return {
    max_efee: entryFeeDetails.maxEntryFee,
    min_efee: entryFeeDetails.minEntryFee,
    default_tileNo: entryFeeDetails.defaultTileNum,
    tile_template: ([1, 2, 3] as const).map((tileNo) => ({ tileNo, tileAmount: fees?.[tileNo] })),
  };
}

function promoCode(contest: ContestRecord) {
  // Without a code no discount is reported, even if the record has a discounted fee. With one,
  // fees of 49 and 39 give the value 10, and a missing discounted fee gives 0.
  if (!contest.userPromoCodeId) return {};
  return {
    user_promocode_id: contest.userPromoCodeId,
    discount_code_expiry_datetime: contest.discountEndTime,
    discount_code_validity_display: Boolean(contest.discountEndTime),
    discount_code_value: contest.entryFee - (contest.discountedEntryFee ?? contest.entryFee),
  };
}

/** An unlimited contest counts as -1, and its prize is a multiple of the fee. */
function beatTheExpert(contest: ContestRecord) {
  // Four of the keys returned here also exist among the common contest fields, and are meant to
  // replace them.
  if (contest.contestCategoryType !== CONTEST_CATEGORY.BTE) return {};
  // A multiplier of 3 is sent as [{ multiple_of_efee: 3 }]; 0 or none is sent as null.
  const multiplier = contest.prizeDetails?.multiplier;
  return {
    beat_the_expert_contest_display_name: contest.contestDisplayName,
    contest_size: contest.maxJoinees || -1,
    total_count_winners: contest.noOfWinners || -1,
    contest_total_winnings: contest.totalPrizeAmount || -1,
    prize_breakup: multiplier ? [{ multiple_of_efee: multiplier }] : null,
  };
}

/**
 * `beatTheExpert` has to be spread after the common size, winners, winnings and prize fields, or
 * those would win over its -1 values. Missing details become fixed values, such as null for the
 * leaderboard and 0 for the user's teams, while `efee_breakup` is left out without `efParts`.
 */
export const getSerializedContest = (contest: ContestRecord) => ({
  contest_tab: contest.isPrivate ? 'Private' : contest.contestTabName,
  contest_tab_from_server: contest.contestTabName,
  ptype: contest.prizeType ? PRIZE_TYPES[contest.prizeType] : '',
  efee: contest.entryFee,
  service_fee: contest.serviceFee,
  service_fee_type: contest.serviceFeeType,
  contestId: contest.contestId,
  contest_id: contest.contestId,
  joined_teams: contest.joinedTeamCount,
  prize_breakup: contest.prizeStructure ?? '',
  contest_total_winnings: contest.totalPrizeAmount,
  total_count_winners: contest.noOfWinners,
  template_id: contest.contestTemplateId,
  contest_size: contest.maxJoinees,
  displayAttributes: contest.displayAttributes ?? null,
  prizePoolType: contest.prizePoolType,
  auto_create_flag: contest.creationType,
  multiTeamJoinAllowed: contest.multiTeamJoinAllowed,
  user_joined_teams: contest.userJoinedTeams?.length ?? 0,
  contest_is_private: contest.isPrivate,
  contest_category: getContestCategory(contest),
  ...contestFlag(contest),
  creator_user_id: contest.creatorId,
  contestCategoryType: contest.contestCategoryType,
  vipExclusive: contest.vipExclusive,
  ...beatTheExpert(contest),
  ...chosenFee(contest),
  leaderboard_id: contest.lbDetails?.lbId ?? null,
  ...(contest.efParts && {
    efee_breakup: { efee_cash: contest.efParts.cash, efee_bonus_cash: contest.efParts.bonus },
  }),
  ...promoCode(contest),
});
