/*
 * Keeps the request state for one completed match's players: a start empties the list, a success
 * replaces the whole state with the reply, and a failure ends the loading with its message.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import {
  getCompletedPlayersError,
  getCompletedPlayersStarted,
  getCompletedPlayersSuccess,
} from '@/core/actions/completedPlayerActions';
import type { ApiError } from '@/core/api/ApiError';
import type { CompletedPlayer } from '@/core/records/players';

/** The players' points of a completed match. */
type CpsState = {
  loading?: boolean;
  error?: string | null;
  /** A failed request leaves its failure here: look at `errorCode` before anything else. */
  list?: { players?: CompletedPlayer[] } & Partial<ApiError>;
};

const initialCpsState: CpsState = {};

export const cpsReducer = createReducer(initialCpsState, (builder) => {
  builder
    .addCase(getCompletedPlayersStarted, (state) => {
      // `error` is left alone here, so the message of an earlier failure stays until a success or
      // a store reset.
      state.loading = true;
      state.list = {};
    })
    .addCase(getCompletedPlayersSuccess, (_, { payload }) => ({ loading: false, error: null, list: payload }))
    .addCase(getCompletedPlayersError, (state, { payload }) => {
      // The list is still the empty one that the start left.
      state.loading = false;
      state.error = payload.error;
    })
    .addCase(ActionTypes.RESET_STORE, () => initialCpsState);
});
