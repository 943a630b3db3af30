/*
 * Defines general events: taps in the lobby and bottom bar, content zones shown and clicked, and
 * messages, links and parse errors. Several builders set their own `event` name and a timestamp,
 * taken with Date.now() when the builder runs, not when the module loads. Some entries belong to
 * the GENERIC journey, others to none.
 */
import type { Slots } from '../definition';
import { eventsOf, unwrapped } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.GENERIC);
const journeyless = eventsOf();

const clicked = (label: string) => unwrapped(event(label, (_reader, params) => ({ details: params })));

/**
 * The id and str4 fall back to an empty string, so neither is ever undefined; other falsy values
 * such as 0 are replaced as well.
 */
const zoneShown: Slots = (_reader, params) => ({
  event: 'gtm.shown',
  id: params.trackingIdentifier || '',
  timestamp: Date.now(),
  str4: params.zoneId || '',
  str6: params,
});

/**
 * The two parts are joined only when both are present: 'banner' and 7 give 'banner7'. Otherwise
 * the identifier stands alone and, unlike in zoneShown, may be undefined.
 */
const zoneClicked: Slots = (_reader, params) => ({
  event: 'gtm.click',
  id:
    params.trackingIdentifier && params.trackingId
      ? `${params.trackingIdentifier}${params.trackingId}`
      : params.trackingIdentifier,
  timestamp: Date.now(),
  str6: params,
});

/**
 * An empty payload counts as absent, so the message is sent in its place.
 */
const nativeMessage: Slots = (_reader, params) => ({
  event: params.key,
  str7: params.payload || params.message,
  timestamp: Date.now(),
});

/** Queued with the record that was made of a link, or with the link's bare text. */
const deepLink: Slots = (_reader, params: unknown) => ({
  event: 'Deeplink_Received_In_RN',
  str7: typeof params === 'object' ? JSON.stringify(params) : params,
  timestamp: Date.now(),
});

export const GenericEvents = {
  E_BOTTOM_BAR_CLICKED: clicked('ft_click_bottom_bar'),
  E_SCREEN_CHANGED: event('ft_screen_changed', (_reader, params) => ({ details: params, str3: params })),
  E_LOBBY_TOP_TAB_CLICKED: clicked('ft_top_lobby_tab_clicked'),
  E_LOBBY_MATCH_TYPE_CLICKED: clicked('ft_lobby_match_type_clicked'),
  E_LOBBY_MATCH_CLICKED: clicked('ft_lobby_match_clicked'),
  E_LOBBY_CONTEST_CLICKED: clicked('ft_lobby_contest_clicked'),
  E_LOBBY_JOINED_CONTEST_CLICKED: clicked('ft_lobby_joined_contests_clicked'),
  EDS_SHOWN: unwrapped(event('EDS_SHOWN', zoneShown)),
  EDS_CLICK: unwrapped(event('EDS_CLICK', zoneClicked)),
  NATIVE_MESSAGE_RECEIVED: unwrapped(journeyless('NATIVE_MESSAGE_RECEIVED', nativeMessage)),
  DEEPLINK_RECEIVED: unwrapped(journeyless('DEEPLINK_RECEIVED', deepLink)),
  JSON_PARSE_ERROR: unwrapped(
    journeyless('JSON_PARSE_ERROR', (_reader, text: unknown) => ({ str7: text, timestamp: Date.now() })),
  ),
  E_CLICK: unwrapped(journeyless('E_CLICK', (_reader, { id }) => ({ id }))),
  CLICK_ON_UPGRADE_NOW: event('clicked_on_uprgade_now'),
  CLICK_ON_HELP_AND_SUPPORT: event('click_on_help_and_support'),
};
