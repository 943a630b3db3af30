import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { Means } from './openJoin';

/** What the user can still pay with, for a dialog that stays open after a refusal. */
export async function lookIntoPurse({ userCoins }: Means): Promise<Partial<Means>> {
  // Without coins there has been no choice.
  if (!userCoins) return {};
  const reply = await ApiWrapper.Api.getUserCashAndCoins();
  if (isApiError(reply) || reply.balance == null || !reply.coinInfo) return {};
  return { userCash: reply.balance, userCoins: reply.coinInfo.updatedCoins };
}
