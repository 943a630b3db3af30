import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import {
  getMatchSquadError,
  getMatchSquadStarted,
  getMatchSquadSuccess,
  resetMatchSquad,
  resetSetSelectedTeamIds,
  setCurrentSortOrder,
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

/** Tabs, captains and the rules themselves go by the order of the roles. */
const inRoleOrder = (squad: MatchSquad): MatchSquad => ({
  ...squad,
  teamRule: {
    ...squad.teamRule,
    playerRoleRule: [...squad.teamRule.playerRoleRule].sort((one, other) => one.roleOrder - other.roleOrder),
  },
});

const initialMatchSquadState: MatchSquadState = {};

export const matchSquadReducer = createReducer(initialMatchSquadState, (builder) => {
  builder
    .addCase(getMatchSquadStarted, (state) => {
      state.loading = true;
      delete state.data;
    })
    .addCase(getMatchSquadSuccess, (state, { payload }) => {
      state.loading = false;
      state.data = inRoleOrder(payload);
    })
    .addCase(getMatchSquadError, (state, { payload }) => {
      state.loading = false;
      state.error = payload.error;
    })
    .addCase(setSelectedTeam, (state, { payload }) => {
      state.selectedTeam = payload;
    })
    .addCase(setSetSelectedTeamIds, (state, { payload }) => {
      state.selectedTeamIds = payload;
    })
    .addCase(resetSetSelectedTeamIds, (state) => {
      state.selectedTeamIds = null;
    })
    .addCase(setCurrentSortOrder, (state, { payload }) => {
      state.sortOrder = payload.sortOrder;
      state.sortField = payload.sortField;
    })
    .addCase(resetMatchSquad, () => initialMatchSquadState)
    .addCase(ActionTypes.RESET_STORE, () => initialMatchSquadState);
});
