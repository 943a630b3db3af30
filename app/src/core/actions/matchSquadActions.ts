import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { MatchSquad, TeamDetail } from '@/core/records/teams';
import type { AppThunk } from '@/core/store/appStore';
import { ActionTypes } from './ActionTypes';
import { showGenericError } from './errorActions';
import { watchReplies } from './lateReplies';

const watchSquad = watchReplies();

export const getMatchSquad =
  (matchId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isWanted = watchSquad(getState, matchId);
    dispatch(getMatchSquadStarted());
    const reply = await ApiWrapper.Api.getMatchSquad(matchId);
    if (!isWanted()) return;
    if (isApiError(reply)) {
      dispatch(showGenericError(reply.ErrorMessage));
      dispatch(getMatchSquadError(reply.ErrorMessage));
    } else dispatch(getMatchSquadSuccess(reply));
  };

export const getMatchSquadStarted = () => ({ type: ActionTypes.GET_MATCHSQUAD_STARTED });

export const getMatchSquadSuccess = (squad: MatchSquad) => ({
  type: ActionTypes.GET_MATCHSQUAD_SUCCESS,
  payload: squad,
});

export const setMatchSquadData = getMatchSquadSuccess;

export const getMatchSquadError = (error: string) => ({
  type: ActionTypes.GET_MATCHSQUAD_ERROR,
  payload: { error },
});

export const setSelectedTeam = (team?: Partial<TeamDetail>) => ({
  type: ActionTypes.SET_SELECTED_TEAM_DETAIL,
  payload: team,
});

export const setSetSelectedTeamIds = (
  selectedPlayerIds: number[],
  captainIds: number[],
  viceCaptainIds: number[],
) => ({
  type: ActionTypes.SET_SELECTED_TEAM_IDS,
  payload: { selectedPlayerIds, captainIds, viceCaptainIds },
});

export const resetSetSelectedTeamIds = () => ({ type: ActionTypes.RESET_SELECTED_TEAM_IDS, payload: null });

export const resetMatchSquad = () => ({ type: ActionTypes.RESET_MATCH_SQUAD });

export const setCurrentSortOrder = (sortOrder: 'asc' | 'dec', sortField: string) => ({
  type: ActionTypes.ACTION_SORT_ORDER,
  payload: { sortOrder, sortField },
});
