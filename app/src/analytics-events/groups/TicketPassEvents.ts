import { callersPoint, eventsOf, opener } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { passSlots } from '../passSlots';

const event = eventsOf(TaxonomyJourneys.TICKET_PASS);

export const TicketPassEvents = {
  T_TICKET_PURCHASE_PASS_INITIATOR: opener(
    TaxonomyJourneys.TICKET_PASS,
    'TICKET_PURCHASE_PASS_START_INIT',
    callersPoint('journeyInitiator', 'ticket_store'),
  ),
  T_TICKET_STORE_INSUFFICIENT_BALANCE_SHOWN: event('insufficient_balance_message', passSlots, 'ticket_store'),
  T_TICKET_STORE_INSUFFICIENT_BALANCE_CANCEL_CLICKED: event(
    'insufficient_balance_error_cancel_click',
    passSlots,
    'ticket_store',
  ),
  T_TICKET_STORE_BUY_TICKET_CONFIRMATION_SHOWN: event('buy_ticket_cta_confirmation_display', passSlots),
  T_TICKET_STORE_BUY_TICKET_CONFIRMATION_BUY_CLICKED: event('buy_ticket_on_confirmation_popup', passSlots),
  T_TICKET_STORE_BUY_TICKET_CONFIRMATION_CANCEL_CLICKED: event(
    'buy_ticket_cancel_click_on_confirmation_popup',
    passSlots,
  ),
  T_TICKET_STORE_PASS_PURCHASED_SUCCESSFULLY: event('pass_purchase_success_message', passSlots),
};
