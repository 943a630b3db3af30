import { type ApiError, apiError, isApiError, LOST_REPLY } from './ApiError';
import type { Departure } from './Departure';

/** The service may still be at a request whose answer is lost: pauses before each look for its result. */
const PAUSES = [700, 1500];
const UNREADABLE = 9999;

type Once<Done> = {
  send: () => Promise<Done | ApiError>;
  /** What the request has brought, as far as the service knows; null when there is nothing. */
  find: () => Promise<Done | ApiError | null>;
  /** Of a request that can be called off until it leaves. */
  departure?: Departure;
  /** What the user reads when nobody can say whether the service has taken the request. */
  unclear: string;
};

/** `mayBeDone`: nobody can say yet. */
export type Outcome<Done> =
  { done: Done; refusal?: undefined } | { done?: undefined; refusal: ApiError; mayBeDone: boolean };

/** No word of the service itself: a broken line, half a reply, a gateway that gave up. */
export function isLost({ errorCode }: ApiError): boolean {
  const code = Number(errorCode);
  return Number.isNaN(code) || code === UNREADABLE || (code >= 500 && code < 600);
}

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/**
 * For what must not happen twice: sends it, and never again by itself. Without a clear answer it looks for the
 * result, and so does the next press before it sends. It looks after any refusal too: when a line breaks, phones and
 * browsers may repeat a request on their own, and the second is refused for the first, which has taken the money or the
 * last place.
 */
export async function sendOnce<Done>(
  { send, find, departure, unclear }: Once<Done>,
  mayBeDone = false,
): Promise<Outcome<Done>> {
  const nobodyKnows = { refusal: apiError(LOST_REPLY, unclear), mayBeDone: true };
  if (mayBeDone) {
    const found = await find();
    if (isApiError(found)) return nobodyKnows;
    if (found) return { done: found };
  }
  const reply = await send();
  if (!isApiError(reply)) return { done: reply };
  // The user has called it off, or the host has refused.
  if (departure && !departure.hasLeft) return { refusal: reply, mayBeDone };
  const wasLost = isLost(reply);
  let found: Done | ApiError | null = null;
  for (const time of wasLost ? PAUSES : [0]) {
    if (time) await pause(time);
    found = await find();
    if (found && !isApiError(found)) return { done: found };
    // After a look that never ended the user has waited long enough.
    if (isApiError(found) && found.errorCode === LOST_REPLY) break;
  }
  return wasLost && found ? nobodyKnows : { refusal: reply, mayBeDone: wasLost };
}
