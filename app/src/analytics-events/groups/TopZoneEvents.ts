/*
 * Builds the click and swipe events of one journey; the initiator entry is wrapped by `unsent` and
 * names no slots.
 */
import type { EventParams, Slots } from '../definition';
import { eventsOf, unsent } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.MATCH_CENTER);

/**
 * Without params `str2` is an empty object, not undefined.
 */
const bannerOrNothing: Slots = (_reader, params?: EventParams) => ({ str2: params ?? {} });

export const TopZoneEvents = {
  T_TOP_ZONE_CLICK_INITIATOR: unsent(event('top_zone_click', undefined, 'Top Zone Click')),
  T_TOP_ZONE_CLICK: event('top_zone_click', bannerOrNothing),
  T_TOP_ZONE_SWIPE: event('top_zone_swipe', bannerOrNothing),
};
