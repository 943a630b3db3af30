import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { AppThunk } from '@/core/store/appStore';
import { watchUser } from '@/core/store/watchUser';
import { ActionTypes } from './ActionTypes';

export const getPlayerProfile = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const hasLeft = watchUser(getState);
  dispatch({ type: ActionTypes.GET_PLAYER_DATA_STARTED });
  const profile = await ApiWrapper.CarromApi?.getPlayerProfile();
  if (hasLeft()) return;
  if (!profile || isApiError(profile)) dispatch({ type: ActionTypes.GET_PLAYER_DATA_FAILURE });
  else dispatch({ type: ActionTypes.GET_PLAYER_DATA_SUCCESS, payload: profile });
};

export const showPlayerProfile = () => ({ type: ActionTypes.SHOW_CARROM_PLAYER_PROFILE });

export const hidePlayerProfile = () => ({ type: ActionTypes.HIDE_CARROM_PLAYER_PROFILE });
