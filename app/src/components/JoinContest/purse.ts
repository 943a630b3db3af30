import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Contest } from '@/core/constants/Contest';
import { hasTicket } from '@/wallet/ticketStore/ownedPasses';
import type { JoinOffer } from './openJoin';

const { BOTH, CASH } = Contest.ENTRY_TYPE;

/** The ways to pay that a contest leaves to this user: a ticket may have gone, and so may a VIP's share in coins. */
async function waysToPay({ matchId, contest }: JoinOffer): Promise<Partial<JoinOffer>> {
  if (!contest.contestId || (contest.entryType === CASH && !contest.efParts)) return {};
  const reply = await ApiWrapper.Api.getContestDetails(matchId, contest.contestId);
  if (isApiError(reply)) return {};
  const { ticketName, efParts } = reply;
  // It says that the contest takes a ticket, and not whether the user has one left.
  const isWithoutTicket = reply.entryType === BOTH && (await hasTicket(ticketName)) === false;
  const entryType = isWithoutTicket ? CASH : reply.entryType;
  return { contest: { ...contest, entryType, ticketName, efParts } };
}

async function balances({ userCoins }: JoinOffer): Promise<Partial<JoinOffer>> {
  // Without coins there has been no choice.
  if (!userCoins) return {};
  const reply = await ApiWrapper.Api.getUserCashAndCoins();
  if (isApiError(reply) || reply.balance == null || !reply.coinInfo) return {};
  return { userCash: reply.balance, userCoins: reply.coinInfo.updatedCoins };
}

/** What the user can still pay with, for a dialog that stays open after a refusal. */
export async function lookIntoPurse(offer: JoinOffer): Promise<Partial<JoinOffer>> {
  const [ways, means] = await Promise.all([waysToPay(offer), balances(offer)]);
  return { ...ways, ...means };
}
