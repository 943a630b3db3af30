import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';
import type { Slots } from '../definition';
import { getContestCategory, getContestPrizeType } from '../EventSerializers';
import { callersPoint, eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { boosterMatch } from '../slots';

const event = eventsOf(TaxonomyJourneys.CONTEST);
const journeyless = eventsOf();

type LoyaltyParams = {
  isVip?: unknown;
  defaultSportsType?: unknown;
  sportsType?: unknown;
  source?: unknown;
  coinInfo: { updatedCoins?: number };
  vipInfo: { amountSpent?: number; cashSpendAmountRequired?: number };
  bonusCashInfo: { bonusCashDisPercentage?: number; vipBonusCashDisPercentage?: number };
};

/** In capitals here; the bonus-cash events write "Non-VIP". */
const user =
  (further: (params: LoyaltyParams) => object): Slots =>
  (_reader, params: LoyaltyParams) => ({
    str3: { user_type: params.isVip ? 'VIP' : 'NON-VIP', ...further(params) },
    str9: { defaultSportsType: params.defaultSportsType, sportsType: params.sportsType },
  });

const coins = ({ coinInfo }: LoyaltyParams) => ({ balance: coinInfo.updatedCoins });

const spending = ({ vipInfo }: LoyaltyParams) => ({
  money_spent: vipInfo.amountSpent,
  money_needed_to_spend: vipInfo.cashSpendAmountRequired,
});

type BoosterParams = {
  perk: { id: number; name?: string; cost?: number; boosterMultiplier?: number };
  matchData: MatchRecord & { name?: string };
  contestId?: number;
  contest: ContestRecord;
};

const boosterOnContest: Slots = (reader, params: BoosterParams) => ({
  ...boosterMatch(reader, params),
  str3: {
    perkid: params.perk.id,
    booster_name: params.perk.name,
    coin_for_booster: `${params.perk.cost} coins`,
    booster_multipler_value: `${params.perk.boosterMultiplier}X`,
  },
  str6: { contest_id: params.contestId },
});

const boosterInJoinDialog: Slots = (_reader, { perk, matchData, contest }: BoosterParams) => ({
  str3: {
    perkid: perk.id,
    booster_name: perk.name,
    coin_for_booster: perk.cost,
    booster_multipler_value: contest.displayAttributes?.boosterDetails?.find(
      ({ perkId }) => perkId === perk.id,
    )?.boosterMultiplier,
  },
  str4: {
    match_id: matchData.matchId,
    match_name: matchData.name,
    series_name: matchData.seriesName,
    participation_team1: matchData.team1.name,
    participation_team2: matchData.team2.name,
    game_type: matchData.gameType,
    liquidity_type: '',
    regstarttime: matchData.matchRegStartTime,
    regendtime: matchData.matchFreezeTime,
    match_start_time: matchData.matchStartTime,
    match_end_time: '',
  },
  str6: {
    ptype: contest.prizeType ? getContestPrizeType()[contest.prizeType] : '',
    contest_size: contest.maxJoinees,
    efee: contest.entryFee,
    service_fee: contest.serviceFee,
    service_fee_type: contest.serviceFeeType,
    contest_id: contest.contestId,
    contest_category: getContestCategory(contest),
    beat_the_expert_contest_display_name: contest.contestDisplayName,
    discounted_entry_fee:
      contest.discountedEntryFee == null ? null : contest.entryFee - contest.discountedEntryFee,
  },
  str9: { sportsType: matchData.sportsType },
});

export const LoyaltyEvents = {
  T_CLICK_ON_HISTORY: journeyless('click_on_view_history_coin ', (_reader, params) => ({
    str9: { SPORTS_TYPE: params.SPORTS_TYPE },
  })),
  T_CLICK_ON_BOOSTER_JOIN_POPUP: event('click_on_booster_under_join_popup', boosterInJoinDialog),
  T_CLICK_ON_APPLY_BOOSTER_CONTEST_DETAILS: event(
    'click_on_apply_booster_under_contest_detail_screen',
    boosterOnContest,
  ),
  T_LOAD_OF_SELECT_TEAM_FOR_BOOSTER: event('Load_of_select_team_for_booster', boosterMatch),
  T_CLICK_ON_VIEW_HISTORY: event('click_on_view_history_bonus_cash', user(coins)),
  T_CLICK_VIP_ACCESS_TAG: event(
    'click_on_vip_access_tag',
    user((params) => ({ ...coins(params), ...spending(params) })),
  ),
  T_LOAD_VIP_PAGE_FROM_VIP_TAG: event('load_of_vip_page', user(spending), callersPoint('initiationPoint')),
  T_CLICK_ON_PLAY_CONTEST: event(
    'click_on_play_contest_on_bonus_cash_page',
    user(({ vipInfo }) => ({
      money_spent_to_earn_bonus_cash: vipInfo.amountSpent,
      money_to_spend_to_earn_bonus_cash: vipInfo.cashSpendAmountRequired,
    })),
  ),
  T_CLICK_ON_PLAY_NOW: event(
    'click_on_play_now_on_bonus_cash_page',
    user(({ bonusCashInfo }) => ({
      contest_join_discount: bonusCashInfo.bonusCashDisPercentage,
      vip_contest_join_discount: bonusCashInfo.vipBonusCashDisPercentage,
    })),
  ),
  T_CLICK_ON_KNOW_MORE: event(
    'click_on_know_more_vip_btn',
    user(({ source }) => ({ source })),
  ),
  T_CLICK_ON_BONUS_CASH_INFO: event('click_on_bonus_cash_info_btn', user(coins)),
};
