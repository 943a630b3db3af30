/*
 * Stores what the notifier service sends for the zones of the app, keyed by zone id. An incoming
 * action is matched to an id by its platform and kind, and the rule for that kind decides the new
 * value from the items and the current one. A tracking event later marks the value of a single
 * zone.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { markNotifierTrackingEventSent } from '@/core/actions/notifierActions';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { IMAGE_HOST } from '@/core/constants/imageHost';
import { Notifier } from '@/core/constants/Notifier';
import { markWin } from '@/core/notifier/challengeWins';
import { ZONE_ACTIONS, ZONE_KINDS } from '@/core/notifier/zoneActions';
import { markZone, zoneRules } from '@/core/notifier/zoneRules';
import type { TopZoneItem, ZoneAction, ZoneItem, ZoneKind, ZoneValues } from '@/core/notifier/zoneTypes';
import { stored } from '../stored';

type ZoneValue = ZoneValues[ZoneKind];

/** By zone id. `selectZone` gives a zone with its type. */
type NotifierState = { zones: Record<string, ZoneValue | undefined> };

const GENERAL_BANNER = `${IMAGE_HOST}/retention/default-topzone.jpg`;
const STORE_BANNER = `${IMAGE_HOST}/retention/creatives/2020/sept/playstore-topzone.jpg`;

/** Shown until the service has sent banners. */
const defaultBanner = (imgURL: string, source: string): TopZoneItem => ({
  imgURL,
  source,
  clickAction: '',
  id: 123,
  trackingId: 123,
  trackingIdentifier: 234,
  shownEvent: false,
});

/**
 * Both platforms get their banner, whichever one the app runs on.
 */
const initialNotifierState: NotifierState = {
  zones: {
    [Notifier.android.topZone]: [defaultBanner(isPlaystoreBuild ? STORE_BANNER : GENERAL_BANNER, 'default')],
    [Notifier.ios.topZone]: [defaultBanner(GENERAL_BANNER, 'test')],
  },
};

/**
 * Inside the loop the kind is known only at run time, so the rules are called through this wide
 * type.
 */
type AnyRule = (
  items: ZoneItem[],
  current: ZoneValue | undefined,
  zoneId: string,
) => ZoneValue | null | undefined;

export const notifierReducer = createReducer(initialNotifierState, (builder) => {
  builder.addCase(ActionTypes.RESET_STORE, () => initialNotifierState);
  builder.addCase(
    ActionTypes.NOTIFIER_TRACKING_EVENT,
    (state, { payload: { zoneId }, extraData }: ReturnType<typeof markNotifierTrackingEventSent>) => {
      const { zones } = stored(state);
      const value = zones[zoneId];
      const zoneIds = Notifier[extraData.OS];
      // An empty zone has nothing to mark, and an unknown platform has no ids to compare with.
      if (value && zoneIds) {
        const marked =
          zoneId === zoneIds.challengeWon
            ? markWin(value as ZoneValues['challengeWon'])
            : markZone(value, zoneId === zoneIds.topZone);
        // Only this entry is replaced; the other zones keep their objects.
        state.zones = { ...zones, [zoneId]: marked };
      }
    },
  );
  for (const kind of ZONE_KINDS) {
    builder.addCase(ZONE_ACTIONS[kind], (state, { payload, extraData }: ZoneAction<never>) => {
      const zoneId = Notifier[extraData.OS]?.[kind];
      // The payload may be one item or a list; either way the rule gets a list.
      const items = [payload].flat();
      // An empty list changes nothing, so a default banner outlives a reply without items.
      if (!zoneId || !items.length) return;
      const { zones } = stored(state);
      const value = (zoneRules[kind] as AnyRule)(items, zones[zoneId], zoneId);
      // A rule that returns nothing leaves the zone as it is.
      if (value) state.zones = { ...zones, [zoneId]: value };
    });
  }
});
