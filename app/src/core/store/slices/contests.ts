/*
 * Keeps what the contest screens show of one match: its contests, the user's teams and the state
 * of the request. A start empties the list, a reply fills it, and pushes or joins then alter it
 * through the helpers of `contestLists`. Those helpers get the list by way of `stored`, and their
 * result is assigned as the new list. Both kinds of reply end in `takeReply`.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import {
  getContestsError,
  getContestsStarted,
  getContestsSuccess,
  getContestsSuccessV2,
  resetContestStore,
  setReferrerSource,
  updateContestDetailInList,
  updateJoinCountsInBatch,
  updateTabState,
  updateUltimateTeam,
  updateUserTeams,
} from '@/core/actions/contestActions';
import { updateMyJoinedContestInContestList } from '@/core/actions/joinedContestActions';
import type { UltimateTeam, UserTeam } from '@/core/records/teams';
import { type ContestList, keepTeams, mergePage, moveToOpenContests, replaceContest } from '../contestLists';
import { stored } from '../stored';

export type ContestsState = {
  /** Of the match whose contest screens are open, or were last. */
  list: ContestList;
  userTeams: UserTeam[];
  loading: boolean;
  /**
   * Absent until the first request ends, null after a reply.
   */
  error?: string | null;
  rulesDisclaimer?: string | null;
  ultimateTeam: Pick<UltimateTeam, 'matchId' | 'totalPoints' | 'players'>;
  /** Tab of the private-contest screens. */
  tabType: number;
  /** Source of the link that opened the contest screens. */
  referrerSource: number | null;
};

export const initialContestsState: ContestsState = {
  list: {},
  userTeams: [],
  loading: false,
  ultimateTeam: { matchId: 1, totalPoints: 0, players: [] },
  tabType: 1,
  referrerSource: null,
};

/**
 * `list` is what gets stored, `reply` what the server sent; they differ only for a page, where
 * `list` is already merged. Teams and disclaimer come from the reply alone. It returns nothing, so
 * the reducers that call it leave their result in the draft.
 */
function takeReply(state: ContestsState, list: ContestList, reply: ContestList) {
  state.loading = false;
  state.error = null;
  state.userTeams = reply.userTeams ?? [];
  state.rulesDisclaimer = reply.rulesDisclaimer || null;
  // The former list has to be read before this assignment replaces it, as `keepTeams` takes both.
  state.list = keepTeams(list, stored(state).list);
}

export const contestsReducer = createReducer(initialContestsState, (builder) => {
  builder
    .addCase(getContestsStarted, (state) => {
      state.loading = true;
      // The new list has no match id until its reply comes, so joined numbers that arrive in
      // between find no match and are dropped.
      state.list = {};
      state.userTeams = [];
    })
    .addCase(getContestsSuccess, (state, { payload }) => takeReply(state, payload, payload))
    .addCase(getContestsSuccessV2, (state, { payload }) =>
      takeReply(state, mergePage(stored(state).list, payload), payload),
    )
    .addCase(getContestsError, (state, { payload }) => {
      // The list isn't touched: contests that were there before the failure stay, while the teams
      // go.
      state.loading = false;
      state.userTeams = [];
      state.error = payload.error;
    })
    .addCase(updateUltimateTeam, (state, { payload: { matchId, totalPoints, players } }) => {
      state.ultimateTeam = { matchId, totalPoints, players };
    })
    .addCase(updateJoinCountsInBatch, (state, { payload }) => {
      state.list = moveToOpenContests(stored(state).list, payload);
    })
    .addCase(updateContestDetailInList, (state, { payload }) => {
      state.list = replaceContest(stored(state).list, payload);
    })
    .addCase(updateMyJoinedContestInContestList, (state, { payload }) => {
      const { list } = stored(state);
      const { matchId, joinedContests, hostedContests } = payload;
      // Both numbers are taken or neither: with 0 joined and 5 hosted contests nothing changes.
      // The match id keeps a late answer for another match out of this list.
      if (joinedContests && matchId === list.matchId) {
        state.list = { ...list, joinedContests, hostedContests };
      }
    })
    .addCase(updateUserTeams, (state, { payload }) => {
      // Writes the teams inside the list; the `userTeams` beside it stays as the last request left
      // it.
      state.list = { ...stored(state).list, userTeams: payload.userTeams };
    })
    .addCase(setReferrerSource, (state, { payload }) => {
      state.referrerSource = payload.referrerSource;
    })
    .addCase(updateTabState, (state, { payload }) => {
      state.tabType = payload.tabType;
    })
    .addCase(resetContestStore, () => initialContestsState)
    .addCase(ActionTypes.RESET_STORE, () => initialContestsState);
});
