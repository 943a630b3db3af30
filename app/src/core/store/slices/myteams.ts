import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { updateMyTeams, updateSelectTeams, updateSwitchTeams } from '@/core/actions/myTeamActions';
import type { UserTeam } from '@/core/records/teams';

/** What the screen for picking teams lists. */
export type MyteamsState = {
  matchId: number | null;
  allTeams: UserTeam[] | null;
  /** Offered for joining a contest. */
  selectTeams: UserTeam[] | null;
  /** Joined in the contest whose team is being switched. */
  switchTeams: UserTeam[] | null;
  currUserTeamCount: number | null;
  maxTeamsPerUser: number | null;
};

export const initialMyteamsState: MyteamsState = {
  matchId: null,
  allTeams: null,
  selectTeams: null,
  switchTeams: null,
  currUserTeamCount: null,
  maxTeamsPerUser: null,
};

/** A team saved while the user picks teams joins the offered ones, or takes its old self's place. */
function offerSavedTeam(offered: UserTeam[], saved: UserTeam | undefined) {
  if (!saved) return;
  const at = offered.findIndex((team) => team.userTeamId === saved.userTeamId);
  if (at < 0) offered.push(saved);
  else offered[at] = saved;
}

export const myteamsReducer = createReducer(initialMyteamsState, (builder) => {
  builder
    .addCase(ActionTypes.UPDATE_MYTEAMS, (state, { payload }: ReturnType<typeof updateMyTeams>) => {
      const { matchId, userTeams, teamIdModified } = payload;
      if (teamIdModified && state.selectTeams) {
        const saved = userTeams.find((team) => team.userTeamId === teamIdModified);
        offerSavedTeam(state.selectTeams, saved);
      }
      state.matchId = matchId;
      state.allTeams = userTeams;
    })
    .addCase(ActionTypes.UPDATE_SELECT_TEAMS, (state, { payload }: ReturnType<typeof updateSelectTeams>) => {
      state.selectTeams = payload.userTeams;
      state.currUserTeamCount = payload.currUserTeamCount || state.currUserTeamCount;
      state.maxTeamsPerUser = payload.maxTeamsPerUser || state.maxTeamsPerUser;
    })
    .addCase(ActionTypes.UDPATE_SWITCH_TEAMS, (state, { payload }: ReturnType<typeof updateSwitchTeams>) => {
      if (!payload.switchTeams || !payload.userTeams) return;
      state.allTeams = payload.userTeams;
      state.switchTeams = payload.switchTeams;
    })
    .addCase(ActionTypes.RESET_SWITCH_AND_SELECT_TEAMS, ({ matchId, allTeams }) => ({
      ...initialMyteamsState,
      matchId,
      allTeams,
    }))
    .addCase(ActionTypes.RESET_MY_TEAMS, () => initialMyteamsState)
    .addCase(ActionTypes.RESET_STORE, () => initialMyteamsState);
});
