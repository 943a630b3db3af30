/*
 * Puts rules per path in front of an `ApiCacheStore`: the rule of a path sets the age limit when a
 * reply is written, while reads don't consult it.
 */
import type { ApiCacheStore, CachedReply } from './ApiCacheStore';

type Body = Record<string, unknown>;

/** Which replies of a path are kept, and under which key. */
export type ApiConfigObject = {
  /** Compared as exact text with the path that is requested. */
  api: string;
  getKey: (sentBody: Body) => string;
  validate: (replyBody: Body) => boolean;
  /** Hours. */
  timeDelta?: number;
};

const CACHE_KEY = 'cacheApi';

export class ApiCacheHelper {
  constructor(
    private readonly apiList: readonly ApiConfigObject[],
    private readonly store: ApiCacheStore,
  ) {
    // Names the storage entry before the first read or write can happen.
    store.updateCacheKey(CACHE_KEY);
  }

  getApiConfigObject(path: string): ApiConfigObject | undefined {
    return this.apiList.find(({ api }) => api === path);
  }

  updateCache(path: string, key: string, data: object): Promise<void> {
    // Without a rule the limit is undefined, and the store then keeps replies of any age.
    return this.store.setItem(path, key, data, this.getApiConfigObject(path)?.timeDelta);
  }

  getDataFromCache<Fallback>(
    path: string,
    key: string,
    fallback: Fallback,
  ): Promise<CachedReply | Fallback | null> {
    return this.store.getItem(path, key, fallback);
  }

  deleteFromCache(path: string, key: string, byId: boolean): Promise<void> {
    // Without `byId` the path and the key are ignored and the whole cache goes.
    return byId ? this.store.removeById(path, key) : this.store.remove();
  }
}
