/*
 * Defines the events around downloading a contest's teams, from the icon through the popups to the
 * download itself. A shared builder, `download`, supplies match, series and contest ids, and an
 * event adds its own fields to it.
 */
import type { Slots } from '../definition';
import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { match } from '../slots';

const event = eventsOf(TaxonomyJourneys.CONTEST);

/**
 * Returns a Slots function; the optional ofMatch contributes extra str4 fields. They are spread
 * last, so a key it shares with the ids would win. Without ofMatch the spread of undefined adds
 * nothing.
 */
const download =
  (ofMatch?: (...from: Parameters<Slots>) => object): Slots =>
  (reader, params) => ({
    str4: { match_id: params.matchId, series_id: params.seriesId, ...ofMatch?.(reader, params) },
    str6: { contest_id: params.contestId },
  });

/**
 * download() has to be called first to obtain the builder, hence the double call in
 * T_CLICK_ON_OK_CTA.
 */
export const DownloadTeamsEvents = {
  T_CLICK_ON_DOWNLOAD_TEAM_ICON: event(
    'click_on_download_team_icon_on_leaderboard_screen',
    download((reader, params) => ({ match_status: match(reader, params).match_status })),
  ),
  T_LOAD_OF_DOWNLOAD_POPUP: event('load_of_download_pop_up_leaderboard_screen', download()),
  T_CLICK_ON_DOWNLOAD_CTA_ON_DOWNLOAD_POPUP: event('click_on_download_cta_on_download_pop_up', download()),
  T_CLICK_ON_CANCEL_CTA_ON_DOWNLOAD_POPUP: event('click_on_cancel_cta_on_download_pop_up', download()),
  T_LOAD_OF_FILE_PROCESSING_POPUP: event('Load_of_file_processing_pop_up_on_leaderboard_screen', download()),
  T_LOAD_OF_FILE_DELAY_POPUP: event('load_of_file_delay_pop_up_on_leaderboard_screen', download()),
  T_CLICK_ON_OK_CTA: event('click_on_ok_cta_on_pop_up_screen', (reader, params) => ({
    ...download()(reader, params),
    str2: { pop_up_point: params.popupPoint },
  })),
  T_DOWNLOAD_TEAM: event(
    'download_team',
    download((_reader, { status }) => ({ status })),
  ),
};
