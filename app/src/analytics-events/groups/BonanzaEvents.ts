/*
 * Defines the events around leaderboards, from the lobby cards to the pages of a single
 * leaderboard. Lobby and contest events carry no journey, while those of the leaderboard pages
 * belong to one that a separate, unposted opener starts. The slot functions above the table are
 * shared by events that report the same things. They read only the caller's params, never the
 * store, so a param that the caller leaves out is missing from the event too.
 */
import { Leaderboard } from '@/core/constants/Leaderboard';
import type { Slots } from '../definition';
import { callersPoint, eventsOf, opener } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { sectionId } from '../slots';

/**
 * For events inside the journey.
 */
const event = eventsOf(TaxonomyJourneys.BONANZA);
/**
 * For events that can happen before a leaderboard page is opened, when there may be no journey to
 * name.
 */
const journeyless = eventsOf();

/**
 * Entries come in two forms: with id and status at the top, or with both inside
 * `leaderboardDataDO`. The helpers below accept either.
 */
type ListedLeaderboard = {
  lbId?: number;
  status?: number;
  leaderboardDataDO?: { lbId?: number; status?: number };
};

/**
 * The outer id wins. As `||` is used, an outer 0 counts as missing and the nested id is taken.
 */
const idOf = ({ lbId, leaderboardDataDO }: ListedLeaderboard) => lbId || leaderboardDataDO?.lbId;

/**
 * Looks up the outer status, then the nested one, then 0. A number that the table doesn't know
 * gives undefined instead of throwing; 51 gives 'completed'.
 */
const statusOf = ({ status, leaderboardDataDO }: ListedLeaderboard) =>
  Leaderboard.STATUS_ID[status || leaderboardDataDO?.status || 0]?.toLowerCase();

/** `oldLb` is the series leaderboard, which leaderboards over chosen matches came to replace. */
const lobbyLeaderboards: Slots = (
  _reader,
  { newLbList, oldLb }: { newLbList?: ListedLeaderboard[]; oldLb?: { seriesId?: number } },
) => {
  // Treats an empty list like a missing one, so that both fields below become null rather than an
  // empty array.
  const listed = newLbList?.length ? newLbList : undefined;
  // For one nested entry with id 7 and status 51 the list is [{ leaderboard_id: 7, status:
  // 'completed' }] and the ids are [7]. Without `oldLb` its series id is null, but the `old_lb`
  // object is still there.
  return {
    str6: {
      lb_with_status: listed?.map((each) => ({ leaderboard_id: idOf(each), status: statusOf(each) })) ?? null,
      list_leaderboard_id: listed?.map(idOf) ?? null,
      old_lb: { series_id: oldLb ? oldLb.seriesId : null },
    },
  };
};

/**
 * Keeps the `old_lb` shape of the lobby slots, so that the series id is found in the same place. A
 * missing, zero or empty id becomes null.
 */
const cardClicked: Slots = (_reader, { lbId, seriesId }) => ({
  str6: { leaderboard_id: lbId, old_lb: { series_id: seriesId || null } },
});

/**
 * Here the series goes with the match in `str4`, not under `old_lb` as for the cards.
 */
const leaderboardAndMatch: Slots = (_reader, { lbId, seriesId, matchId }) => ({
  str4: { series_id: seriesId, match_id: matchId },
  str6: { leaderboard_id: lbId },
});

/** The pages name the leaderboard's id differently. */
const leaderboardAndSport =
  (idKey: 'lbId' | 'leaderboardId' | 'leaderboard_id'): Slots =>
  (_reader, params) => ({
    str6: { leaderboard_id: params[idKey] },
    str9: { sportsType: params.sportsType },
  });

/**
 * The fields are unknown because they are only passed on under other names, never computed with.
 */
type RankedUser = { userId?: unknown; userName?: unknown; rank?: unknown; points?: unknown };

/**
 * `item` is required: without it the read throws and the client drops the event. `points` is
 * reported as `final_score`.
 */
const scoreCardClicked: Slots = (_reader, { lbId, item }: { lbId?: unknown; item: RankedUser }) => ({
  str5: { user_id: item.userId, user_name: item.userName, rank: item.rank, final_score: item.points },
  str6: { leaderboard_id: lbId },
});

/**
 * The key given to `leaderboardAndSport` must be the one that the calling page uses; a wrong one
 * raises no error and sends an undefined id. Those events also fill `str9`, which replaces the
 * client's own record of the sport. The opener has no fallback, so without `initPoint` the text is
 * empty and the journey stays as it was. The more-menu event sends `newLbList` as it comes, while
 * the lobby events reduce theirs to ids and statuses.
 */
