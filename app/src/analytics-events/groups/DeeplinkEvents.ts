/*
 * Defines the events for entering the app through a link, passing the link's params on in the
 * payload. An entry that opens a specific part of the app, such as contests or adding cash, is
 * built on that part's own journey instead of DEEPLINK. linkPoint derives the initiation point
 * from params.source: 'sms' gives 'deeplink_init_sms', and a missing source gives
 * 'deeplink_init_'.
 */
import type { EventParams } from '../definition';
import { eventsOf, unsent } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { paramsInStr2 } from '../slots';

const { DEEPLINK, MATCH_CENTER, ADD_CASH, CONTEST, JOIN_ON_INVITE, CREATE_TEAM_EVENTS } = TaxonomyJourneys;
const event = eventsOf(DEEPLINK);

/** A link always opens its journey anew, even from an unknown source. */
const linkPoint = (params?: EventParams) => `deeplink_init_${params?.source ?? ''}`;

/**
 * Promotions, BAF and my account stay on the DEEPLINK journey and pass no linkPoint. The landing
 * event builds a point of the same form, but from sourceOfInvocation, and puts the params into
 * str3.
 */
export const DeeplinkEvents = {
  T_DEEPLINK_APP_LAUNCH_INITIATOR: unsent(
    event('deeplinik_initiated_on_app_launch', paramsInStr2, linkPoint),
  ),
  T_DEEPLINK_APP_RUNNING_INITIATOR: unsent(
    event('deeplinik_initiated_on_app_running', paramsInStr2, linkPoint),
  ),
  T_DEEPLINK_MATCH_CENTER_INITIATOR: eventsOf(MATCH_CENTER)(
    'lobby_initiated_via_deeplink',
    paramsInStr2,
    linkPoint,
  ),
  T_DEEPLINK_ADD_CASH_INITIATOR: eventsOf(ADD_CASH)(
    'add_cash_initiated_via_deeplink',
    paramsInStr2,
    linkPoint,
  ),
  T_DEEPLINK_CONTEST_INITIATOR: eventsOf(CONTEST)('contest_initiated_via_deeplink', paramsInStr2, linkPoint),
  T_DEEPLINK_INVITE_CONTEST_INITIATOR: eventsOf(JOIN_ON_INVITE)(
    'invite_contest_initiated_via_deeplink',
    paramsInStr2,
    linkPoint,
  ),
  T_DEEPLINK_PROMOTIONS_INITIATOR: event('promotions_initiated_via_deeplink', paramsInStr2),
  T_DEEPLINK_BAF_INITIATOR: event('baf_initiated_via_deeplink', paramsInStr2),
  T_DEEPLINK_MY_ACCOUNT_INITIATOR: event('my_account_initiated_via_deeplink', paramsInStr2),
  T_DEEPLINK_CREATE_TEAM_EVENTS_INITIATOR: eventsOf(CREATE_TEAM_EVENTS)(
    'create_team_events_initiated_via_deeplink',
    paramsInStr2,
    linkPoint,
  ),
  T_DEEPLINK_LAND_ON_INTENDED_SCREEN: event(
    'deepLinking/landedOnIntendedScreen',
    (_reader, params) => ({ str3: params }),
    (params) => `deeplink_init_${params?.sourceOfInvocation ?? ''}`,
  ),
};
