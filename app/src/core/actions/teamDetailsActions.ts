/*
 * Loads one team in a thunk and reports its progress to the store as plain actions. The thunk
 * picks one of two requests, and a watcher set up before the request decides whether its reply is
 * still of use.
 */
import { createAction } from '@reduxjs/toolkit';
import { type ApiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { AppThunk } from '@/core/store/appStore';
import type { FetchedTeam } from '@/core/store/slices/teamDetail';
import { ActionTypes } from './ActionTypes';
import { watchReplies } from './lateReplies';
import { messageOf } from './messageOf';

const watchTeam = watchReplies();

/**
 * A failed reply is stored in place of the team; nobody sees a message. With `isQuiet` it changes nothing.
 */
export const getTeamDetail =
  (
    matchId: number,
    teamId: number,
    ultimate = false,
    contestId?: number,
    isQuiet = false,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isWanted = watchTeam(getState, matchId, teamId, ultimate, contestId);
    if (!isQuiet) dispatch(getTeamDetailStarted());
    try {
      // An ultimate team is requested by its match alone; `teamId` and `contestId` still go to the
      // watcher above.
      const reply = ultimate
        ? await ApiWrapper.Api.getUltimateTeam(matchId)
        : await ApiWrapper.Api.getTeamDetail(matchId, teamId, contestId);
      if (isWanted() && !(isQuiet && isApiError(reply))) dispatch(getTeamDetailSuccess(reply));
    } catch (error) {
      dispatch(getTeamDetailError(messageOf(error)));
    }
  };

export const getTeamDetailStarted = createAction(ActionTypes.GET_TEAMDETAIL_STARTED);

/**
 * The thunk sends error replies through this action as well, hence `Partial<ApiError>`: a reducer
 * has to look for a code before it reads a team.
 */
export const getTeamDetailSuccess = createAction<FetchedTeam & Partial<ApiError>>(
  ActionTypes.GET_TEAMDETAIL_SUCCESS,
);

export const getTeamDetailError = createAction(ActionTypes.GET_TEAMDETAIL_ERROR, (error: string) => ({
  payload: { error },
}));
