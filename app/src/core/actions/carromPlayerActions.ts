/*
 * Loads the player's carrom profile into the store, and opens or closes the view of it. A load
 * dispatches the started action, then exactly one of success and failure, unless the user has left
 * meanwhile.
 */
import { createAction } from '@reduxjs/toolkit';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { CarromProfile } from '@/core/records/carrom';
import type { AppThunk } from '@/core/store/appStore';
import { watchUser } from '@/core/store/watchUser';
import { ActionTypes } from './ActionTypes';

export const getPlayerProfile = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Taken before the request, so that the user who asked can be compared with the one who is there
  // when the reply comes.
  const hasLeft = watchUser(getState);
  dispatch(getPlayerDataStarted());
  const profile = await ApiWrapper.CarromApi?.getPlayerProfile();
  if (hasLeft()) return;
  // Without a `CarromApi` the optional call gives undefined, which counts as a failure too.
  if (!profile || isApiError(profile)) dispatch(getPlayerDataFailure());
  else dispatch(getPlayerDataSuccess(profile));
};

export const getPlayerDataStarted = createAction(ActionTypes.GET_PLAYER_DATA_STARTED);

export const getPlayerDataSuccess = createAction<CarromProfile>(ActionTypes.GET_PLAYER_DATA_SUCCESS);

export const getPlayerDataFailure = createAction(ActionTypes.GET_PLAYER_DATA_FAILURE);

export const showPlayerProfile = createAction(ActionTypes.SHOW_CARROM_PLAYER_PROFILE);

export const hidePlayerProfile = createAction(ActionTypes.HIDE_CARROM_PLAYER_PROFILE);
