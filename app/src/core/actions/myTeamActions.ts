import type { UserTeam } from '@/core/records/teams';
import { ActionTypes } from './ActionTypes';

export const updateMyTeams = (matchId: number, userTeams: UserTeam[], teamIdModified?: number) => ({
  type: ActionTypes.UPDATE_MYTEAMS,
  payload: { matchId, userTeams, teamIdModified },
});

export const updateSelectTeams = (
  matchId: number,
  userTeams: UserTeam[],
  maxTeamsPerUser?: number,
  currUserTeamCount?: number,
) => ({
  type: ActionTypes.UPDATE_SELECT_TEAMS,
  payload: { matchId, userTeams, maxTeamsPerUser, currUserTeamCount },
});

export const updateSwitchTeams = (matchId: number, userTeams?: UserTeam[], switchTeams?: UserTeam[]) => ({
  type: ActionTypes.UDPATE_SWITCH_TEAMS,
  payload: { matchId, userTeams, switchTeams },
});

export const resetMyTeams = () => ({ type: ActionTypes.RESET_MY_TEAMS });

export const resetSwitchAndSelectTeams = () => ({ type: ActionTypes.RESET_SWITCH_AND_SELECT_TEAMS });
