import type { Slots } from '../definition';
import { eventsOf, opener } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.OTA);

const paramsInStr6: Slots = (_reader, params) => ({ str6: params });

export const OtaEvents = {
  T_OTA_JOURNEY_INITIATOR: opener(TaxonomyJourneys.OTA, 'ota_check_inited', 'OTA_ON_MANUAL_TRIGGER'),
  T_OTA_CHECK_INITIATED: event('ota_check_inited', paramsInStr6),
  T_OTA_CHECK_OVERRULED: event('ota_check_overrulled'),
  T_OTA_CHECK_FOUND_UP_TO_DATE: event('ota_check_found_upto_date'),
  T_OTA_DOWNLOADING_PACKAGE: event('ota_downloading_package'),
  T_OTA_PACKAGE_UPDATE_IGNORED: event('ota_package_update_ignored'),
  T_OTA_PACKAGE_UPDATE_INSTALLING: event('ota_package_update_installing'),
  T_OTA_PACKAGE_UPDATE_INSTALLED: event('ota_package_update_installed'),
  T_OTA_PACKAGE_UNKNOWN_ERROR: event('ota_package_unknown_error'),
  T_OTA_RESTART_DIALOG_SHOWN: event('ota_restart_dialog_shown'),
  T_OTA_RESTART_ACCEPTED: event('ota_restart_dialog_accepted'),
  T_OTA_RESTART_TURNED_DOWN: event('ota_restart_turned_down'),
  T_OTA_LOG_UPDATED_META_DATA: event('ota_updated_meta_data', paramsInStr6),
  T_OTA_LOG_UPDATED_META_DATA_FAILED: event('ota_update_meta_data_failed', paramsInStr6),
};
