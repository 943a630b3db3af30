/*
 * Defines the actions that carry a user's teams for one match, with separate ones for the own, the
 * selectable and the switchable teams, and the resets for them. The creators only gather
 * positional arguments into a payload.
 */
import { createAction } from '@reduxjs/toolkit';
import type { UserTeam } from '@/core/records/teams';
import { ActionTypes } from './ActionTypes';

export const updateMyTeams = createAction(
  ActionTypes.UPDATE_MYTEAMS,
  (matchId: number, userTeams: UserTeam[], teamIdModified?: number) => ({
    payload: { matchId, userTeams, teamIdModified },
  }),
);

export const updateSelectTeams = createAction(
  ActionTypes.UPDATE_SELECT_TEAMS,
  (matchId: number, userTeams: UserTeam[], maxTeamsPerUser?: number, currUserTeamCount?: number) => ({
    payload: { matchId, userTeams, maxTeamsPerUser, currUserTeamCount },
  }),
);

/**
 * A list that is left out still appears in the payload, as undefined.
 */
export const updateSwitchTeams = createAction(
  ActionTypes.UDPATE_SWITCH_TEAMS,
  (matchId: number, userTeams?: UserTeam[], switchTeams?: UserTeam[]) => ({
    payload: { matchId, userTeams, switchTeams },
  }),
);

export const resetMyTeams = createAction(ActionTypes.RESET_MY_TEAMS);

export const resetSwitchAndSelectTeams = createAction(ActionTypes.RESET_SWITCH_AND_SELECT_TEAMS);
