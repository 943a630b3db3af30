import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { AsyncKeys } from '@/core/constants/AsyncKeys';

type Reply = Awaited<ReturnType<typeof ApiWrapper.Api.getInitialMatches>>;

/** Who logs in by hand meanwhile wants today's matches, not those of the start. */
const KEEPS_FOR = 15_000;

let early: { userId: string; at: number; reply: Promise<Reply> } | null = null;

/**
 * Who was logged in will most likely be again: their matches are asked for while the session is still being
 * checked, which saves one way to the service and back.
 */
export async function askMatchesEarly() {
  const userId = await keyValueStore.getItem(AsyncKeys.USER_ID);
  if (userId) early = { userId, at: Date.now(), reply: ApiWrapper.Api.getInitialMatches() };
}

/** The session has been renewed, or another user has come. */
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
