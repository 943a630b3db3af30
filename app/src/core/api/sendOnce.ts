import { type ApiError, isApiError } from './ApiError';
import { inTime } from './inTime';

/** The service may still be at a request whose answer is lost: pauses before each look for its result. */
const PAUSES = [700, 1500];
const SEARCH_TIME = 10_000;
const UNREADABLE = 9999;

type Once<Done> = {
  send: () => Promise<Done | ApiError>;
  /** What the request has brought, as far as the service knows; null when there is nothing. */
  find: () => Promise<Done | ApiError | null>;
};

/** `mayBeDone`: nobody can say whether the service has taken the request. */
export type Outcome<Done> =
  { done: Done; refusal?: undefined } | { done?: undefined; refusal: ApiError; mayBeDone: boolean };

/** No word of the service itself: a broken line, half a reply, a gateway that gave up. */
export function isLost({ errorCode }: ApiError): boolean {
  const code = Number(errorCode);
  return Number.isNaN(code) || code === UNREADABLE || (code >= 500 && code < 600);
}

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/**
 * For what must not happen twice. Without an answer it looks for the result instead of sending again. It looks
 * after a refusal too: when a line breaks, phones and browsers may repeat a request by themselves, and the second
 * is refused for the first.
 */
export async function sendOnce<Done>({ send, find }: Once<Done>): Promise<Outcome<Done>> {
  const reply = await inTime(send());
  if (!isApiError(reply)) return { done: reply };
  const wasLost = isLost(reply);
  for (const time of wasLost ? PAUSES : [0]) {
    await pause(time);
    const found = await inTime(find(), SEARCH_TIME);
    if (isApiError(found)) break;
    if (found) return { done: found };
  }
  return { refusal: reply, mayBeDone: wasLost };
}
