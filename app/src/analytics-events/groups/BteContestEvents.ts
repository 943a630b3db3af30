/*
 * Builds the BTE contest events, most of them filling their slots from the match and the contest
 * through one shared helper. Two journeys are in play: the match previews are filed under team
 * creation, the rest under contest.
 */
import type { Slots } from '../definition';
import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { withMatchAndContest } from '../slots';

const event = eventsOf(TaxonomyJourneys.CONTEST);
const previewEvent = eventsOf(TaxonomyJourneys.CREATE_TEAM_EVENTS);

/**
 * The helper is spread last, so a str2 of its own would replace params.data.
 */
const prizeStructureClicked: Slots = (reader, params) => ({
  str2: params.data,
  ...withMatchAndContest(reader, params),
});

/**
 * The expert team click sends the whole params in one slot, str3 when errorMessage is truthy and
 * str2 otherwise, so the two outcomes never fill the same slot.
 */
export const BteContestEvents = {
  T_BTE_CONTEST_CARD_CLICK: event('bte_contest_card_click', withMatchAndContest),
  T_BTE_CONTEST_CARD_SERIES_LEADERBOARD_CLICK: event('bte_contest_card_series_lb_click', withMatchAndContest),
  T_BTE_CONTEST_DETAIL_CARD_SERIES_LEADERBOARD_CLICK: event(
    'bte_contest_detail_card_series_lb_click',
    withMatchAndContest,
  ),
  T_BTE_VIDEO_LINK_CLICK: event('click_on_video_icon_on_bte_contest_tile'),
  T_BTE_PRIZE_STRUCTURE_CLICK: event(
    'click_on_prize_breakup_or_Dropdown_on_contest_tile',
    prizeStructureClicked,
  ),
  T_BTE_CONTEST_DETAIL_PRIZE_STRUCTURE_CLICK: event(
    'click_on_prize_breakup_or_Dropdown_on_contest_detail_tile',
    prizeStructureClicked,
  ),
  T_BTE_EXPERT_TEAM_CLICK: event('experts_team_clicked', (_reader, params) =>
    params.errorMessage ? { str3: params } : { str2: params },
  ),
  T_BTE_MATCH_PREVIEW_CLICK: previewEvent('click_on_match_preview', withMatchAndContest),
  T_BTE_LIVE_MATCH_PREVIEW_CLICK: previewEvent('click_on_cricbuzz_live_preview', withMatchAndContest),
};
