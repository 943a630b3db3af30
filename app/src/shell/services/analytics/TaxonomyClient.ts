import {
  type EventParams,
  FT_EVENT_DATA,
  type InitiationMap,
  type JourneyInitiation,
  type TaxonomyEventDefinition,
} from '@/analytics-events/definition';
import { DEFAULT_HOST_URL } from '@/core/constants/buildSettings';
import { LOG_MODULES, Logger } from '@/core/logger';
import { connectPorts } from '@/core/ports';
import type { AppState } from '@/core/store/appStore';
import type { DeviceRecord } from '../device/DeviceInfo';
import { buildEventRecord, type EventOverrides, type TaxonomyEventRecord } from './buildEventRecord';
import { TaxonomySender } from './TaxonomySender';
import { TaxonomyStoreReader } from './TaxonomyStoreReader';

const FLUSH_THRESHOLD = 10;
const BUFFER_CAP = 20;
const FLUSH_INTERVAL = 3000;

type Item = TaxonomyEventRecord | { [FT_EVENT_DATA]: TaxonomyEventRecord };
type Waiting = { position: number; item: Item };
type Sources = {
  reader: TaxonomyStoreReader;
  deviceInfo: { getInfo: () => DeviceRecord };
  sender: TaxonomySender;
};

type Catalogue = Record<string, Record<string, TaxonomyEventDefinition>>;

const logger = Logger(LOG_MODULES.TAXONOMY);

/** Collects events and posts them in batches. Until it is initialized, events are dropped. */
export class TaxonomyClient {
  private readonly journeys: InitiationMap = {};
  private buffer: Waiting[] = [];
  private queued = 0;
  private sources?: Sources;
  private timer?: ReturnType<typeof setInterval>;
  private disconnect?: () => void;

  constructor(private readonly catalogue: Catalogue) {}

  /** Again after a login: what waits and the running journeys stay. */
  initializeTaxonomy(
    store: { getState: () => AppState },
    deviceInfo: Sources['deviceInfo'],
    url: string | undefined,
  ) {
    this.sources = {
      reader: new TaxonomyStoreReader(store),
      deviceInfo,
      sender: new TaxonomySender(url || `${DEFAULT_HOST_URL}trackdata`),
    };
    this.disconnect = connectPorts({ track: this.track, journeyDetails: this.getJourneyDetails });
    clearInterval(this.timer);
    this.timer = setInterval(() => this.flushTaxonomyEvents(), FLUSH_INTERVAL);
  }

  /** From here on events are dropped, as before the start. */
  stop() {
    clearInterval(this.timer);
    this.disconnect?.();
    this.sources = undefined;
  }

  /** Never fails towards the feature: an event that cannot be built is dropped. */
  queue(definition: TaxonomyEventDefinition, params?: unknown, overrides?: EventOverrides) {
    try {
      this.take(definition, params as EventParams, overrides);
    } catch (failure) {
      logger.trace('failed to queue the event in buffer', definition?.label, failure);
    }
  }

  getJourneyDetails = (journey: string): Partial<JourneyInitiation> => this.journeys[journey] ?? {};

  async flushTaxonomyEvents() {
    const batch = this.buffer;
    if (!batch.length || !this.sources) return;
    this.buffer = [];
    const { reader, sender } = this.sources;
    try {
      await sender.sendTrackEvents(
        batch.map(({ item }) => item),
        reader.getUserAgent(),
      );
    } catch {
      // Another batch may have come back before this one.
      this.buffer = [...batch, ...this.buffer].sort((a, b) => a.position - b.position);
      this.capBuffer();
    }
  }

  private track = (group: string, event: string, params?: unknown) => {
    const definition = this.catalogue[group]?.[event];
    if (definition) this.queue(definition, params);
    else logger.error('no such event', group, event);
  };

  private take(definition: TaxonomyEventDefinition, params: EventParams, overrides?: EventOverrides) {
    if (!this.sources) return;
    const { reader, deviceInfo } = this.sources;
    const { record, started } = buildEventRecord(definition, params, overrides, {
      reader,
      device: deviceInfo.getInfo(),
      journeys: this.journeys,
    });
    if (started) this.startJourney(definition, started);
    if (definition.sendable?.() === false) return;

    const wrapped = definition.parentTag?.() === FT_EVENT_DATA;
    this.queued += 1;
    this.buffer.push({ position: this.queued, item: wrapped ? { [FT_EVENT_DATA]: record } : record });
    this.capBuffer();
    if (this.buffer.length >= FLUSH_THRESHOLD) this.flushTaxonomyEvents();
  }

  private startJourney({ journey, label }: TaxonomyEventDefinition, started: JourneyInitiation) {
    if (journey) this.journeys[journey] = started;
    else logger.error('updatePointOfInitiation - unmarked journey', label);
  }

  private capBuffer() {
    if (this.buffer.length <= BUFFER_CAP) return;
    logger.warn('too many taxonomy events in buffer');
    this.buffer = this.buffer.slice(-BUFFER_CAP);
  }
}
