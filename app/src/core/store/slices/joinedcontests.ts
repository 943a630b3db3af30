/*
 * Keeps the contests that the user has joined, along with the state of their request. A load fills
 * the list, and later actions adjust it in place of another request: team counts, the details of
 * one contest, an expert's standing. The changes themselves are worked out by the `contestLists`
 * helpers, which get the plain list from `stored` instead of the draft.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { updateContestDetailInList, updateJoinCountsInBatch } from '@/core/actions/contestActions';
import {
  getJoinedContestsError,
  getJoinedContestsStarted,
  resetJoinedContest,
  updateExpertStanding,
  updateJoinedContests,
} from '@/core/actions/joinedContestActions';
import type { ApiError } from '@/core/api/ApiError';
import { type ContestList, countJoinedTeams, keepTeams, rankExpert, replaceContest } from '../contestLists';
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
    .addCase(getJoinedContestsStarted, (state) => {
      state.loading = true;
      // The reply that follows finds an empty earlier list to hand to `keepTeams`. An update
      // without a start before it hands over the contests that are still there.
      state.list = {};
    })
    .addCase(updateJoinedContests, (state, { payload }) => ({
      loading: false,
      error: null,
      list: keepTeams(payload, stored(state).list),
    }))
    .addCase(getJoinedContestsError, (state, { payload }) => {
      state.loading = false;
      state.error = payload.error;
    })
    .addCase(updateJoinCountsInBatch, (state, { payload }) => {
      state.list = countJoinedTeams(stored(state).list, payload);
    })
    .addCase(updateContestDetailInList, (state, { payload }) => {
      state.list = replaceContest(stored(state).list, payload);
    })
    .addCase(updateExpertStanding, (state, { payload }) => {
      state.list = rankExpert(stored(state).list, payload);
    })
    .addCase(resetJoinedContest, () => initialJoinedcontestsState)
    .addCase(ActionTypes.RESET_STORE, () => initialJoinedcontestsState);
});
