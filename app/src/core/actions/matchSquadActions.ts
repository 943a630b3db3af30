/*
 * Loads the squad of one match into the store and defines the actions around it, for the chosen
 * team, the selected ids and the sort order. `getMatchSquad` announces the start, waits for the
 * API and then stores either the squad or the error text, as long as that reply is still wanted.
 * The plain actions only carry payloads.
 */
import { createAction } from '@reduxjs/toolkit';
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
    // The match id is the key of the watch, which has to be taken before the request so that the
    // reply can be judged on arrival.
    const isWanted = watchSquad(getState, matchId);
    dispatch(getMatchSquadStarted());
    const reply = await ApiWrapper.Api.getMatchSquad(matchId);
    // Comes before the error branch, so a failure that is no longer wanted neither shows a message
    // nor stores an error.
    if (!isWanted()) return;
    if (isApiError(reply)) {
      dispatch(showGenericError(reply.ErrorMessage));
      dispatch(getMatchSquadError(reply.ErrorMessage));
    } else dispatch(getMatchSquadSuccess(reply));
  };

export const getMatchSquadStarted = createAction(ActionTypes.GET_MATCHSQUAD_STARTED);

export const getMatchSquadSuccess = createAction<MatchSquad>(ActionTypes.GET_MATCHSQUAD_SUCCESS);

export const setMatchSquadData = getMatchSquadSuccess;

export const getMatchSquadError = createAction(ActionTypes.GET_MATCHSQUAD_ERROR, (error: string) => ({
  payload: { error },
}));

/** Without a team the selection is dropped. */
export const setSelectedTeam = createAction<Partial<TeamDetail> | undefined>(
  ActionTypes.SET_SELECTED_TEAM_DETAIL,
);

/**
 * All three lists have the same type, so the compiler won't notice captains and vice-captains
 * passed in the wrong order.
 */
export const setSetSelectedTeamIds = createAction(
  ActionTypes.SET_SELECTED_TEAM_IDS,
  (selectedPlayerIds: number[], captainIds: number[], viceCaptainIds: number[]) => ({
    payload: { selectedPlayerIds, captainIds, viceCaptainIds },
  }),
);

export const resetSetSelectedTeamIds = createAction(ActionTypes.RESET_SELECTED_TEAM_IDS, () => ({
  payload: null,
}));

export const resetMatchSquad = createAction(ActionTypes.RESET_MATCH_SQUAD);

export const setCurrentSortOrder = createAction(
  ActionTypes.ACTION_SORT_ORDER,
  (sortOrder: 'asc' | 'dec', sortField: string) => ({ payload: { sortOrder, sortField } }),
);
