/*
 * Defines the event for the loaded lobby, which passes on the caller's hardware id.
 */
import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.APPLOAD);

export const AppLoadEvents = {
  FINAL_LOBBY_LOAD: event('appload_final_lobby_load ', (_reader, params) => ({
    str2: { hardware_id: params.hardware_id },
  })),
};
