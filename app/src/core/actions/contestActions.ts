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

const NO_ULTIMATE_TEAM_YET = 124;

const watchContests = watchReplies();
const watchUltimateTeam = watchReplies();

export const getContests =
  (matchId: number, showLoader = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isWanted = watchContests(getState, matchId);
    if (showLoader) dispatch({ type: ActionTypes.GET_CONTESTS_STARTED });
    const reply = await ApiWrapper.Api.getContests(matchId);
    if (!isWanted()) return;
    if (isApiError(reply)) {
      dispatch(showGenericError(reply.errorMessage));
      dispatch({ type: ActionTypes.GET_CONTESTS_ERROR, payload: { error: reply.errorMessage } });
      return;
    }
    dispatch(getContestsSuccess(reply));
    dispatch(setMyTeamDetails(reply.matchId, reply.userTeams));
  };

export const getContestsSuccess = (reply: ContestList) => ({
  type: ActionTypes.GET_CONTESTS_SUCCESS,
  payload: reply,
});

/** For a further page, or the contests that a join gave back: they join the stored ones. */
export const getContestsSuccessV2 = (reply: ContestList) => ({
  type: ActionTypes.GET_CONTESTS_SUCCESSV2,
  payload: reply,
});

export const getUltimateTeam =
  (matchId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isWanted = watchUltimateTeam(getState, matchId);
    const reply = await ApiWrapper.Api.getUltimateTeam(matchId);
    if (!isWanted()) return;
    if (!isApiError(reply)) dispatch(updateUltimateTeam(reply));
    else if (Number(reply.errorCode) !== NO_ULTIMATE_TEAM_YET) dispatch(showGenericError(reply.errorMessage));
  };

export const updateUltimateTeam = (team: UltimateTeam) => ({
  type: ActionTypes.GET_ULTIMATE_TEAM_SCORE_SUCCESS,
  payload: team,
});

export const updateJoinCountsInBatch = (matchId: number, contests: JoinCountEntry[]) => ({
  type: ActionTypes.UPDATE_JOIN_COUNT_BATCH,
  payload: { matchId, contests },
});

export const updateUserTeams = (userTeams: UserTeam[]) => ({
  type: ActionTypes.UPDATE_USER_TEAMS,
  payload: { userTeams },
});

export const updateContestDetailInList = (contest: ContestRecord) => ({
  type: ActionTypes.UPDATE_CONTEST_DETAIL_IN_LIST,
  payload: contest,
});

export const resetContestStore = () => ({ type: ActionTypes.RESET_CONTESTS });

export const updateTabState = (tabType: number) => ({
  type: ActionTypes.PRIVATE_CONTEST_TAB_STATE,
  payload: { tabType },
});

export const setReferrerSource = (referrerSource: number | null) => ({
  type: ActionTypes.SET_REFERRER_SOURCE,
  payload: { referrerSource },
});

export const changeHash = () => ({ type: ActionTypes.CONTESTS_CHANGE_HASH });
