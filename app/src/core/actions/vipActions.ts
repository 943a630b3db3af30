/*
 * Fetches the club record in a thunk that announces its start and then reports success or failure.
 * An API error that comes back as a reply and an exception both end in the failure action, reduced
 * to their message.
 */
import { createAction } from '@reduxjs/toolkit';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { VipClubInfo } from '@/core/records/money';
import type { AppThunk } from '@/core/store/appStore';
import { ActionTypes } from './ActionTypes';
import { watchReplies } from './lateReplies';
import { messageOf } from './messageOf';

const watchVipInfo = watchReplies();

/** A failure shows nothing and keeps the club record that was there. */
export const getVipInfo = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isWanted = watchVipInfo(getState);
  dispatch(getVipInfoStart());
  try {
    const reply = await ApiWrapper.Api.fetchVipInfo();
    // A reply that is no longer wanted ends here, error or not, so nothing follows the start
    // action.
    if (!isWanted()) return;
    if (isApiError(reply)) dispatch(getVipInfoFailure(reply.errorMessage));
    else dispatch(getVipInfoSuccess(reply));
  } catch (error) {
    dispatch(getVipInfoFailure(messageOf(error)));
  }
};

export const getVipInfoStart = createAction(ActionTypes.GET_VIP_INFO_START);

export const getVipInfoSuccess = createAction<VipClubInfo>(ActionTypes.GET_VIP_INFO_SUCCESS);

export const getVipInfoFailure = createAction<string>(ActionTypes.GET_VIP_INFO_FAILURE);
