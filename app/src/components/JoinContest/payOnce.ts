import { type ApiError, apiError, isApiError } from '@/core/api/ApiError';
import { inTime } from '@/core/api/inTime';
import { ApiErrors } from '@/core/constants/ApiErrors';
import { Error as ErrorConstants } from '@/core/constants/Error';

/** The service may still be at a payment whose answer is lost: pauses before each look for it. */
const PAUSES = [700, 1500];
/** Fingers are quick: so long the rest of a burst of presses still falls on the dialog, and not on what follows. */
const BURST = 400;
const UNREADABLE = 9999;
const UNCLEAR =
  'Your connection broke off, and we could not find out whether this went through. Please look into My Contests before you try again.';

type Purchase<Bought> = {
  send: () => Promise<Bought | ApiError>;
  /** What the payment has brought, as far as the service knows; null when there is nothing. */
  find: () => Promise<Bought | ApiError | null>;
};

/** `mayBePaid`: nobody can say yet whether the money has gone. */
export type Outcome<Bought> =
  { bought: Bought; refusal?: undefined } | { bought?: undefined; refusal: ApiError; mayBePaid: boolean };

const plainRefusals: readonly unknown[] = [
  ...Object.values(ApiErrors.CONTEST_JOIN),
  ErrorConstants.PERMISSION_ERROR.PERMISSION_DONT_DO_ERROR_CODE,
];

/** Codes that say what is missing: nothing has been paid. */
const isPlain = ({ errorCode }: ApiError) => plainRefusals.includes(Number(errorCode));

/** No word of the service itself: a broken line, half a reply, a gateway that gave up. */
export function isLost({ errorCode }: ApiError): boolean {
  const code = Number(errorCode);
  return Number.isNaN(code) || code === UNREADABLE || (code >= 500 && code < 600);
}

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

async function pay<Bought>({ send, find }: Purchase<Bought>, mayBePaid: boolean): Promise<Outcome<Bought>> {
  const unclear = { refusal: apiError(UNREADABLE, UNCLEAR), mayBePaid: true };
  if (mayBePaid) {
    const found = await inTime(find());
    if (isApiError(found)) return unclear;
    if (found) return { bought: found };
  }
  const reply = await inTime(send());
  if (!isApiError(reply)) return { bought: reply };
  if (isPlain(reply)) return { refusal: reply, mayBePaid: false };
  const wasLost = isLost(reply);
  for (const time of wasLost ? PAUSES : [0]) {
    await pause(time);
    const found = await inTime(find());
    if (isApiError(found)) return wasLost ? unclear : { refusal: reply, mayBePaid: false };
    if (found) return { bought: found };
  }
  return { refusal: reply, mayBePaid: wasLost };
}

/**
 * Sends one payment, and never a second by itself. Without a clear answer it looks whether the money has gone,
 * and so does the next press before it pays.
 */
export async function payOnce<Bought>(
  purchase: Purchase<Bought>,
  mayBePaid = false,
): Promise<Outcome<Bought>> {
  const [outcome] = await Promise.all([pay(purchase, mayBePaid), pause(BURST)]);
  return outcome;
}
