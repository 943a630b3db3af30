import { type ApiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { TicketPass, UserPass } from '@/core/records/money';

/** More than anybody owns. */
const ALL = 100;

/** Passes that a user has: one that isn't among them yet has come since. */
export type OwnedPasses = ReadonlySet<string>;

const keyOf = ({ name, issuedOn }: UserPass) => `${issuedOn} ${name}`;

export async function ownedPasses(): Promise<OwnedPasses | ApiError> {
  const reply = await ApiWrapper.Api.getUserTickets(0, ALL);
  return isApiError(reply) ? reply : new Set(reply.map(keyOf));
}

/** Whether the user has such a ticket left; undefined when nobody can say. */
export async function hasTicket(wanted: string | undefined): Promise<boolean | undefined> {
  const reply = await ApiWrapper.Api.getUserTickets(0, ALL);
  if (isApiError(reply)) return undefined;
  return reply.some(
    ({ ticketName, status, ticketsRemaining }) => ticketName === wanted && !!status && ticketsRemaining > 0,
  );
}

/** Whether a payment for `bought` has brought it; another pass `onSale` may have been bought since, or a ticket won. */
export async function findBought(
  bought: TicketPass,
  { before, onSale }: { before: OwnedPasses; onSale: readonly TicketPass[] },
): Promise<{ message: string } | ApiError | null> {
  const reply = await ApiWrapper.Api.getUserTickets(0, ALL);
  if (isApiError(reply)) return reply;
  const isOnSale = (name: string) => onSale.some((pass) => pass.name === name);
  const isAnother = ({ name, ticketsIssued }: UserPass) =>
    name !== bought.name && (isOnSale(name) || Number(ticketsIssued) !== Number(bought.noOfTickets));
  const isThere = reply.some((pass) => !before.has(keyOf(pass)) && !isAnother(pass));
  return isThere ? { message: 'Your tickets are ready' } : null;
}
