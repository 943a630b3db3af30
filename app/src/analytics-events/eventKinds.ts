import {
  type EventParams,
  FT_EVENT_DATA,
  ORPHAN_EVENT_DATA,
  type Slots,
  type TaxonomyEventDefinition,
} from './definition';
import type { TaxonomyJourney } from './journeys';

/** Where a journey starts: a fixed text, or one that depends on what the caller passed. */
type InitiationPoint = string | ((params?: EventParams) => string);

const yes = () => true;
const no = () => false;
const ftEventData = () => FT_EVENT_DATA;
const orphan = () => ORPHAN_EVENT_DATA;

const initiationPoint = (point: InitiationPoint): TaxonomyEventDefinition['initiationPoint'] =>
  typeof point === 'string' ? () => point : (_journeys, params) => point(params);

/**
 * The usual event of a journey: posted, wrapped, with the slots that it fills.
 * With a point it opens its journey anew.
 */
export function eventsOf(journey?: TaxonomyJourney) {
  return (label: string, slots?: Slots, point?: InitiationPoint): TaxonomyEventDefinition => ({
    label,
    ...(journey && { journey }),
    sendable: yes,
    parentTag: ftEventData,
    ...(slots && { enrich: slots }),
    ...(point !== undefined && { initiationPoint: initiationPoint(point) }),
  });
}

/** Opens a journey and is never posted itself. */
export const opener = (
  journey: TaxonomyJourney,
  label: string,
  point: InitiationPoint,
): TaxonomyEventDefinition => ({
  label,
  journey,
  sendable: no,
  parentTag: orphan,
  initiationPoint: initiationPoint(point),
});

export const unsent = (event: TaxonomyEventDefinition): TaxonomyEventDefinition => ({
  ...event,
  sendable: no,
});

/** Posted as it is. */
export const unwrapped = (event: TaxonomyEventDefinition): TaxonomyEventDefinition => ({
  ...event,
  parentTag: orphan,
});

/** The point that the caller names under `key`; without one `otherwise`, where an empty text opens nothing. */
export const callersPoint =
  (key: string, otherwise = '') =>
  (params?: EventParams) =>
    String(params?.[key] || otherwise);
