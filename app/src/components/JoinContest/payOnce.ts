import { type ApiError, apiError, LOST_REPLY } from '@/core/api/ApiError';
import type { Departure } from '@/core/api/Departure';
import { sendOnce } from '@/core/api/sendOnce';

const UNCLEAR =
  'Your connection broke off, and we could not find out whether this went through. Please look into My Contests before you try again.';

export const unclearPayment = () => apiError(LOST_REPLY, UNCLEAR);
export const isUnclear = ({ errorMessage }: ApiError) => errorMessage === UNCLEAR;

type Purchase<Bought> = {
  send: () => Promise<Bought | ApiError>;
  /** What the payment has brought, as far as the service knows; null when there is nothing. */
  find: () => Promise<Bought | ApiError | null>;
  departure?: Departure;
};

/** `mayBePaid`: nobody can say yet whether the money has gone. */
export type Outcome<Bought> =
  { bought: Bought; refusal?: undefined } | { bought?: undefined; refusal: ApiError; mayBePaid: boolean };

/**
 * Sends one payment, and never a second by itself. Without a clear answer it looks whether the money has gone,
 * and so does the next press before it pays.
 */
export async function payOnce<Bought>(
  purchase: Purchase<Bought>,
  mayBePaid = false,
): Promise<Outcome<Bought>> {
  const outcome = await sendOnce({ ...purchase, unclear: UNCLEAR }, mayBePaid);
  if (outcome.refusal) return { refusal: outcome.refusal, mayBePaid: outcome.mayBeDone };
  return { bought: outcome.done };
}
