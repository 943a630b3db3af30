/*
 * Defines the location access popup events, which share one builder for the error code. Only the
 * load event derives an initiation point, through callersPoint('journeyInitiator'); the two clicks
 * that follow pass none.
 */
import type { Slots } from '../definition';
import { callersPoint, eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.OPEN_SETTINGS_ON_PHONE);

const error: Slots = (_reader, { errorCode }) => ({ str2: { errorCode } });

export const LocationErrorEvents = {
  T_LOAD_LOCATION_ACCESS_POP_UP: event(
    'load_of_location_access_pop_up',
    error,
    callersPoint('journeyInitiator'),
  ),
  T_CLICK_ON_OPEN_SETTING_CTA_LOCATION_ACCESS: event(
    'click_on_open_setting_cta_location_access_popup',
    error,
  ),
  T_CLICK_ON_CLOSE_CTA_LOCATION_ACCESS_POPUP: event('click_on_close_cta_location_access_popup', error),
};
