/*
 * Defines the footer icon taps as MATCH_CENTER events that carry no slots of their own, except the
 * carrom icon, which adds its sports type in str9.
 */
import { BaseConstants } from '@/core/constants/BaseConstants';
import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.MATCH_CENTER);

export const FooterEvents = {
  T_HOME_CLICKED: event('home_icon_clicked'),
  T_MY_ACCOUNT_CLICKED: event('my_account_icon_clicked'),
  T_BAF_CLICKED: event('baf_icon_clicked'),
  T_PROMOTIONS_CLICKED: event('promotions_icon_clicked'),
  T_MORE_CLICKED: event('more_icon_clicked'),
  T_CARROM_CLICKED: event('click_on_carrom_icon', () => ({
    str9: { sportsType: BaseConstants.SPORTS_TYPE.CARROM },
  })),
};
