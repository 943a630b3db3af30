import type { ContestRecord } from '@/core/records/contests';
import type { EventParams, Slots } from '../definition';
import { getSerializedContest, getSerializedMatch } from '../EventSerializers';
import { callersPoint, eventsOf, opener } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { match, paramsAndMatch, paramsInStr2, withMatch } from '../slots';

const { MATCH_CENTER, MATCH_SELECTED } = TaxonomyJourneys;
const event = eventsOf(MATCH_CENTER);
const selectionEvent = eventsOf(MATCH_SELECTED);

const everyMatch: Slots = (reader) => ({ str4: reader.getMatches().map(getSerializedMatch) });

/** A plain reload of the lobby passes nothing. */
const lobbyLoaded: Slots = (reader, params?: EventParams) => ({
  str2: { carrom_icon_shown: params?.carromButtonHMSValue },
  str4: reader.getMatches().map(getSerializedMatch),
  str8: params?.error || {},
});

const contestFlag: Slots = (_reader, params) => ({ str6: { contest_flag: params.contestFlag } });

const discountAndContestFlag: Slots = (_reader, params) => ({
  str5: { total_bte_match_win: params.totalBTEMatchWin, current_discount_amount: params.currentDiscount },
  str6: { contest_flag: params.contestFlag },
});

type JoinedContestsReply = { errorCode?: unknown; contests?: ContestRecord[] };

const joinedContests = ({ contests = [] }: JoinedContestsReply) => ({
  contests: contests.map((contest) => ({
    ...getSerializedContest(contest),
    team_ranks: contest.userJoinedTeams?.map(({ userTeamName, rank }) => ({ team_name: userTeamName, rank })),
  })),
});

/** `res` is the reply that opened the card. */
const startedMatchClicked: Slots = (reader, params) => {
  const reply = params.res as JoinedContestsReply;
  return {
    str4: match(reader, params),
    ...(reply.errorCode ? { str8: reply } : { str2: joinedContests(reply) }),
  };
};

export const MatchCenterEvents = {
  T_APP_OPENED_INITIATOR: opener(MATCH_CENTER, 'load_of_lobby_initiator', 'App Open'),
  T_CLICK_OF_HOME_INITIATOR: opener(MATCH_CENTER, 'load_of_lobby_initiator', 'Click of home'),
  T_CLICK_OF_BACK_INITIATOR: opener(MATCH_CENTER, 'load_of_lobby_initiator', 'Click of back'),
  T_ON_CONTEST_FREEZE_INITIATOR: opener(MATCH_CENTER, 'load_of_lobby_initiator', 'On contest freeze'),
  T_ON_RECEIVE_OF_REFRESH_FIXTURE_INITIATOR: opener(MATCH_CENTER, 'periodic_event', 'Periodic event'),
  T_LOAD_OF_LOBBY: event('load_of_lobby', lobbyLoaded),
  T_AVAILABLE_MATCHES_REFRESHED: event('available_matches_refreshed', everyMatch),
  T_MATCH_SELECTED_INITIATOR: selectionEvent(
    'clicked_on_match',
    (reader, params) => ({
      str4: match(reader, params),
      str6: { list_leaderboard_id: params.lbList, contest_flag: params.contestFlag },
    }),
    callersPoint('initSource'),
  ),
  T_MATCH_VIEW_MORE_SELECTOR: selectionEvent(
    'click_on_more_match_on_match_list',
    (_reader, params) => ({
      str5: { match_id_list: params.matchIdList },
      str6: { contest_flag: params.contestFlag },
    }),
    'Matches',
  ),
  T_MATCH_VIEW_LESS_SELECTOR: selectionEvent('click_view_less_on_match_list', contestFlag, 'Matches'),
  T_MATCH_CLICK_ONE_CR_ICON: selectionEvent('click_on_one_cr_i_icon', contestFlag, 'Matches'),
  T_MATCH_CLOSE_ONE_CR_ICON: selectionEvent('click_on_one_cr_i_icon_close', contestFlag, 'Matches'),
  T_MATCH_CLICK_BEAT_FOR_EXPERT: selectionEvent(
    'click_on_beat_for_expert_icon',
    discountAndContestFlag,
    'Matches',
  ),
  T_MATCH_CLOSE_BEAT_FOR_EXPERT: selectionEvent(
    'beat_for_expert_icon_closed',
    discountAndContestFlag,
    'Matches',
  ),
  T_MATCH_CLICK_ON_PRIZE_BREAKUP: selectionEvent(
    'click_on_prize_breakup_or_dropdown_on_contest_tile',
    contestFlag,
    'Matches',
  ),
  T_MATCH_CLOSE_ON_PRIZE_STRUCTURE: selectionEvent(
    'prize_structure_closed',
    discountAndContestFlag,
    'Matches',
  ),
  T_MY_MATCH_SELECTED_INITIATOR: selectionEvent('clicked_on_my_match', withMatch, 'My matches'),
  T_UPCOMING_MATCH_SWIPE: event('swipe_on_upcoming_tab', paramsInStr2),
  T_UPCOMING_MATCH_CLICK: event('click_on_upcoming_tab', paramsInStr2),
  T_LIVE_MATCH_SWIPE: event('swipe_on_live_tab', paramsInStr2),
  T_LIVE_MATCH_CLICK: event('click_on_live_tab', paramsInStr2),
  T_COMPLETED_MATCH_SWIPE: event('swipe_on_completed_tab', paramsInStr2),
  T_COMPLETED_MATCH_CLICK: event('click_on_completed_tab', paramsInStr2),
  T_MATCHES_TAB_CLICKED: event('click_on_matches_tab'),
  T_MY_MATCHES_TAB_CLICKED: event('click_on_my_matches_tab'),
  T_MATCH_CARD_CLICK_ERROR: event('match_card_click_error', (reader, params) => ({
    str2: params.res,
    str4: match(reader, params),
  })),
  T_UPCOMING_MY_MATCH_CARD_CLICKED: event('my_match_card_clicked_in_upcoming', paramsAndMatch),
  T_UPCOMING_MATCH_CARD_CLICKED: event('match_card_clicked_in_upcoming', paramsAndMatch),
  T_LIVE_MY_MATCH_CARD_CLICKED: event('my_match_card_clicked_in_live', startedMatchClicked),
  T_LIVE_MATCH_CARD_CLICKED: event('match_card_clicked_in_live', startedMatchClicked),
  T_COMPLETED_MY_MATCH_CARD_CLICKED: event('my_match_card_clicked_in_completed', startedMatchClicked),
  T_COMPLETED_MATCH_CARD_CLICKED: event('match_card_clicked_in_completed', startedMatchClicked),
  T_MAIN_TAB_SCREEN_LOADED: event('full_match_center_screen_loaded'),
  T_MAIN_TAB_SCREEN_LOADED_WITHOUT_AB: event('full_match_center_screen_loaded_without_ab'),
  T_SWITCHING_TO_FULL_MATCH_CENTER: event('switching_to_full_match_center_screen'),
  T_CLICK_ON_SPORT_TAB: event('click_on_sport_tab', paramsInStr2),
};
