import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import {
  getTeamDetailError,
  getTeamDetailStarted,
  getTeamDetailSuccess,
} from '@/core/actions/teamDetailsActions';
import type { ApiError } from '@/core/api/ApiError';
import type { SquadPlayer, TeamDetail } from '@/core/records/teams';

/** A user's team, or the best possible one of the match, which marks captain and vice-captain on the players. */
export type FetchedTeam = Partial<Omit<TeamDetail, 'players'>> & {
  matchId?: number;
  players?: (SquadPlayer & { isCaptain?: boolean; isViceCaptain?: boolean })[];
};

type TeamDetailState = {
  loading?: boolean;
  error?: string | null;
  /** A failed request leaves its failure here: look at `errorCode` before anything else. */
  list?: FetchedTeam & Partial<ApiError>;
};

const initialTeamDetailState: TeamDetailState = {};

export const teamDetailReducer = createReducer(initialTeamDetailState, (builder) => {
  builder
    .addCase(getTeamDetailStarted, (state) => {
      state.loading = true;
      state.list = {};
    })
    .addCase(getTeamDetailSuccess, (_, { payload }) => ({ loading: false, error: null, list: payload }))
    .addCase(getTeamDetailError, (state, { payload }) => {
      state.loading = false;
      state.error = payload.error;
    })
    .addCase(ActionTypes.RESET_STORE, () => initialTeamDetailState);
});
