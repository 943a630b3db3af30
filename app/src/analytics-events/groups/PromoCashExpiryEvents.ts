import type { Slots } from '../definition';
import { callersPoint, eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.PROMOCASH_EXPIRY_JOURNEY);

const allotment: Slots = (_reader, { amount, expiry_date }) => ({ str2: { amount, expiry_date } });

export const PromoCashExpiryEvents = {
  T_CLICK_ON_MYWALLET_ICON: event('click_on_wallet_icon_on_hud', undefined, callersPoint('initPoint')),
  T_LOAD_OF_MYWALLET_PAGE: event('load_of_wallet_page', undefined, callersPoint('initPoint')),
  T_CLICK_ON_ADDCASH_MYWALLET: event('click_on_addcash_cta_on_vpx_wallet', undefined, 'vpx_wallet'),
  T_CLICK_ON_WITHDRAW_MYWALLET: event('click_on_withdraw', undefined, 'vpx_wallet'),
  T_CLICK_ON_VIEW_TRANSACTIONS_MYWALLET: event('click_on_view_transactions', undefined, 'vpx_wallet'),
  T_CLICK_ON_PRIVATE_CONTEST_MYWALLET: event('click_on_host_wallet_transactions', undefined, 'vpx_wallet'),
  T_CLICK_ON_BONUSCASH_MYWALLET: event('click_on_bonus_cash_summary', undefined, 'vpx_wallet'),
  T_CLICK_ON_BONUS_SUMMARY_MYWALLET: event('click_on_bonus_summary', undefined, 'vpx_wallet'),
  T_CLICK_ON_BACK_MYWALLET: event('click_on_back_btn_vpx_wallet', undefined, 'vpx_wallet'),
  T_LOAD_OF_PROMOCASH_OVERLAY_MYWALLET: event(
    'load_of_promo_cash_allotment_overlay',
    allotment,
    'vpx_wallet',
  ),
  T_CLICK_OF_PROMOCASH_OVERLAY_MYWALLET: event('click_on_ok_cta_promo_cash_overlay', allotment, 'vpx_wallet'),
};
