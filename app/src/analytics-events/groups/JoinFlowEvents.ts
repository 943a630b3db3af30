/*
 * Defines the events of joining a contest: address and cash forms, join errors, and the
 * confirmation popup with its choices. Most carry a label alone; the others put error details in
 * str2, or the user type and entry fee parts in str3. The contest list and the contest detail page
 * have parallel entries that differ in their labels.
 */
import type { EventParams, Slots } from '../definition';
import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.CONTEST);

/**
 * Partial makes the lookup honest about gaps: 1 gives 'VIP', 2 gives 'Non-VIP', and any other
 * number gives undefined.
 */
const USER_TYPES: Partial<Record<number, string>> = { 1: 'VIP', 2: 'Non-VIP' };
/**
 * The cast has no effect at run time. Object keys are strings, so a userType of '1' finds 'VIP'
 * just as 1 does.
 */
const userType = (params: EventParams) => USER_TYPES[params.userType as number];

/**
 * Copies just these two fields, so whatever else the caller passes stays out of the payload.
 */
const joinError: Slots = (_reader, { errorMessage, errorCode }) => ({ str2: { errorMessage, errorCode } });

export const JoinFlowEvents = {
  T_CONTEST_ADDRESS_SUBMIT: event('address_submit_contest'),
  T_CONTEST_ADD_CASH_SUBMIT: event('proceed_to_add_cash_contest'),
  T_CONTEST_ADDRESS_SHOW: event('address_form_show_contest'),
  T_CONTEST_ADD_CASH_SHOW: event('add_cash_show_contest'),
  T_CONTEST_JOIN_ERROR: event('join_error_contest', joinError),
  T_CONTEST_DETAIL_ADDRESS_SUBMIT: event('address_submit_contest_detail'),
  T_CONTEST_DETAIL_ADD_CASH_SUBMIT: event('proceed_to_add_cash_contest_detail'),
  T_CONTEST_DETAIL_ADDRESS_SHOW: event('address_form_show_contest_detail'),
  T_CONTEST_DETAIL_ADD_CASH_SHOW: event('add_cash_show_contest_details'),
  T_CONTEST_DETAIL_JOIN_ERROR: event('join_error_contest_detail', joinError),
  T_JOIN_MODAL_CLOSED: event('join_modal_closed', (_reader, params) => ({
    str3: { user_type: userType(params) },
  })),
  T_ADDRESS_MODAL_CLOSED: event('address_modal_closed'),
  T_FORCE_JOIN_MODAL_CLOSED: event('force_join_modal_closed'),
  T_ADD_CASH_MODAL_CLOSED: event('add_cash_modal_closed'),
  T_JOIN_NOW_CLICKED: event('join_now_clicked', (_reader, params) => ({
    str3: {
      user_type: userType(params),
      efee_cash: params.efeeCash,
      efee_coin: params.efeeCoin,
      efee_tckt: params.efeeTicket,
    },
  })),
  T_PRIVATE_CONTEST_JOIN_NOW_CLICKED: event('private_contest_join_now_clicked'),
  T_FORCE_JOIN_CLICKED: event('force_join_clicked'),
  T_LOAD_OF_JOIN_CONFIRMATION_POPUP: event('load_of_join_confirmation_popup', (_reader, params) => ({
    str3: { user_type: userType(params) },
  })),
  T_CLICK_ON_JOIN_MODE: event('click_on_join_mode', (_reader, params) => ({
    str3: {
      user_type: userType(params),
      selected_field: params.selectedField,
      efee_cash: params.efeeCash,
      efee_coin: params.efeeCoin,
      efee_tckt: params.efeeTicket,
    },
  })),
};
