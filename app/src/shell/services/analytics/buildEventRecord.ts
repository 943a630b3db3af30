/*
 * Merges one event's record from the device, the store, the definition's own functions and the
 * caller's overrides. It also decides whether the event opens a journey, and returns that journey
 * as started without writing it to the map; the caller has to store it. The record of an opening
 * event already carries the new journey in str1.
 */
import type {
  EventFields,
  EventParams,
  InitiationMap,
  JourneyInitiation,
  TaxonomyEventDefinition,
} from '@/analytics-events/definition';
import { isIOS } from '@/core/platformName';
import type { DeviceRecord } from '../device/DeviceInfo';
import { newJourneyId } from './newJourneyId';
import type { TaxonomyStoreReader } from './TaxonomyStoreReader';

export type EventOverrides = { userId?: unknown; ssid?: unknown };

export type TaxonomyEventRecord = ReturnType<typeof deviceFields> &
  ReturnType<typeof storeFields> &
  Omit<EventFields, 'timestamp' | 'event'> & {
    /**
     * Unknown because the definition's enrichment may replace the label with a value of its own.
     */
    event: unknown;
    timestamp: number;
    channelId: number;
    str1: JourneyInitiation | Record<string, never>;
  };

const CHANNEL = { ANDROID: 2003, IOS: 2004 };

const deviceFields = (device: DeviceRecord) => ({
  osname: device.os,
  osversion: device.osVersion,
  ismobilephone: device.isMobile,
  istablet: device.isTablet,
  app_version: device.appVersion,
  model: device.model,
  vendor: device.vendor,
  displayppi: device.pixelRatio,
  hardwareid: device.uniqueId,
  bundleVersion: device.bundleVersion,
});

function storeFields(reader: TaxonomyStoreReader) {
  const geo = reader.getGeoLocation();
  return {
    appSessionId: reader.getSessionId() as unknown,
    userId: reader.getUserId() as unknown,
    geo_latitude: geo.latitude ?? '',
    geo_longitude: geo.longitude ?? '',
    geoLocState: geo.state ?? '',
    city: geo.city ?? '',
    diagonalscreensize: reader.getDiagonalScreenSize(),
    ip: reader.getIPAddress(),
    str9: { sportsType: reader.getSportsType(), defaultSportsType: reader.getDefaultSportsType() } as unknown,
  };
}

type Surroundings = { reader: TaxonomyStoreReader; device: DeviceRecord; journeys: InitiationMap };

/** Later fields win. `started` is there when the event opens its journey. */
export function buildEventRecord(
  definition: TaxonomyEventDefinition,
  params: EventParams,
  overrides: EventOverrides | undefined,
  { reader, device, journeys }: Surroundings,
): { record: TaxonomyEventRecord; started?: JourneyInitiation } {
  // Sees the journeys as they were before this event, so a point can depend on the one that is
  // running. An empty result opens nothing.
  const point = definition.initiationPoint?.(journeys, params);
  const started = point ? { initiation_point: point, journeyId: newJourneyId() } : undefined;
  // The order of the spreads is the rule: store, pre, overrides, enrich, then str1. With userId 5
  // in the store and 'x' from pre, an override of 9 gives 9, unless enrich sets userId too. A
  // falsy override is skipped and leaves the earlier value. As str1 is written last, no definition
  // can replace the journey.
  const record: TaxonomyEventRecord = {
    ...deviceFields(device),
    timestamp: Date.now(),
    event: definition.label ?? '',
    channelId: isIOS() ? CHANNEL.IOS : CHANNEL.ANDROID,
    ...storeFields(reader),
    ...definition.pre?.(reader, journeys, params),
    ...(overrides?.userId ? { userId: overrides.userId } : {}),
    ...(overrides?.ssid ? { appSessionId: overrides.ssid } : {}),
    ...definition.enrich?.(reader, params),
    str1: started ?? journeys[definition.journey ?? ''] ?? {},
  };
  return { record, started };
}
