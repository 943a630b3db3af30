import { eventsOf } from '../eventKinds';

const event = eventsOf();

export const PickerEvents = {
  LOCATION_N_PICKER_AB_PATH: event('vpx_location_n_phone_picker_path'),
};
