import { createReducer, type PayloadAction } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { ApiError } from '@/core/api/ApiError';
import type { SquadPlayer, TeamDetail } from '@/core/records/teams';

/** A user's team, or the best possible one of the match, which marks captain and vice-captain on the players. */
export type FetchedTeam = Partial<Omit<TeamDetail, 'players'>> & {
  matchId?: number;
  players?: (SquadPlayer & { isCaptain?: boolean; isViceCaptain?: boolean })[];
};

export type TeamDetailState = {
  loading?: boolean;
  error?: string | null;
  /** A failed request leaves its failure here: look at `errorCode` before anything else. */
  list?: FetchedTeam & Partial<ApiError>;
};

export const initialTeamDetailState: TeamDetailState = {};

export const teamDetailReducer = createReducer(initialTeamDetailState, (builder) => {
  builder
    .addCase(ActionTypes.GET_TEAMDETAIL_STARTED, (state) => {
      state.loading = true;
      state.list = {};
    })
    .addCase(
      ActionTypes.GET_TEAMDETAIL_SUCCESS,
      (_, { payload }: PayloadAction<FetchedTeam & Partial<ApiError>, 'GET_TEAMDETAIL_SUCCESS'>) => ({
        loading: false,
        error: null,
        list: payload,
      }),
    )
    .addCase(
      ActionTypes.GET_TEAMDETAIL_ERROR,
      (state, { payload }: PayloadAction<{ error: string }, 'GET_TEAMDETAIL_ERROR'>) => {
        state.loading = false;
        state.error = payload.error;
      },
    )
    .addCase(ActionTypes.RESET_STORE, () => initialTeamDetailState);
});
