import { type ApiError, apiError, isApiError, LOST_REPLY } from './ApiError';
import type { Departure } from './Departure';

/**
 * Milliseconds before each look for the result of a lost answer: the service may still be working on the
 * request.
 */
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

/** `mayBeDone`: nobody knows whether the service has taken the request. */
export type Outcome<Done> =
  { done: Done; refusal?: undefined } | { done?: undefined; refusal: ApiError; mayBeDone: boolean };

/** The answer is not the service's own: a broken line, half a reply, a gateway that gave up. */
export function isLost({ errorCode }: ApiError): boolean {
  const code = Number(errorCode);
  return Number.isNaN(code) || code === UNREADABLE || (code >= 500 && code < 600);
}

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/**
 * For what must not happen twice. The request is sent once and never repeated from here: without a clear
 * answer this looks for its result, and the next press looks again before it sends. It looks after a refusal
 * as well: when a line breaks, phones and browsers may repeat a request on their own, and the repeat is
 * refused because the first one has taken the money or the last place.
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
    // This look ran into its time limit: the user has waited long enough.
    if (isApiError(found) && found.errorCode === LOST_REPLY) break;
  }
  return wasLost && found ? nobodyKnows : { refusal: reply, mayBeDone: wasLost };
}
