/*
 * Builds the challenger events, with the caller's params left unread, reduced to a tab name or
 * handed to the shared str2 builder.
 */
import { callersPoint, eventsOf, unsent } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { paramsInStr2 } from '../slots';

const event = eventsOf(TaxonomyJourneys.CHALLENGER);

/**
 * Two entries share the label click_on_challenge_icon: the first is wrapped in unsent and takes
 * its initiation point from the caller, the second names no point. The undefined in the first
 * fills the slots argument so that the point lands third.
 */
export const ChallengerEvents = {
  T_CLICK_ON_CHALLENGER_ICON_INIT: unsent(
    event('click_on_challenge_icon', undefined, callersPoint('initPoint')),
  ),
  T_CLICK_ON_CHALLENGER_ICON: event('click_on_challenge_icon'),
  T_CLICK_ON_CHALLENGE_TABS: event('click_on_challenge_tabs', (_reader, params) => ({
    str2: { tab_name: params.tabName },
  })),
  T_CLICK_ON_JOIN_CTA: event('click_on_challenge_join_cta', paramsInStr2),
  T_CLICK_ON_CHALLENGE_CHAIN_ACCORDIAN: event('click_on_challenge_chain_dropdown', paramsInStr2),
  T_MILESTONE_SUCCESS_LOAD: event('milestone_success_popup_load', paramsInStr2),
  T_CLICK_ON_HELP_ICON: event('click_on_challenge_help_icon'),
  T_TOOLTIP_LOAD: event('challenge_icon_tooltip_load'),
  T_TOOLTIP_CANCEL: event('click_on_cancel_on_challenge_icon_tooltip'),
  T_CLICK_ON_INFO_ICON: event('click_on_info_on_challenge_validity_extension'),
};
