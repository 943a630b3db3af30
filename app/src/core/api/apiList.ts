import type { ApiConfigObject } from './ApiCacheHelper';
import { leaderboardOperations } from './operations/leaderboards';

/**
 * Replies that may be shown again when a request fails. The cache outlives the session, so nothing of a user
 * belongs here. Nor does a path whose callers test `ErrorCode`: a failure of these paths carries only
 * `errorCode`.
 */
export const apiList: readonly ApiConfigObject[] = [
  {
    api: leaderboardOperations.getSeriesLeaderboardFAQ.path,
    getKey: ({ seriesId }) => String(seriesId),
    validate: ({ faqs }) => Array.isArray(faqs),
    timeDelta: 24,
  },
];
