/*
 * Keeps replies by path and key in a single JSON text, each stamped with the time of its write. A
 * read parses the stored text afresh and doesn't wait for queued writes. `updateCacheKey` has to
 * run first, since it names the entry that reads and writes share.
 */
import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { isRecord } from '@/core/helpers/parseRecord';
import { LOG_MODULES, Logger } from '../logger';

export type CachedReply = Record<string, unknown> & { timeStamp: number };
type Cache = { [path: string]: { [key: string]: CachedReply } };

const HOUR = 3_600_000;

const parse = (text: string | null): Cache => {
  // JSON that isn't a record counts as an empty cache, but broken JSON throws, and the callers
  // catch that.
  const cache: unknown = text ? JSON.parse(text) : {};
  return isRecord(cache) ? (cache as Cache) : {};
};

/** Keeps replies on the device as one JSON text, which outlives the process. */
export class ApiCacheStore {
  private readonly logger = Logger(LOG_MODULES.NW_CLIENT);
  private cacheKey = '';
  private lastWrite: Promise<void> = Promise.resolve();

  updateCacheKey(name: string) {
    this.cacheKey = name;
  }

  async getItem<Fallback>(
    path: string,
    key: string,
    fallback: Fallback,
  ): Promise<CachedReply | Fallback | null> {
    try {
      // The fallback stands for a missing reply only; a failed read gives null.
      return parse(await keyValueStore.getItem(this.cacheKey))[path]?.[key] ?? fallback;
    } catch (failure) {
      this.logger.error('Cache read failed', failure);
      return null;
    }
  }

  /** Also removes the path's replies that are `maxAge` hours old. */
  setItem(path: string, key: string, data: object, maxAge = Number.POSITIVE_INFINITY) {
    // Taken before the write is queued, so waiting doesn't make the reply look younger.
    const timeStamp = Date.now();
    return this.write((cache) => {
      // With a `maxAge` of 2, a reply written 7,200,000 ms ago gives 2 < 2 and is dropped.
      const kept = Object.entries(cache[path] ?? {}).filter(
        ([, reply]) => (timeStamp - reply.timeStamp) / HOUR < maxAge,
      );
      // `timeStamp` comes last, so that a field of that name in `data` can't replace it.
      cache[path] = { ...Object.fromEntries(kept), [key]: { ...data, timeStamp } };
    });
  }

  removeById(path: string, key: string) {
    return this.write((cache) => {
      delete cache[path]?.[key];
    });
  }

  /** Empties the whole cache, not just one path. */
  remove() {
    return this.write((cache) => {
      // Emptied in place, because `write` stores the very object that it handed over.
      for (const path of Object.keys(cache)) delete cache[path];
    });
  }

  /** One write after another: each starts from what the one before it has stored. */
  private write(change: (cache: Cache) => void): Promise<void> {
    this.lastWrite = this.lastWrite.then(async () => {
      const text = await keyValueStore.getItem(this.cacheKey);
      let cache: Cache = {};
      try {
        cache = parse(text);
      } catch (failure) {
        this.logger.error('Damaged cache replaced', failure);
      }
      change(cache);
      // A falsy result is logged only; the caller's promise still resolves.
      if (!(await keyValueStore.setItem(this.cacheKey, JSON.stringify(cache)))) {
        this.logger.error('Cache write failed');
      }
    });
    return this.lastWrite;
  }
}

/**
 * Shared, because the write queue belongs to an instance: two of them could overwrite each other's
 * entries.
 */
export const persistentStoreInstance = new ApiCacheStore();
