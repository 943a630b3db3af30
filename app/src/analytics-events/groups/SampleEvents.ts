import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.SAMPLE_JOURNEY_1);
const otherEvent = eventsOf(TaxonomyJourneys.SAMPLE_JOURNEY_2);

export const SampleEvents = {
  SAMPLE_EVENT1_INITIATOR: event('XXX_FLOW_INITED'),
  SAMPLE_EVENT2_CLICK_TRACKER: event('XXX_CLICKED_1'),
  SAMPLE_EVENT3_CLICK_TRACKER: event('XXX_CLICKED_2'),
  SAMPLE_EVENT4_ANOTHER_JOURNEY_INITIATOR: otherEvent('YYY_FLOW_INITED'),
  SAMPLE_EVENT5_CLICK_TRACKER: otherEvent('YYY_CLICKED_1'),
};
