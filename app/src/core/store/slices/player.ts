import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { getPlayerProfileSuccess } from '@/core/actions/playerProfileActions';
import type { ApiError } from '@/core/api/ApiError';
import type { PlayerProfile } from '@/core/records/players';
import type { CaseAction } from '../caseAction';

type PlayerState = {
  loading?: boolean;
  error?: string | null;
  /** A failed request leaves its failure here: look at `errorCode` before anything else. */
  profile?: Partial<PlayerProfile> & Partial<ApiError>;
};

const initialPlayerState: PlayerState = {};

export const playerReducer = createReducer(initialPlayerState, (builder) => {
  builder
    .addCase(ActionTypes.GET_PLAYERPROFILE_STARTED, (state) => {
      state.loading = true;
      state.profile = {};
    })
    .addCase(
      ActionTypes.GET_PLAYERPROFILE_SUCCESS,
      (_, { payload }: ReturnType<typeof getPlayerProfileSuccess>) => ({
        loading: false,
        error: null,
        profile: payload,
      }),
    )
    .addCase(ActionTypes.GET_PLAYERPROFILE_ERROR, (state, { payload }: CaseAction<{ error: string }>) => {
      state.loading = false;
      state.error = payload.error;
    })
    .addCase(ActionTypes.RESET_STORE, () => initialPlayerState);
});
