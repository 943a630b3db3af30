import type { TaxonomyStoreReader } from '@/shell/services/analytics/TaxonomyStoreReader';

/** A record is posted as the one value under its parent tag, or as it is. */
export const FT_EVENT_DATA = 'fteventdata';
export const ORPHAN_EVENT_DATA = '';

/** What a feature queued with its event. */
export type EventParams = Record<string, unknown>;

/** How a journey began; its later events and some requests carry the pair. */
export type JourneyInitiation = { initiation_point: string; journeyId: string };
export type InitiationMap = Partial<Record<string, JourneyInitiation>>;

/** What a definition may write. `str1` is missing on purpose: the client fills it with the journey. */
export type EventFields = {
  /** the click: its params or the clicked item */
  str2?: unknown;
  /** user type, balances or a team */
  str3?: unknown;
  /** the match */
  str4?: unknown;
  /** discount or further details */
  str5?: unknown;
  /** the contest */
  str6?: unknown;
  /** raw texts and payloads */
  str7?: unknown;
  /** errors */
  str8?: unknown;
  /** replaces the client's record of the chosen sport */
  str9?: unknown;
  str10?: unknown;
  int4?: unknown;
  details?: unknown;
  id?: unknown;
  /** replaces the label */
  event?: unknown;
  /** replaces the time of queueing */
  timestamp?: number;
  club_status?: unknown;
};

/**
 * One event. A function that reads a record which the caller did not pass throws, and the client
 * drops the event. They are methods so that a definition can name the params it expects.
 */
export type TaxonomyEventDefinition = {
  label: string;
  journey?: string;
  sendable?(): boolean;
  parentTag?(): string;
  /** Merged before the caller's overrides; may look at other journeys. */
  pre?(reader: TaxonomyStoreReader, journeys: InitiationMap, params: EventParams): EventFields;
  /** Merged after them. */
  enrich?(reader: TaxonomyStoreReader, params: EventParams): EventFields;
  /** A text opens the journey anew under it; an empty one leaves it as it is. */
  initiationPoint?(journeys: InitiationMap, params: EventParams): string;
};

export type Slots = NonNullable<TaxonomyEventDefinition['enrich']>;
export type EarlySlots = NonNullable<TaxonomyEventDefinition['pre']>;
