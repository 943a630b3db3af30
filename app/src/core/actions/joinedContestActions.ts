import { createAction } from '@reduxjs/toolkit';
import type { ApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { AppThunk } from '@/core/store/appStore';
import type { ContestList } from '@/core/store/contestLists';
import { ActionTypes } from './ActionTypes';
import { watchReplies } from './lateReplies';
import { messageOf } from './messageOf';

type JoinedContests = ContestList & Partial<ApiError>;

export const watchJoined = watchReplies();

/** A failed reply is stored in place of the list; nobody sees a message. */
export const getJoinedContests =
  (matchId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isWanted = watchJoined(getState, matchId);
    dispatch(getJoinedContestsStarted());
    try {
      const reply: JoinedContests = await ApiWrapper.Api.getJoinedContests(matchId);
      if (!isWanted()) return;
      dispatch(updateJoinedContests(reply));
      dispatch(updateMyJoinedContestInContestList(reply));
    } catch (error) {
      dispatch(getJoinedContestsError(messageOf(error)));
    }
  };

export const getJoinedContestsStarted = createAction(ActionTypes.GET_JOINEDCONTESTS_STARTED);

export const getJoinedContestsError = createAction(ActionTypes.GET_JOINEDCONTESTS_ERROR, (error: string) => ({
  payload: { error },
}));

export const updateJoinedContests = createAction<JoinedContests>(ActionTypes.UPDATE_JOINED_CONTESTS);

/** Brings the numbers of joined and hosted contests into the match's contest list. */
export const updateMyJoinedContestInContestList = createAction<ContestList>(
  ActionTypes.UPDATE_MY_JOINED_CONTEST_COUNT,
);

/** How the expert of a joined contest stands, as a leaderboard push tells it. */
export const updateExpertStanding = createAction(
  ActionTypes.UPDATE_EXPERT_STANDING,
  (contestId: number, expertRank: number, expertScore: number) => ({
    payload: { contestId, expertRank, expertScore },
  }),
);

export const resetJoinedContest = createAction(ActionTypes.RESET_JOINED_CONTEST);

export const resetJoinedContestStore = resetJoinedContest;
