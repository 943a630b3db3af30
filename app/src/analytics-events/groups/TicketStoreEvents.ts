import { callersPoint, eventsOf, opener } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { passSlots } from '../passSlots';

const event = eventsOf(TaxonomyJourneys.TICKET_STORE);

export const TicketStoreEvents = {
  T_TICKET_STORE_INITIATOR: opener(
    TaxonomyJourneys.TICKET_STORE,
    'TICKET_STORE_START_INIT',
    callersPoint('journeyInitiator', 'click_on_promotions'),
  ),
  T_TICKET_STORE_OPENED: event('open_of_ticket_store'),
  T_TICKET_STORE_CLICKED: event('click_of_ticket_store'),
  T_TICKET_STORE_PASSES_LOADED: event('passes_loaded', passSlots),
  T_TICKET_STORE_CLICKED_ON_CHECK_VALIDITY: event('click_on_check_validity', passSlots),
  T_TICKET_STORE_PASSSES_NAVIGATED: event('click_on_swipe_arrow_or_swipe_by_user', passSlots),
  T_TICKET_STORE_CLICKED_ON_TNC: event('click_on_tnc', passSlots),
  T_TICKET_STORE_CLICKED_ON_BUY_CTA: event('click_on_buy_ticket_cta', passSlots),
  T_TICKET_STORE_TICKETS_TAB_IN_MORE_MENU_CLICKED: event('click_on_tickets_tab_in_more_menu'),
  T_TICKET_STORE_PASS_TAB_IN_MORE_MENU_CLICKED: event('click_on_pass_tab_in_more_menu'),
};
