/*
 * Fetches the profile of one player in one match and stores the outcome. `getPlayerProfile`
 * announces the start, then hands whatever the API resolved to on to the success action, while a
 * thrown error ends up as text in the error action.
 */
import { createAction } from '@reduxjs/toolkit';
import type { ApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { PlayerProfile } from '@/core/records/players';
import type { AppThunk } from '@/core/store/appStore';
import { ActionTypes } from './ActionTypes';
import { watchReplies } from './lateReplies';
import { messageOf } from './messageOf';

const watchProfile = watchReplies();

/** A failed reply is stored in place of the profile; nobody sees a message. */
export const getPlayerProfile =
  (matchId: number, playerId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Match and player together form the key, because the same player can be asked for in
    // different matches.
    const isWanted = watchProfile(getState, matchId, playerId);
    dispatch(getPlayerProfileStarted());
    try {
      const reply = await ApiWrapper.Api.getPlayerProfile(matchId, playerId);
      if (isWanted()) dispatch(getPlayerProfileSuccess(reply));
    } catch (error) {
      dispatch(getPlayerProfileError(messageOf(error)));
    }
  };

export const getPlayerProfileStarted = createAction(ActionTypes.GET_PLAYERPROFILE_STARTED);

/**
 * Both halves are partial because the reply is passed on without an `isApiError` check.
 */
export const getPlayerProfileSuccess = createAction<Partial<PlayerProfile> & Partial<ApiError>>(
  ActionTypes.GET_PLAYERPROFILE_SUCCESS,
);

export const getPlayerProfileError = createAction(ActionTypes.GET_PLAYERPROFILE_ERROR, (error: string) => ({
  payload: { error },
}));
