import type { ApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { AppThunk } from '@/core/store/appStore';
import type { ContestList } from '@/core/store/contestLists';
import { ActionTypes } from './ActionTypes';
import { watchReplies } from './lateReplies';
import { messageOf } from './messageOf';

type JoinedContests = ContestList & Partial<ApiError>;

const watchJoinedContests = watchReplies();

/** A failure is stored as the list, without a message. */
export const getJoinedContests =
  (matchId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isWanted = watchJoinedContests(getState, matchId);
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

export const getJoinedContestsStarted = () => ({ type: ActionTypes.GET_JOINEDCONTESTS_STARTED });

export const getJoinedContestsError = (error: string) => ({
  type: ActionTypes.GET_JOINEDCONTESTS_ERROR,
  payload: { error },
});

export const updateJoinedContests = (reply: JoinedContests) => ({
  type: ActionTypes.UPDATE_JOINED_CONTESTS,
  payload: reply,
});

/** Brings the numbers of joined and hosted contests into the match's contest list. */
export const updateMyJoinedContestInContestList = (reply: ContestList) => ({
  type: ActionTypes.UPDATE_MY_JOINED_CONTEST_COUNT,
  payload: reply,
});

export const resetJoinedContest = () => ({ type: ActionTypes.RESET_JOINED_CONTEST });

export const resetJoinedContestStore = resetJoinedContest;
