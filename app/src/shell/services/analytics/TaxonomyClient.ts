/*
 * Builds a record for each queued event, keeps it in a buffer in memory and posts the buffer in
 * batches. A flush starts when the buffer reaches the current limit, every three seconds, or when
 * the app goes to the background. A batch that fails returns to the buffer in its old order, and
 * beyond twenty waiting events the oldest are lost. The initiation map lives as long as the client
 * and gives later events the journey that an earlier one opened. initializeTaxonomy must run
 * first, since it supplies the store, the device and the sender.
 */
import { AppState as AppVisibility, type NativeEventSubscription } from 'react-native';
import type {
  EventParams,
  InitiationMap,
  JourneyInitiation,
  TaxonomyEventDefinition,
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
const BATCHES_UNDER_WAY = 2;

type Item = TaxonomyEventRecord | Record<string, TaxonomyEventRecord>;
/**
 * The position is a running number given at queueing; it restores the order when failed batches
 * come back.
 */
type Waiting = { position: number; item: Item };
type Sources = {
  store: TaxonomyStoreReader;
  deviceInfo: { getInfo: () => DeviceRecord };
  nwHelper: TaxonomySender;
};

type Catalogue = Record<string, Record<string, TaxonomyEventDefinition>>;

const logger = Logger(LOG_MODULES.TAXONOMY);

/** Collects events and posts them in batches. Until it is initialized, events are dropped. */
export class TaxonomyClient {
  private readonly initiationMap: InitiationMap = {};
  private buffer: Waiting[] = [];
  private queued = 0;
  private underWay = 0;
  /**
   * Events that could not be sent wait for the timer or for a full buffer. Otherwise each new event would
   * send them again.
   */
  private limit = FLUSH_THRESHOLD;
  private sources?: Sources;
  private flushTimer?: ReturnType<typeof setInterval>;
  private visibility?: NativeEventSubscription;

  constructor(private readonly catalogue: Catalogue) {}

  /** Never fails towards the feature: an event that cannot be built is dropped. */
  queue(definition: TaxonomyEventDefinition, params?: unknown, overrides?: EventOverrides) {
    // Definitions run feature-supplied params through their own functions, so anything may throw
    // in here.
    try {
      this.take(definition, params as EventParams, overrides);
    } catch (failure) {
      logger.trace('failed to queue the event in buffer', definition?.label, failure);
    }
  }

  /** Called again after each login: waiting events and running journeys stay. */
  initializeTaxonomy(
    store: { getState: () => AppState },
    deviceInfo: Sources['deviceInfo'],
    url: string | undefined,
  ) {
    this.sources = {
      store: new TaxonomyStoreReader(store),
      deviceInfo,
      nwHelper: new TaxonomySender(url || `${DEFAULT_HOST_URL}trackdata`),
    };
    // Both are arrow function fields, so they keep their this when they are called through the
    // ports.
    connectPorts({ track: this.track, journeyDetails: this.getJourneyDetails });
    // Without this a second login would leave two intervals and two visibility listeners running.
    this.destroyFlushTimer();
    this.flushTimer = setInterval(() => this.flushTaxonomyEvents(), FLUSH_INTERVAL);
    // The system may end an app that the user has left, and what still waits is lost then.
    this.visibility = AppVisibility.addEventListener('change', (state) => {
      if (state === 'background') void this.flushTaxonomyEvents();
    });
  }

  /**
   * The sources stay, so events queued afterwards are still taken and still leave once the buffer
   * reaches the limit.
   */
  destroyFlushTimer() {
    clearInterval(this.flushTimer);
    this.visibility?.remove();
  }

  async flushTaxonomyEvents() {
    const batch = this.buffer;
    // With two batches unanswered, events stay in the buffer for a later flush.
    if (!batch.length || !this.sources || this.underWay >= BATCHES_UNDER_WAY) return;
    // The buffer is swapped before the first await, so events queued during the request go into a
    // new one and no event is in two batches.
    this.buffer = [];
    this.underWay += 1;
    const { store, nwHelper } = this.sources;
    try {
      await nwHelper.sendTrackEvents(
        batch.map(({ item }) => item),
        store.getUserAgent(),
      );
      this.limit = FLUSH_THRESHOLD;
    } catch {
      this.limit = BUFFER_CAP;
      // Another batch may have come back before this one.
      this.buffer = [...batch, ...this.buffer].sort((a, b) => a.position - b.position);
      this.capBufferSizeInMemory();
    } finally {
      this.underWay -= 1;
    }
  }

  getJourneyDetails = (journey: string): Partial<JourneyInitiation> => this.initiationMap[journey] ?? {};

  private track = (group: string, event: string, params?: unknown) => {
    const definition = this.catalogue[group]?.[event];
    if (definition) this.queue(definition, params);
    else logger.error('no such event', group, event);
  };

  private take(definition: TaxonomyEventDefinition, params: EventParams, overrides?: EventOverrides) {
    if (!this.sources) throw new Error('not initialized');
    const { store, deviceInfo } = this.sources;
    const { record, started } = buildEventRecord(definition, params, overrides, {
      reader: store,
      device: deviceInfo.getInfo(),
      journeys: this.initiationMap,
    });
    // Comes before the sendable check, because an event that is never posted may still open a
    // journey for those after it.
    if (started) this.updatePointOfInitiation(definition, started);
    if (definition.sendable?.() === false) return;

    // A tagged record is wrapped under its tag, such as { fteventdata: record }.
    const tag = definition.parentTag?.();
    this.queued += 1;
    this.buffer.push({ position: this.queued, item: tag ? { [tag]: record } : record });
    this.capBufferSizeInMemory();
    // Not awaited: the feature that queued the event doesn't wait for the network, and flushing
    // handles a failed post itself.
    if (this.buffer.length >= this.limit) this.flushTaxonomyEvents();
  }

  private updatePointOfInitiation({ journey, label }: TaxonomyEventDefinition, started: JourneyInitiation) {
    if (journey) this.initiationMap[journey] = started;
    else logger.error('updatePointOfInitiation - unmarked journey', label);
  }

  private capBufferSizeInMemory() {
    if (this.buffer.length <= BUFFER_CAP) return;
    logger.warn('too many taxonomy events in buffer');
    // A negative start keeps the end of the list: of 21 events the first is dropped.
    this.buffer = this.buffer.slice(-BUFFER_CAP);
  }
}
