/*
 * Tracks one player-profile request. The start raises the loading flag and empties the profile,
 * success replaces the whole state, and a failure lowers the flag and stores the error text. A
 * store reset goes back to a state with no field set.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import {
  getPlayerProfileError,
  getPlayerProfileStarted,
  getPlayerProfileSuccess,
} from '@/core/actions/playerProfileActions';
import type { ApiError } from '@/core/api/ApiError';
import type { PlayerProfile } from '@/core/records/players';

type PlayerState = {
  loading?: boolean;
  error?: string | null;
  /** A failed request leaves its failure here: look at `errorCode` before anything else. */
  profile?: Partial<PlayerProfile> & Partial<ApiError>;
};

const initialPlayerState: PlayerState = {};

export const playerReducer = createReducer(initialPlayerState, (builder) => {
  builder
    .addCase(getPlayerProfileStarted, (state) => {
      // An `error` from an earlier request stays through the start; success clears it.
      state.loading = true;
      state.profile = {};
    })
    .addCase(getPlayerProfileSuccess, (_, { payload }) => ({ loading: false, error: null, profile: payload }))
    .addCase(getPlayerProfileError, (state, { payload }) => {
      state.loading = false;
      state.error = payload.error;
    })
    .addCase(ActionTypes.RESET_STORE, () => initialPlayerState);
});
