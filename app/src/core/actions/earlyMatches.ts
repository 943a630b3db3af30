import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { AsyncKeys } from '@/core/constants/AsyncKeys';

type Reply = Awaited<ReturnType<typeof ApiWrapper.Api.getInitialMatches>>;

/** Milliseconds. Somebody who has to log in by hand takes longer, and then needs fresh matches. */
const KEEPS_FOR = 15_000;

let early: { userId: string; at: number; reply: Promise<Reply> } | null = null;

/**
 * Whoever was logged in last time most likely still is. So their matches are asked for while the session is
 * still being checked, which saves a round trip.
 */
export async function askMatchesEarly() {
  const userId = await keyValueStore.getItem(AsyncKeys.USER_ID);
  if (userId) early = { userId, at: Date.now(), reply: ApiWrapper.Api.getInitialMatches() };
}

/** For a new login: the early request was sent under the session before it. */
export function dropEarlyMatches() {
  early = null;
}

/** The early answer serves once; without one, or when it has failed, the service is asked now. */
export async function takeInitialMatches(userId: number | string | undefined): Promise<Reply> {
  const asked = early;
  early = null;
  if (asked?.userId === String(userId) && Date.now() - asked.at < KEEPS_FOR) {
    const reply = await asked.reply;
    if (!isApiError(reply)) return reply;
  }
  return ApiWrapper.Api.getInitialMatches();
}
