import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { updateContestDetailInList, updateJoinCountsInBatch } from '@/core/actions/contestActions';
import type { getJoinedContestsError, updateJoinedContests } from '@/core/actions/joinedContestActions';
import type { ApiError } from '@/core/api/ApiError';
import { type ContestList, countJoinedTeams, replaceContest } from '../contestLists';
import { stored } from '../stored';

export type JoinedcontestsState = {
  loading: boolean;
  error: string | null;
  /** A failed request leaves its failure here: look at `errorCode` before anything else. */
  list: ContestList & Partial<ApiError>;
};

export const initialJoinedcontestsState: JoinedcontestsState = { loading: false, error: null, list: {} };

export const joinedcontestsReducer = createReducer(initialJoinedcontestsState, (builder) => {
  builder
    .addCase(ActionTypes.GET_JOINEDCONTESTS_STARTED, (state) => {
      state.loading = true;
      state.list = {};
    })
    .addCase(
      ActionTypes.UPDATE_JOINED_CONTESTS,
      (_, { payload }: ReturnType<typeof updateJoinedContests>) => ({
        loading: false,
        error: null,
        list: payload,
      }),
    )
    .addCase(
      ActionTypes.GET_JOINEDCONTESTS_ERROR,
      (state, { payload }: ReturnType<typeof getJoinedContestsError>) => {
        state.loading = false;
        state.error = payload.error;
      },
    )
    .addCase(
      ActionTypes.UPDATE_JOIN_COUNT_BATCH,
      (state, { payload }: ReturnType<typeof updateJoinCountsInBatch>) => {
        state.list = countJoinedTeams(stored(state).list, payload);
      },
    )
    .addCase(
      ActionTypes.UPDATE_CONTEST_DETAIL_IN_LIST,
      (state, { payload }: ReturnType<typeof updateContestDetailInList>) => {
        state.list = replaceContest(stored(state).list, payload);
      },
    )
    .addCase(ActionTypes.RESET_JOINED_CONTEST, () => initialJoinedcontestsState)
    .addCase(ActionTypes.RESET_STORE, () => initialJoinedcontestsState);
});
