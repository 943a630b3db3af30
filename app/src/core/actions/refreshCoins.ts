import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { AppThunk } from '@/core/store/appStore';
import { watchReplies } from './lateReplies';
import { updateUserCoins } from './rootActions';

const watchCoins = watchReplies();

/** Cards tell whoever has coins what these pay of a fee. A failure leaves what was known. */
export const refreshCoins = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isWanted = watchCoins(getState);
  const reply = await ApiWrapper.Api.getUserCashAndCoins();
  if (isApiError(reply)) return;
  const coins = reply.coinInfo?.updatedCoins;
  if (coins !== undefined && isWanted()) dispatch(updateUserCoins(coins));
};
