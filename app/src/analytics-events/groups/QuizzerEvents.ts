import { callersPoint, eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.QUIZZER);

export const QuizzerEvents = {
  T_CLICK_ON_QUIZZER_ICON: event('click_on_quizzer_icon', undefined, callersPoint('initPoint')),
};
