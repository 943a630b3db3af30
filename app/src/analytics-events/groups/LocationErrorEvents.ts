import { callersPoint, eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.OPEN_SETTINGS_ON_PHONE);

export const LocationErrorEvents = {
  T_LOAD_LOCATION_ACCESS_POP_UP: event(
    'load_of_location_access_pop_up',
    (_reader, params) => ({ str2: { errorCode: params.errorCode } }),
    callersPoint('journeyInitiator'),
  ),
  T_CLICK_ON_OPEN_SETTING_CTA_LOCATION_ACCESS: event(
    'click_on_open_setting_cta_location_access_popup',
    (_reader, params) => ({ str2: { errorCode: params.errorCode } }),
  ),
  T_CLICK_ON_CLOSE_CTA_LOCATION_ACCESS_POPUP: event(
    'click_on_close_cta_location_access_popup',
    (_reader, params) => ({ str2: { errorCode: params.errorCode } }),
  ),
};
