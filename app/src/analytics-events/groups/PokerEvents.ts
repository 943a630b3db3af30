import { callersPoint, eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.POKER);

/** Stands for the whole record of the chosen sport. */
const POKER_SPORT = 400;

export const PokerEvents = {
  SWITCH_TO_POKER: event(
    'switch_to_poker',
    () => ({ str9: POKER_SPORT }),
    callersPoint('initiationPoint', 'vpx_lobby'),
  ),
};
