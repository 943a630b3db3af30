import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type {
  getMatchSquadError,
  setCurrentSortOrder,
  setMatchSquadData,
  setSelectedTeam,
  setSetSelectedTeamIds,
} from '@/core/actions/matchSquadActions';
import type { MatchSquad, TeamDetail } from '@/core/records/teams';

type MatchSquadState = {
  loading?: boolean;
  /** Absent while it is being fetched. */
  data?: MatchSquad;
  error?: string;
  /** Under edit or being duplicated; for a new team what was picked so far. */
  selectedTeam?: Partial<TeamDetail>;
  selectedTeamIds?: { selectedPlayerIds: number[]; captainIds: number[]; viceCaptainIds: number[] } | null;
  sortOrder?: 'asc' | 'dec';
  /** Key of the column that the player list is sorted by. */
  sortField?: string;
};

const initialMatchSquadState: MatchSquadState = {};

export const matchSquadReducer = createReducer(initialMatchSquadState, (builder) => {
  builder
    .addCase(ActionTypes.GET_MATCHSQUAD_STARTED, (state) => {
      state.loading = true;
      delete state.data;
    })
    .addCase(
      ActionTypes.GET_MATCHSQUAD_SUCCESS,
      (state, { payload }: ReturnType<typeof setMatchSquadData>) => {
        state.loading = false;
        state.data = payload;
      },
    )
    .addCase(
      ActionTypes.GET_MATCHSQUAD_ERROR,
      (state, { payload }: ReturnType<typeof getMatchSquadError>) => {
        state.loading = false;
        state.error = payload.error;
      },
    )
    .addCase(
      ActionTypes.SET_SELECTED_TEAM_DETAIL,
      (state, { payload }: ReturnType<typeof setSelectedTeam>) => {
        state.selectedTeam = payload;
      },
    )
    .addCase(
      ActionTypes.SET_SELECTED_TEAM_IDS,
      (state, { payload }: ReturnType<typeof setSetSelectedTeamIds>) => {
        state.selectedTeamIds = payload;
      },
    )
    .addCase(ActionTypes.RESET_SELECTED_TEAM_IDS, (state) => {
      state.selectedTeamIds = null;
    })
    .addCase(ActionTypes.ACTION_SORT_ORDER, (state, { payload }: ReturnType<typeof setCurrentSortOrder>) => {
      state.sortOrder = payload.sortOrder;
      state.sortField = payload.sortField;
    })
    .addCase(ActionTypes.RESET_MATCH_SQUAD, () => initialMatchSquadState)
    .addCase(ActionTypes.RESET_STORE, () => initialMatchSquadState);
});
