import { httpClient } from '@/core/api/httpClient';
import { LOG_MODULES, Logger } from '@/core/logger';

/** A collector that never answers would use up the connections that the lists need. */
const PATIENCE = 10_000;

const logger = Logger(LOG_MODULES.TAXONOMY);

function canBeWritten(event: unknown) {
  try {
    JSON.stringify(event);
    return true;
  } catch {
    return false;
  }
}

/** Params may hold anything: one event that refers to itself must not hold back its whole batch for good. */
function toBody(events: readonly unknown[]) {
  try {
    return JSON.stringify({ batchEvents: events });
  } catch {
    return JSON.stringify({ batchEvents: events.filter(canBeWritten) });
  }
}

export class TaxonomySender {
  constructor(private readonly url: string) {}

  async sendTrackEvents(events: readonly unknown[], userAgent = '') {
    if (!events.length) return undefined;
    logger.log('HTTP:SENDING >>>', events.length);
    try {
      const reply = await httpClient.post(this.url, toBody(events), {
        timeout: PATIENCE,
        headers: { 'User-Agent': userAgent, 'Content-Type': 'application/json' },
        transformRequest: (body) => body,
      });
      logger.log('HTTP:SUCCESS>>>');
      return reply;
    } catch (failure) {
      logger.error('HTTP:FAILED>>>');
      throw failure;
    }
  }
}
