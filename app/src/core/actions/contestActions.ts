/*
 * Loads a match's contests and its best possible team, and makes the actions that change the
 * stored contests. Both thunks follow one path: register with a watch, ask the service, drop the
 * reply if it is no longer wanted, then store it or report the error. Contests also bring the
 * user's teams, which go on to the team actions. The plain creators shape their arguments into the
 * payloads that the reducers get.
 */
import { createAction } from '@reduxjs/toolkit';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { ContestRecord } from '@/core/records/contests';
import type { UltimateTeam, UserTeam } from '@/core/records/teams';
import type { AppThunk } from '@/core/store/appStore';
import type { ContestList, JoinCountEntry } from '@/core/store/contestLists';
import { ActionTypes } from './ActionTypes';
import { showGenericError } from './errorActions';
import { watchReplies } from './lateReplies';
import { setMyTeamDetails } from './teamActions';

/**
 * The error code by which the service says that the match has no such team so far. It is an
 * expected answer, so no error is shown for it.
 */
const NO_ULTIMATE_TEAM_YET = 124;

/**
 * Two watches, because each remembers only what was asked last. With a shared one, asking for the
 * team of match 2 would make the contests of match 1 unwanted.
 */
const watchContests = watchReplies();
const watchUltimateTeam = watchReplies();

export const getContests =
  (matchId: number, showLoader = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Has to run before the request goes out: the order of these calls decides which reply counts
    // as the newer one.
    const isWanted = watchContests(getState, matchId);
    if (showLoader) dispatch(getContestsStarted());
    const reply = await ApiWrapper.Api.getContests(matchId);
    // Stands before the error check, so a late failure is dropped as well. After loads of match 1
    // and then match 2, the reply for 1 finds "2" as the last match asked for and ends here.
    if (!isWanted()) return;
    if (isApiError(reply)) {
      dispatch(showGenericError(reply.errorMessage));
      // The dialog alone would not do: this action tells the contest slice that its load has
      // ended, and why.
      dispatch(getContestsError(reply.errorMessage));
      return;
    }
    dispatch(getContestsSuccess(reply));
    // The match id is taken from the reply, so the teams are filed under the match they came with.
    dispatch(setMyTeamDetails(reply.matchId, reply.userTeams));
  };

export const getContestsStarted = createAction(ActionTypes.GET_CONTESTS_STARTED);

export const getContestsSuccess = createAction<ContestList>(ActionTypes.GET_CONTESTS_SUCCESS);

/** Adds to the stored contests: for a further page, and for what a join answers with. */
export const getContestsSuccessV2 = createAction<ContestList>(ActionTypes.GET_CONTESTS_SUCCESSV2);

export const getContestsError = createAction(ActionTypes.GET_CONTESTS_ERROR, (error: string) => ({
  payload: { error },
}));

/** With `isQuiet` a failure shows no error: nobody has asked for the team. */
export const getUltimateTeam =
  (matchId: number, isQuiet = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isWanted = watchUltimateTeam(getState, matchId);
    const reply = await ApiWrapper.Api.getUltimateTeam(matchId);
    if (!isWanted()) return;
    if (!isApiError(reply)) dispatch(updateUltimateTeam(reply));
    else if (!isQuiet && Number(reply.errorCode) !== NO_ULTIMATE_TEAM_YET) {
      dispatch(showGenericError(reply.errorMessage));
    }
  };

export const updateUltimateTeam = createAction<UltimateTeam>(ActionTypes.GET_ULTIMATE_TEAM_SCORE_SUCCESS);

/**
 * Carries the counts of several contests of one match, so that one dispatch updates them together.
 */
export const updateJoinCountsInBatch = createAction(
  ActionTypes.UPDATE_JOIN_COUNT_BATCH,
  (matchId: number, contests: JoinCountEntry[]) => ({ payload: { matchId, contests } }),
);

export const updateUserTeams = createAction(ActionTypes.UPDATE_USER_TEAMS, (userTeams: UserTeam[]) => ({
  payload: { userTeams },
}));

export const updateContestDetailInList = createAction<ContestRecord>(
  ActionTypes.UPDATE_CONTEST_DETAIL_IN_LIST,
);

export const resetContestStore = createAction(ActionTypes.RESET_CONTESTS);

export const updateTabState = createAction(ActionTypes.PRIVATE_CONTEST_TAB_STATE, (tabType: number) => ({
  payload: { tabType },
}));

export const setReferrerSource = createAction(
  ActionTypes.SET_REFERRER_SOURCE,
  (referrerSource: number | null) => ({ payload: { referrerSource } }),
);

export const changeHash = createAction(ActionTypes.CONTESTS_CHANGE_HASH);
