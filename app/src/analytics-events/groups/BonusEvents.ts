/*
 * Defines three bonus events under the match center journey; only the release animation passes a
 * slot builder, paramsInStr2.
 */
import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { paramsInStr2 } from '../slots';

const event = eventsOf(TaxonomyJourneys.MATCH_CENTER);

export const BonusEvents = {
  T_USER_IN_BONUS_AB: event('user_in_bonus_ab'),
  T_BONUS_ANIMATION_SHOWN: event('bonus_release_animation_shown', paramsInStr2),
  T_BONUS_SUMMARY_CLICKED: event('bonus_summary_clicked'),
};
