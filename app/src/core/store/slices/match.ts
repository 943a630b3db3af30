/*
 * Keeps the match lists for two owners, all matches and the joined ones, each split into upcoming
 * (1), live (2) and completed (3). The texts and scores shown for matches lie in maps beside the
 * lists. A load replaces the lists of one owner, while pushes and ticks change a single record or
 * map in between. Reducers that compare or search take the plain state from `stored`, so that
 * unchanged records keep their identity.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import {
  addFinishedMatch,
  getListError,
  getListStarted,
  getMatchesSuccess,
  type MyMatchesSuccess,
  setDefaultSportsType,
  setInitialSportsTabsData,
  setSportsType,
  updateLiveMatchesListScore,
  updateLiveMatchScore,
  updateRefreshMatchState,
  updateUpcomingMatchStatus,
} from '@/core/actions/matchListActions';
import type { MatchListReply, MatchMap, Sport, SportsTabInfo } from '@/core/records/matches';
import { emptyMatchMap, keepUnchanged } from '../matchMaps';
import {
  type MatchScores,
  type MatchStatuses,
  NO_SCORES,
  upcomingStatuses,
  withScore,
} from '../matchStatuses';
import { stored } from '../stored';

/** All matches of the sport, and those the user has joined. */
export type MatchOwner = 'matches' | 'mymatches';
const OWNERS = ['matches', 'mymatches'] as const;
const LIVE = 2;
const COMPLETED = 3;

type MatchState = {
  list: Record<MatchOwner, MatchMap>;
  groupInfoList: Partial<Record<MatchOwner, MatchListReply['groupInfo']>>;
  /**
   * Kept apart from the records, so that a tick can renew the texts without touching a list.
   */
  upcomingMatchStatus: MatchStatuses;
  liveMatchStatus: MatchScores;
  completedMatchStatus: MatchScores;
  matchesLoading?: boolean;
  myMatchesLoading?: boolean;
  /** The last load brought no answer. What was there before still stands. */
  hasFailed?: boolean;
  error?: null;
  sportsType: Sport;
  defaultSportsType: Sport;
  sportsTabsInfo: SportsTabInfo[];
  refreshFixture?: unknown;
  sampleText?: string;
};

const initialMatchState: MatchState = {
  list: { matches: emptyMatchMap(), mymatches: emptyMatchMap() },
  groupInfoList: {},
  upcomingMatchStatus: {},
  liveMatchStatus: NO_SCORES,
  completedMatchStatus: NO_SCORES,
  sportsType: 1,
  defaultSportsType: 1,
  sportsTabsInfo: [],
};

export const matchReducer = createReducer(initialMatchState, (builder) => {
  builder
    .addCase(ActionTypes.RESET_STORE, () => initialMatchState)
    .addCase(getListStarted, (state) => {
      state.matchesLoading = true;
      state.myMatchesLoading = true;
      state.hasFailed = false;
      // Both owners lose their lists, but the status maps stay until the next load of all matches
      // replaces them.
      state.list = { matches: emptyMatchMap(), mymatches: emptyMatchMap() };
    })
    .addCase(getMatchesSuccess, (state, { payload }) => {
      const { list, groupInfoList } = stored(state);
      state.matchesLoading = false;
      // Records that came back with the same content keep their old objects, so selections from
      // them stay identical after a reload.
      state.list = { ...list, matches: keepUnchanged(list.matches, payload.matches) };
      state.groupInfoList = { ...groupInfoList, matches: payload.groupInfo };
      state.upcomingMatchStatus = payload.upcomingMatchStatus;
      state.liveMatchStatus = payload.liveMatchStatus;
      state.completedMatchStatus = payload.completedMatchStatus;
      state.hasFailed = false;
      state.error = null;
    })
    .addCase(ActionTypes.GET_MYMATCHES_SUCCESS, (state, { payload, groupInfo }: MyMatchesSuccess) => {
      const { list, groupInfoList } = stored(state);
      // The status maps are not touched: they come with the load of all matches.
      state.myMatchesLoading = false;
      state.list = { ...list, mymatches: keepUnchanged(list.mymatches, payload) };
      state.groupInfoList = { ...groupInfoList, mymatches: groupInfo };
      state.error = null;
    })
    .addCase(addFinishedMatch, (state, { payload }) => {
      const { matches } = stored(state).list;
      // Every list is searched, not just the completed one. A match that is still listed as live
      // stays there, with its score as it was, instead of being listed twice.
      const isThere = Object.values(matches).some((list) =>
        list.some(({ matchId }) => matchId === payload.matchId),
      );
      if (isThere) return;
      state.list.matches[COMPLETED].push(payload);
      // The list and the map change together, so the new entry has its score at once.
      state.completedMatchStatus = withScore(stored(state).completedMatchStatus, payload);
    })
    .addCase(getListError, (state) => {
      state.hasFailed = true;
      state.matchesLoading = false;
      state.myMatchesLoading = false;
    })
    .addCase(updateUpcomingMatchStatus, (state) => {
      // Goes by the start of play and replaces the whole map. A text that the load derived from
      // the deadline can therefore change at the first tick.
      state.upcomingMatchStatus = upcomingStatuses(stored(state).list.matches[1], 'matchStartTime');
    })
    .addCase(updateLiveMatchScore, (state, { payload }) => {
      // Needs no listed match: the score is stored even if no list holds the record.
      state.liveMatchStatus = withScore(stored(state).liveMatchStatus, payload);
    })
    .addCase(updateLiveMatchesListScore, (state, { payload }) => {
      const { list } = stored(state);
      // A joined match can be listed under both owners as separate records, and each copy needs
      // the score.
      for (const owner of OWNERS) {
        // Searched in the plain list: a look through the draft would wrap every record on the way.
        const index = list[owner][LIVE].findIndex(({ matchId }) => matchId === payload.matchId);
        // Read through the draft this time, so that the writes below reach the state and only this
        // record and the path to it are copied.
        const match = index < 0 ? undefined : state.list[owner][LIVE][index];
        // Goes on to the other owner instead of returning, because the match may be listed there
        // alone.
        if (!match) continue;
        match.score = payload.score;
        match.miniScore = payload.miniScore;
      }
    })
    .addCase(setSportsType, (state, { payload }) => {
      state.sportsType = payload.sportsType;
    })
    .addCase(setDefaultSportsType, (state, { payload }) => {
      state.defaultSportsType = payload.defaultSportsType;
    })
    .addCase(setInitialSportsTabsData, (state, { payload }) => {
      state.sportsTabsInfo = payload.data.filter(({ displayOption }) => displayOption);
      // The chosen and the default sport start out the same; later each has its own action.
      state.sportsType = payload.sportsType;
      state.defaultSportsType = payload.sportsType;
    })
    .addCase(updateRefreshMatchState, (state, { payload }) => {
      state.refreshFixture = payload;
    })
    .addCase(ActionTypes.SWITCH_TEXT_ACTION, (state, { text }: { type: string; text?: string }) => {
      // With `||` an empty text gets the fallback too, not just a missing one.
      state.sampleText = text || 'no text given';
    });
});
