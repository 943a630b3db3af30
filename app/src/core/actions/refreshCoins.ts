import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { AppThunk } from '@/core/store/appStore';
import { watchReplies } from './lateReplies';
import { updateUserCoins } from './rootActions';

const watchCoins = watchReplies();

/** Contest cards show how much of a fee the user's coins pay. After a failure the last known coins stay. */
export const refreshCoins = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isWanted = watchCoins(getState);
  const reply = await ApiWrapper.Api.getUserCashAndCoins();
  if (isApiError(reply)) return;
  const coins = reply.coinInfo?.updatedCoins;
  if (coins !== undefined && isWanted()) dispatch(updateUserCoins(coins));
};
