import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { AppThunk } from '@/core/store/appStore';
import { ActionTypes } from './ActionTypes';
import { watchReplies } from './lateReplies';
import { messageOf } from './messageOf';

const watchVipInfo = watchReplies();

/** A failure shows nothing and keeps the club record that was there. */
export const getVipInfo = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isWanted = watchVipInfo(getState);
  dispatch({ type: ActionTypes.GET_VIP_INFO_START });
  try {
    const reply = await ApiWrapper.Api.fetchVipInfo();
    if (!isWanted()) return;
    if (isApiError(reply)) dispatch({ type: ActionTypes.GET_VIP_INFO_FAILURE, payload: reply.errorMessage });
    else dispatch({ type: ActionTypes.GET_VIP_INFO_SUCCESS, payload: reply });
  } catch (error) {
    dispatch({ type: ActionTypes.GET_VIP_INFO_FAILURE, payload: messageOf(error) });
  }
};
