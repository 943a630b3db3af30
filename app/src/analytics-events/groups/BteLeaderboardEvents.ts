/*
 * Builds the events of the BTE series leaderboard, from the opener that takes its initiation point
 * from the caller to the clicks made on the page. The two load events put the whole params into
 * str7, while the video and other-team clicks pick a single id into str4 and str5.
 */
import { callersPoint, eventsOf, opener } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.SERIES_LEADERBOARD);

/**
 * The opener is handed the journey directly, since it does not go through the bound event helper.
 * Clicks with a label alone pick nothing out of the params here.
 */
export const BteLeaderboardEvents = {
  T_BTE_SERIES_LEADERBOARD_INIT: opener(
    TaxonomyJourneys.SERIES_LEADERBOARD,
    'bte_series_leaderboard_init',
    callersPoint('journeyInitiator', 'test'),
  ),
  T_BTE_SERIES_LEADERBOARD_SCREEN_LOAD: event('bte_leaderboard_screen_load', (_reader, params) => ({
    str7: params,
  })),
  T_BTE_SERIES_LEADERBOARD_LAZY_LOAD: event('bte_leaderboard_lazy_load', (_reader, params) => ({
    str7: params,
  })),
  T_BTE_SERIES_LEADERBOARD_TAB_CLICK: event('bte_series_leaderboard_tab_click'),
  T_BTE_SERIES_LEADERBOARD_PRIZES_TAB_CLICK: event('bte_series_leaderboard_prizes_tab_click'),
  T_BTE_SERIES_LEADERBOARD_VIDEO_ICON_CLICK: event(
    'bte_series_leaderboard_video_icon_click',
    (_reader, params) => ({ str4: { videoId: params.videoId } }),
  ),
  T_BTE_SERIES_LEADERBOARD_HOWTOPLAY__CLICK: event('bte_series_leaderboard_howtoplay_click'),
  T_BTE_SERIES_LEADERBOARD_PLAYNOW__CLICK: event('bte_series_leaderboard_playnow_click'),
  T_BTE_SERIES_LEADERBOARD_OWN_TEAM__CLICK: event('bte_series_leaderboard_own_team_click'),
  T_BTE_SERIES_LEADERBOARD_OTHER_TEAM__CLICK: event(
    'bte_series_leaderboard_other_team_click',
    (_reader, params) => ({ str5: { userId: params.userId } }),
  ),
};
