import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type {
  resetTeamDetailByMatchId,
  setMyTeamDetails,
  setOtherTeamDetails,
  setUltimateTeamDetails,
} from '@/core/actions/teamActions';
import { Team } from '@/core/constants/Team';
import type { TeamDetail, UserTeam } from '@/core/records/teams';

type TeamState = {
  myTeams: { [matchId: number]: UserTeam[] };
  /** The last one given, alone. */
  otherTeam: TeamDetail[];
  ultimateTeam: { [matchId: number]: TeamDetail };
};

const initialTeamState: TeamState = { myTeams: {}, otherTeam: [], ultimateTeam: {} };

export const teamReducer = createReducer(initialTeamState, (builder) => {
  builder
    .addCase(ActionTypes.SET_MY_TEAM_DETAIL, (state, { payload }: ReturnType<typeof setMyTeamDetails>) => {
      if (Array.isArray(payload.teams)) state.myTeams[payload.matchId] = payload.teams;
    })
    .addCase(
      ActionTypes.SET_OTHER_TEAM_DETAIL,
      (state, { payload }: ReturnType<typeof setOtherTeamDetails>) => {
        state.otherTeam = [payload.team];
      },
    )
    .addCase(
      ActionTypes.SET_ULTIMATE_TEAM_DETAIL,
      (state, { payload }: ReturnType<typeof setUltimateTeamDetails>) => {
        state.ultimateTeam[payload.matchId] = payload.team;
      },
    )
    .addCase(
      ActionTypes.RESET_TEAM_DETAILS_BY_MATCHID,
      (state, { payload }: ReturnType<typeof resetTeamDetailByMatchId>) => {
        if (payload.teamType === Team.TEAM_TYPE.MY_TEAM) delete state.myTeams[payload.matchId];
        if (payload.teamType === Team.TEAM_TYPE.ULTIMATE_TEAM) delete state.ultimateTeam[payload.matchId];
      },
    )
    .addCase(ActionTypes.RESET_STORE, () => initialTeamState);
});
