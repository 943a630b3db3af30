/*
 * Builds synchronous Redux actions whose payloads carry team data or tell which team data to
 * reset. The prepare functions pack positional arguments into one payload object, so callers don't
 * build that shape themselves.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Team } from '@/core/constants/Team';
import type { TeamDetail, UserTeam } from '@/core/records/teams';
import { ActionTypes } from './ActionTypes';

/**
 * The union of the values held in `Team.TEAM_TYPE`, not of its keys.
 */
type TeamType = (typeof Team.TEAM_TYPE)[keyof typeof Team.TEAM_TYPE];

export const setMyTeamDetails = createAction(
  ActionTypes.SET_MY_TEAM_DETAIL,
  (matchId: number, teams?: UserTeam[]) => ({ payload: { matchId, teams } }),
);

/**
 * The one creator here without a `matchId`: a reducer has only the team to go by.
 */
export const setOtherTeamDetails = createAction(ActionTypes.SET_OTHER_TEAM_DETAIL, (team: TeamDetail) => ({
  payload: { team },
}));

export const setUltimateTeamDetails = createAction(
  ActionTypes.SET_ULTIMATE_TEAM_DETAIL,
  (matchId: number, team: TeamDetail) => ({ payload: { matchId, team } }),
);

export const resetTeamDetailByMatchId = createAction(
  ActionTypes.RESET_TEAM_DETAILS_BY_MATCHID,
  (matchId: number, teamType: TeamType) => ({ payload: { matchId, teamType } }),
);

export const updateTeamDetail = createAction(
  ActionTypes.UPDATE_TEAM_DETAIL,
  (matchId: number, team: TeamDetail, teamType: TeamType) => ({ payload: { matchId, team, teamType } }),
);
