import type { ApiConfigObject } from './ApiCacheHelper';
import { leaderboardOperations } from './operations/leaderboards';

/**
 * Replies that may be shown again when a request fails. The cache outlives the session: nothing of a
 * user belongs here, nor a path whose callers test `ErrorCode`, which a failure of these doesn't have.
 */
export const apiList: readonly ApiConfigObject[] = [
  {
    api: leaderboardOperations.getSeriesLeaderboardFAQ.path,
    getKey: ({ seriesId }) => String(seriesId),
    validate: ({ faqs }) => Array.isArray(faqs),
    timeDelta: 24,
  },
];
