/*
 * Holds the user's teams for a match, with separate lists for joining a contest and for switching
 * a team in one. Saving a team refreshes the full list and, while teams are being picked, the
 * offered list too. Ending a pick or switch clears those two lists and the limits but keeps the
 * match and its teams.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import {
  resetMyTeams,
  resetSwitchAndSelectTeams,
  updateMyTeams,
  updateSelectTeams,
  updateSwitchTeams,
} from '@/core/actions/myTeamActions';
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
  // Matching by id keeps an edited team at its position and prevents a duplicate; an unknown id
  // goes to the end.
  const at = offered.findIndex((team) => team.userTeamId === saved.userTeamId);
  if (at < 0) offered.push(saved);
  else offered[at] = saved;
}

export const myteamsReducer = createReducer(initialMyteamsState, (builder) => {
  builder
    .addCase(updateMyTeams, (state, { payload }) => {
      const { matchId, userTeams, teamIdModified } = payload;
      // Without an offered list no pick is under way, and null must stay null.
      if (teamIdModified && state.selectTeams) {
        const saved = userTeams.find((team) => team.userTeamId === teamIdModified);
        // The list passed is the draft's, so changing it in place updates the state.
        offerSavedTeam(state.selectTeams, saved);
      }
      state.matchId = matchId;
      state.allTeams = userTeams;
    })
    .addCase(updateSelectTeams, (state, { payload }) => {
      state.selectTeams = payload.userTeams;
      // 0 counts as not given, like null: the earlier limit stays.
      state.currUserTeamCount = payload.currUserTeamCount || state.currUserTeamCount;
      state.maxTeamsPerUser = payload.maxTeamsPerUser || state.maxTeamsPerUser;
    })
    .addCase(updateSwitchTeams, (state, { payload }) => {
      // Both lists or neither, so that the two always come from the same switch.
      if (!payload.switchTeams || !payload.userTeams) return;
      state.allTeams = payload.userTeams;
      state.switchTeams = payload.switchTeams;
    })
    .addCase(resetSwitchAndSelectTeams, ({ matchId, allTeams }) => ({
      ...initialMyteamsState,
      matchId,
      allTeams,
    }))
    .addCase(resetMyTeams, () => initialMyteamsState)
    .addCase(ActionTypes.RESET_STORE, () => initialMyteamsState);
});
