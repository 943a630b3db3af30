/*
 * Caches teams by match: the user's own lists and the ultimate team each have a record keyed by
 * match id, while another user's team has a single slot. Entries are replaced whole, and can be
 * dropped for one match or all together by a store reset.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import {
  resetTeamDetailByMatchId,
  setMyTeamDetails,
  setOtherTeamDetails,
  setUltimateTeamDetails,
} from '@/core/actions/teamActions';
import { Team } from '@/core/constants/Team';
import type { TeamDetail, UserTeam } from '@/core/records/teams';

type TeamState = {
  myTeams: { [matchId: number]: UserTeam[] };
  /** Holds only the last team that was set. */
  otherTeam: TeamDetail[];
  ultimateTeam: { [matchId: number]: TeamDetail };
};

const initialTeamState: TeamState = { myTeams: {}, otherTeam: [], ultimateTeam: {} };

export const teamReducer = createReducer(initialTeamState, (builder) => {
  builder
    .addCase(setMyTeamDetails, (state, { payload }) => {
      // A payload without an array is ignored and the earlier list stays; an empty array does
      // replace it.
      if (Array.isArray(payload.teams)) state.myTeams[payload.matchId] = payload.teams;
    })
    .addCase(setOtherTeamDetails, (state, { payload }) => {
      state.otherTeam = [payload.team];
    })
    .addCase(setUltimateTeamDetails, (state, { payload }) => {
      state.ultimateTeam[payload.matchId] = payload.team;
    })
    .addCase(resetTeamDetailByMatchId, (state, { payload }) => {
      // Deleting a match that is absent does nothing.
      if (payload.teamType === Team.TEAM_TYPE.MY_TEAM) delete state.myTeams[payload.matchId];
      if (payload.teamType === Team.TEAM_TYPE.ULTIMATE_TEAM) delete state.ultimateTeam[payload.matchId];
    })
    .addCase(ActionTypes.RESET_STORE, () => initialTeamState);
});
