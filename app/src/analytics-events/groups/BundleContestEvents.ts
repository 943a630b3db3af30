/*
 * Builds the events of the bundle contest flow out of three layered slot builders. The base one
 * puts the match in str4 and the caller's data in str5; the other two add str6, holding either the
 * amounts or the selected data. The builder an event gets therefore decides what the caller must
 * pass beside data.
 */
import type { Slots } from '../definition';
import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { match } from '../slots';

const event = eventsOf(TaxonomyJourneys.BUNDLE_CONTEST);

const bundle: Slots = (reader, params) => ({ str4: match(reader, params), str5: params.data });
/**
 * Built on the base, so a change to the base reaches the offer and selection events as well.
 */
const offer: Slots = (reader, params) => ({ ...bundle(reader, params), str6: params.amounts });
/**
 * Fills the same slot as the offer's amounts with other content, so the label is needed to know
 * what str6 holds.
 */
const chosen: Slots = (reader, params) => ({ ...bundle(reader, params), str6: params.selectedData });

/**
 * The select-all and deselect-all events use the base alone and send no str6.
 */
export const BundleContestEvents = {
  T_BUNDLE_CONTEST_LOAD: event('bundle_contest_load', offer),
  T_CLICK_ON_JOIN_BUNDLE: event('click_on_join_bundle', offer),
  T_BUNDLE_CROSS_CLICK: event('bundle_cross_click', offer),
  T_BUNDLE_CLOSE_CLICK: event('bundle_close_click', offer),
  T_BUNDLE_CONTEST_SELECT: event('select_contest_from_bundle', chosen),
  T_BUNDLE_CONTEST_DESELECT: event('unselect_contest_from_bundle', chosen),
  T_BUNDLE_CONTEST_SELECT_ALL: event('select_all_contest_from_bundle', bundle),
  T_BUNDLE_CONTEST_DESELECT_ALL: event('unselect_all_contest_from_bundle', bundle),
  T_BUNDLE_CONTEST_CONFIRMATION_VIEW_LOAD: event('bundle_contest_confirmation_view_load', offer),
  T_BUNDLE_CONTEST_CONFIRM_CLICK: event('bundle_contest_confirm_click', offer),
  T_BUNDLE_CONTEST_BACK_CLICK: event('bundle_contest_back_click', offer),
  T_BUNDLE_CONTEST_ERROR: event('bundle_contest_error', offer),
  T_BUNDLE_CONTEST_ADDCASH_CLICK: event('bundle_contest_addcash_click', offer),
  T_BUNDLE_CONTEST_CREATE_TEAM_START: event('bundle_contest_create_team_start', offer),
  T_BUNDLE_CONTEST_NO_DISCOUNT: event('bundle_contest_no_discount', offer),
};
