import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { getCompletedPlayersSuccess } from '@/core/actions/completedPlayerActions';
import type { ApiError } from '@/core/api/ApiError';
import type { CompletedPlayer } from '@/core/records/players';
import type { CaseAction } from '../caseAction';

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
    .addCase(ActionTypes.GET_CPS_STARTED, (state) => {
      state.loading = true;
      state.list = {};
    })
    .addCase(
      ActionTypes.GET_CPS_SUCCESS,
      (_, { payload }: ReturnType<typeof getCompletedPlayersSuccess>) => ({
        loading: false,
        error: null,
        list: payload,
      }),
    )
    .addCase(ActionTypes.GET_CPS_ERROR, (state, { payload }: CaseAction<{ error: string }>) => {
      state.loading = false;
      state.error = payload.error;
    })
    .addCase(ActionTypes.RESET_STORE, () => initialCpsState);
});
