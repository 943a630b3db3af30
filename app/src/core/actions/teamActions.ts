import type { TeamDetail, UserTeam } from '@/core/records/teams';
import { ActionTypes } from './ActionTypes';

export const setMyTeamDetails = (matchId: number, teams?: UserTeam[]) => ({
  type: ActionTypes.SET_MY_TEAM_DETAIL,
  payload: { matchId, teams },
});

export const setOtherTeamDetails = (team: TeamDetail) => ({
  type: ActionTypes.SET_OTHER_TEAM_DETAIL,
  payload: { team },
});

export const setUltimateTeamDetails = (matchId: number, team: TeamDetail) => ({
  type: ActionTypes.SET_ULTIMATE_TEAM_DETAIL,
  payload: { matchId, team },
});

export const resetTeamDetailByMatchId = (matchId: number, teamType: string) => ({
  type: ActionTypes.RESET_TEAM_DETAILS_BY_MATCHID,
  payload: { matchId, teamType },
});

export const updateTeamDetail = (matchId: number, team: TeamDetail, teamType: string) => ({
  type: ActionTypes.UPDATE_TEAM_DETAIL,
  payload: { matchId, team, teamType },
});
