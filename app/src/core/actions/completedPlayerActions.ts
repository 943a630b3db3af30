/*
 * Loads the players of a completed match. The thunk registers with its watch, announces the load
 * unless it is quiet, and stores the reply if it is still wanted.
 */
import { createAction } from '@reduxjs/toolkit';
import { type ApiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { CompletedPlayer } from '@/core/records/players';
import type { AppThunk } from '@/core/store/appStore';
import { ActionTypes } from './ActionTypes';
import { watchReplies } from './lateReplies';
import { messageOf } from './messageOf';

/**
 * One watch for all calls, since it can only compare requests that it has counted itself.
 */
const watchPlayers = watchReplies();

/**
 * A failed reply is stored in place of the list; nobody sees a message. With `isQuiet` it changes nothing.
 */
export const getCompletedPlayers =
  (matchId: number, isQuiet = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isWanted = watchPlayers(getState, matchId);
    if (!isQuiet) dispatch(getCompletedPlayersStarted());
    try {
      const reply = await ApiWrapper.Api.getCompletedPlayerStats(matchId);
      // `isWanted` comes first and is asked once for each reply: a yes marks the request as
      // answered, so a second call would say no.
      if (isWanted() && !(isQuiet && isApiError(reply))) dispatch(getCompletedPlayersSuccess(reply));
    } catch (error) {
      dispatch(getCompletedPlayersError(messageOf(error)));
    }
  };

export const getCompletedPlayersStarted = createAction(ActionTypes.GET_CPS_STARTED);

/**
 * The error fields are part of the payload because a failed reply travels by this action as well.
 */
export const getCompletedPlayersSuccess = createAction<{ players?: CompletedPlayer[] } & Partial<ApiError>>(
  ActionTypes.GET_CPS_SUCCESS,
);

export const getCompletedPlayersError = createAction(ActionTypes.GET_CPS_ERROR, (error: string) => ({
  payload: { error },
}));