export const BonanzaEvents = {
  T_LEADERBOARD_PAGE_INITIATOR: opener(
    TaxonomyJourneys.BONANZA,
    'leaderboard_page_init',
    callersPoint('initPoint'),
  ),
  T_LEADERBOARD_LOBBY_CTA_SHOWN: journeyless('leaderboard_lobby_cta_shown', lobbyLeaderboards),
  T_LEADERBOARD_LOBBY_CTA_CLICK: journeyless('leaderboard_lobby_cta_click', lobbyLeaderboards),
  T_LEADERBOARD_LOBBY_CARD_SHOWN: journeyless('leaderboard_lobby_card_shown', lobbyLeaderboards),
  T_CLICK_ON_LEADERBOARD_CARD: journeyless('click_on_leaderboard_card', cardClicked),
  T_CLICK_ON_LEADERBOARD_CARD_KNOW_MORE_CTA: journeyless(
    'click_on_leaderboard_card_know_more_cta',
    cardClicked,
  ),
  T_CLICK_ON_LEADERBOARD_ALL_CONTEST_WIN_CTA: journeyless(
    'click_on_leaderboard_all_contest_win_cta',
    leaderboardAndMatch,
  ),
  T_CLICK_ON_LEADERBOARD_ICON_ON_CONTEST_TILE: journeyless(
    'click_on_leaderboard_icon_on_contest_tile',
    (_reader, params) => ({
      str2: { is_new_cre_flow: Boolean(params.isNewCREFlow) },
      str4: { series_id: params.seriesId, match_id: params.matchId },
      str6: { leaderboard_id: params.lbId, contest_id: params.contestId, section_id: sectionId(params) },
    }),
  ),
  T_CLICK_ON_LEADERBOARD_ICON_ON_CONTEST_DETAILS_TILE: journeyless(
    'click_on_leaderboard_icon_on_contest_details_tile',
    leaderboardAndMatch,
  ),
  T_LOAD_OF_LEADERBOARD_PAGE: event('load_of_leaderboard_page', (_reader, params) => ({
    str6: {
      all_leaderboard_id: params.allLeaderboardId,
      leaderboard_id: params.leaderboardId,
      leaderboard_flag: 'new',
      leaderboard_label: params.leaderboardLabel,
      count_of_associated_leaderboard_shown: params.associatedLeaderboardCount,
    },
  })),
  T_PRIZE_TAB_CLICKED: event(
    'click_on_prize_tab_inside_leaderboard_page',
    leaderboardAndSport('leaderboard_id'),
  ),
  T_LB_TAB_CLICKED: event(
    'click_on_leaderboard_tab_inside_leaderboard_page',
    leaderboardAndSport('leaderboard_id'),
  ),
  T_SERIES_TAB_CLICKED: event(
    'click_on_series_tab_inside_leaderboard_page',
    leaderboardAndSport('leaderboard_id'),
  ),
  T_LOAD_OF_HOW_TO_PLAY_PAGE: event('load_of_how_to_play_page', leaderboardAndSport('lbId')),
  T_LOAD_OF_SCORE_CALCULATION_PAGE: event('load_of_score_calculation_page', leaderboardAndSport('lbId')),
  T_CLICK_ON_LB_INSIDE_MORE_MENU: event(
    'click_on_leaderboard_inside_more_menu',
    (_reader, { newLbList }) => ({ str6: { list_leaderboard_id: newLbList } }),
  ),
  T_CLICK_ON_LB_NAME_INSIDE_MORE_MENU: event(
    'click_on_leaderboard_name_inside_more_menu',
    leaderboardAndSport('lbId'),
  ),
  T_CLICK_ON_HOW_TO_PLAY: event(
    'click_on_how_to_play_inside_leaderboard_page',
    leaderboardAndSport('leaderboardId'),
  ),
  T_CLICK_ON_GO_TO_LOBBY: event(
    'click_on_go_to_lobby_inside_leaderboard_page',
    leaderboardAndSport('leaderboardId'),
  ),
  T_CLICK_ON_MATCHES_CTA_INSIDE_LB_PAGE: event(
    'click_on_matches_inside_leaderboard_page',
    leaderboardAndSport('lbId'),
  ),
  T_LOAD_OF_LEADERBOARD_MATCH_LOBBY: event('load_of_leaderboard_match_lobby', (_reader, params) => ({
    str4: { match_id: params.matchIdList },
    str6: { leaderboard_id: params.lbId },
    str9: { sportsType: params.sportsType },
  })),
  T_CLICK_ON_USER_DETAIL_SCORE_CARD: event('click_on_user_detail_score_card', scoreCardClicked),
  T_CLICK_ON_KNOW_MORE_CTA_ON_LEADERBOARD_LOBBY: journeyless(
    'click_on_know_more_cta_on_leaderboard_lobby',
    (_reader, params) => ({ str6: { leaderboard_id: params.lbId } }),
  ),
};
