/*
 * Builds the contest filter events in two styles. The tag, view-more and similar events send the
 * match from the shared helper in str4 and the whole params in str5. The last three send the bare
 * matchId in str4 instead.
 */
import type { Slots } from '../definition';
import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { match } from '../slots';

const event = eventsOf(TaxonomyJourneys.CONTEST);

const matchAndParams: Slots = (reader, params) => ({ str4: match(reader, params), str5: params });

/**
 * str4 is therefore an object for some labels and a plain id for others. Of the events with the
 * plain id, only the apply click adds the chosen filter, in str6.
 */
export const ContestFiltersEvents = {
  T_SELECT_CONTEST_FILTER_TAG: event('select_contest_filter_tag', matchAndParams),
  T_DESELECT_CONTEST_FILTER_TAG: event('deselect_contest_filter_tag', matchAndParams),
  T_CONTEST_FILTER_VIEW_MORE_CLICK: event('contest_filter_view_more_click', matchAndParams),
  T_CONTEST_FILTER_CLEAR_CLICK: event('contest_filter_clear_click', matchAndParams),
  T_CONTEST_FILTER_APPLY_CLICK: event('contest_filter_apply_click', matchAndParams),
  T_CONTEST_FILTER_TAGS_LOADED: event('t_contest_filter_tags_loaded', matchAndParams),
  T_CLOSE_FILTER_OVERLAY: event('click_on_close_filter_contest_page', (_reader, { matchId }) => ({
    str4: matchId,
  })),
  T_APPLY_FILTER: event('click_on_apply_cta_filter_contest_page', (_reader, { matchId, selectedFilter }) => ({
    str4: matchId,
    str6: selectedFilter,
  })),
  T_CLEAR_FILTER: event('click_on_clear_cta_inside_filter_tag', (_reader, { matchId }) => ({
    str4: matchId,
  })),
};
