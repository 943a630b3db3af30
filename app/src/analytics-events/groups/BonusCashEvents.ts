/*
 * Builds the analytics events of the bonus cash journey, tying a label to a function that picks
 * values out of the caller's params. Whatever detail an event carries goes into the str3 slot, and
 * the store reader is left unused, so the caller must pass the balance and the user type itself.
 * Two events also give an initiation point as third argument, one from the caller's params and one
 * worked out from the current route.
 */
import { Screen } from '@/core/constants/Screen';
import type { EventParams, Slots } from '../definition';
import { callersPoint, eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.BONUS_CASH_JOURNEY);

/**
 * Partial, because a tag outside these two keys has no name and the icon event then sends null:
 * tag 2 gives 'expiry', tag 5 gives null.
 */
const ICON_TAGS: Partial<Record<number, string>> = { 1: 'new', 2: 'expiry' };

const balanceOnly: Slots = (_reader, { balance }) => ({ str3: { balance } });

/**
 * Any truthy userType counts as VIP, so 1 gives 'VIP', while 0 or a missing value gives 'Non-VIP'.
 */
const userType = (params: EventParams) => (params.userType ? 'VIP' : 'Non-VIP');

export const BonusCashEvents = {
  T_CLICK_ON_BONUS_CASH_ICON: event(
    'click_on_bonus_cash_icon',
    (_reader, { tag, balance }) => ({ str3: { tag: ICON_TAGS[tag as number] ?? null, balance } }),
    callersPoint('initPoint'),
  ),
  T_BONUS_CASH_PAGE_LOADED: event(
    'bonus_cash_page_loaded',
    (_reader, params) => ({
      str3: { balance: params.balance, user_type: userType(params) },
    }),
    (params) => (params?.currentRoute === Screen.PROMOCASHEXPIRY ? 'vpx_wallet' : ''),
  ),
  T_CLICK_ON_BACK_BTN_ON_BONUS_CASH_PAGE: event('click_on_back_btn_on_bonus_cash_page', balanceOnly),
  T_BONUS_CASH_TOOLTIP_SHOWN: event('bonus_cash_tooltip_shown', (_reader, params) => ({
    str3: { tooltip_type: params.tooltipText },
  })),
  T_BONUS_CASH_OVERLAY_SHOWN: event('bonus_cash_overlay_shown', (_reader, params) => ({
    str3: { balance: params.balance, info_btn_clicked: params.infoBtnClicked },
  })),
  T_CLICK_ON_BONUS_CASH_VIDEO: event('click_on_bonus_cash_video', balanceOnly),
  T_CLICK_ON_CANCEL_VIDEO: event('click_on_cancel_video'),
  T_ON_BONUS_CASH_CTA_IN_VIDEO_OVERLAY: event('click_on_bonus_cash_cta_in_video_overlay'),
  T_CLICK_ON_BACK_BTN_ACCOUNT_HISTORY: event('click_on_back_btn_account_history', balanceOnly),
  T_CLICK_ON_MONTH_SLIDER: event('click_on_month_slider', (_reader, params) => ({
    str3: { user_type: userType(params), arrow_click: params.arrow_click, month_name: params.month_name },
  })),
  T_CLICK_ON_MONTHLY_SUMMARY: event('click_on_monthly_summary', (_reader, params) => ({
    str3: {
      user_type: userType(params),
      month_name: params.month_name,
      selected: params.selected,
      field: params.field,
    },
  })),
  T_CLICK_ON_VIP_ACCESS_TAG: event('click_on_vip_access_tag', (_reader, params) => ({
    str3: {
      balance: params.balance,
      money_spent: params.moneySpent,
      money_needed_to_spend: params.moneyNeededToSpend,
    },
  })),
  T_CLICK_ON_KNOW_MORE_VIP_BTN: event('click_on_know_more_vip_btn', (_reader, params) => ({
    str3: { source: params.source },
  })),
};
