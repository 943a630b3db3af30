import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { match } from '../slots';

const event = eventsOf(TaxonomyJourneys.BUNDLE_CONTEST);

export const BundleContestEvents = {
  T_BUNDLE_CONTEST_LOAD: event('bundle_contest_load', (reader, params) => ({
    str4: match(reader, params),
    str5: params.data,
    str6: params.amounts,
  })),
  T_CLICK_ON_JOIN_BUNDLE: event('click_on_join_bundle', (reader, params) => ({
    str4: match(reader, params),
    str5: params.data,
    str6: params.amounts,
  })),
  T_BUNDLE_CROSS_CLICK: event('bundle_cross_click', (reader, params) => ({
    str4: match(reader, params),
    str5: params.data,
    str6: params.amounts,
  })),
  T_BUNDLE_CLOSE_CLICK: event('bundle_close_click', (reader, params) => ({
    str4: match(reader, params),
    str5: params.data,
    str6: params.amounts,
  })),
  T_BUNDLE_CONTEST_SELECT: event('select_contest_from_bundle', (reader, params) => ({
    str4: match(reader, params),
    str5: params.data,
    str6: params.selectedData,
  })),
  T_BUNDLE_CONTEST_DESELECT: event('unselect_contest_from_bundle', (reader, params) => ({
    str4: match(reader, params),
    str5: params.data,
    str6: params.selectedData,
  })),
  T_BUNDLE_CONTEST_SELECT_ALL: event('select_all_contest_from_bundle', (reader, params) => ({
    str4: match(reader, params),
    str5: params.data,
  })),
  T_BUNDLE_CONTEST_DESELECT_ALL: event('unselect_all_contest_from_bundle', (reader, params) => ({
    str4: match(reader, params),
    str5: params.data,
  })),
  T_BUNDLE_CONTEST_CONFIRMATION_VIEW_LOAD: event(
    'bundle_contest_confirmation_view_load',
    (reader, params) => ({ str4: match(reader, params), str5: params.data, str6: params.amounts }),
  ),
  T_BUNDLE_CONTEST_CONFIRM_CLICK: event('bundle_contest_confirm_click', (reader, params) => ({
    str4: match(reader, params),
    str5: params.data,
    str6: params.amounts,
  })),
  T_BUNDLE_CONTEST_BACK_CLICK: event('bundle_contest_back_click', (reader, params) => ({
    str4: match(reader, params),
    str5: params.data,
    str6: params.amounts,
  })),
  T_BUNDLE_CONTEST_ERROR: event('bundle_contest_error', (reader, params) => ({
    str4: match(reader, params),
    str5: params.data,
    str6: params.amounts,
  })),
  T_BUNDLE_CONTEST_ADDCASH_CLICK: event('bundle_contest_addcash_click', (reader, params) => ({
    str4: match(reader, params),
    str5: params.data,
    str6: params.amounts,
  })),
  T_BUNDLE_CONTEST_CREATE_TEAM_START: event('bundle_contest_create_team_start', (reader, params) => ({
    str4: match(reader, params),
    str5: params.data,
    str6: params.amounts,
  })),
  T_BUNDLE_CONTEST_NO_DISCOUNT: event('bundle_contest_no_discount', (reader, params) => ({
    str4: match(reader, params),
    str5: params.data,
    str6: params.amounts,
  })),
};
