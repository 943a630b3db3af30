/*
 * Builds the events of opening and playing videos. The entries for the places a video is opened
 * from are wrapped by `unsent` and name no slots, while those of the player itself share
 * `playback`.
 */
import type { Slots } from '../definition';
import { callersPoint, eventsOf, unsent } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { contest, match } from '../slots';

const event = eventsOf(TaxonomyJourneys.VIDEO_LINKS);
/**
 * Bound to no journey: the library event passes `callersPoint` instead.
 */
const journeyless = eventsOf();

/**
 * A slot is left out, not sent empty, when its id is missing: `{ videoId: 7, matchId: 12 }` gives
 * `str2` and `str4` but no `str6`. An id that the store doesn't know still gives an empty record.
 */
const playback: Slots = (reader, params) => ({
  str2: { videoId: params.videoId },
  ...(params.matchId ? { str4: match(reader, params) } : {}),
  ...(params.contestId ? { str6: contest(reader, params) } : {}),
});

export const VideoEvents = {
  T_VIDEO_UNKNOWN_INIT: unsent(
    event('video_opened_from_untracked_point', undefined, 'video_opened_from_untracked_point'),
  ),
  T_VIDEO_START_VIDEOS_SCREEN_INIT: unsent(
    event('video_open_screen_clicked', undefined, 'video_screen_clicked'),
  ),
  T_VIDEO_BTE_CONTEST_TILE_INIT: unsent(
    event('video_open_contest_tile', undefined, 'video_open_contest_tile'),
  ),
  T_VIDEO_BTE_CREATE_TEAM: unsent(
    event('video_open_create_team_match_preview', undefined, 'video_open_create_team_match_preview'),
  ),
  T_VIDEO_BTE_CONTEST_DETAIL: unsent(
    event('video_open_contest_detail', undefined, 'video_open_contest_detail'),
  ),
  T_VIDEO_BTE_SERIES_LEADER_BOARD: unsent(
    event('video_open_series_leaderboard', undefined, 'video_open_series_leaderboard'),
  ),
  T_VIDEO_OPEN_CLICKED: event('video_open_clicked', playback),
  T_VIDEO_LOADED: event('video_loaded', playback),
  T_VIDEO_LOAD_ERROR: event('video_load_error', playback),
  T_VIDEO_CLOSED: event('video_closed', playback),
  T_LIBRARY_OPENED: journeyless('video_library_opened', undefined, callersPoint('initiationPoint')),
};
