import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Contest } from '@/core/constants/Contest';
import type { JoinOffer } from './openJoin';

/** The ways to pay that a contest leaves to this user: a ticket may have gone, and so may a VIP's share in coins. */
async function waysToPay({ matchId, contest }: JoinOffer): Promise<Partial<JoinOffer>> {
  if (!contest.contestId || (contest.entryType === Contest.ENTRY_TYPE.CASH && !contest.efParts)) return {};
  const reply = await ApiWrapper.Api.getContestDetails(matchId, contest.contestId);
  if (isApiError(reply)) return {};
  const { entryType, ticketName, efParts } = reply;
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
