/*
 * Makes the actions that fill and update the match lists, scores and sport tabs. Lists come in by
 * `getListSuccess`, which first turns an empty answer into a full map and then picks the action
 * for the lobby or for the user's own matches. For the lobby the status maps are worked out here,
 * before the reducers run. In a map, key 1 holds upcoming, 2 live and 3 completed matches.
 */
import { createAction } from '@reduxjs/toolkit';
import type { MatchListReply, MatchMap, MatchRecord, Sport, SportsTabInfo } from '@/core/records/matches';
import { emptyMatchMap } from '@/core/store/matchMaps';
import { NO_SCORES, upcomingStatuses, withScore } from '@/core/store/matchStatuses';
import { ActionTypes } from './ActionTypes';

/**
 * Taken from the reply's type, so the two cannot drift apart.
 */
type GroupInfo = MatchListReply['groupInfo'];

export const getListStarted = createAction(ActionTypes.GET_LIST_STARTED);

export const getListError = createAction(ActionTypes.GET_LIST_ERROR);

/** Carries the groups beside the payload. */
const getMyMatchesSuccess = (payload: MatchMap, groupInfo: GroupInfo) => ({
  type: ActionTypes.GET_MYMATCHES_SUCCESS,
  payload,
  groupInfo,
});

/**
 * Here the groups are part of the payload, while the action for the user's own matches has them
 * beside it. A reducer for both has to read each from its own place.
 */
export const getMatchesSuccess = createAction(
  ActionTypes.GET_MATCHES_SUCCESS,
  (matches: MatchMap, groupInfo: GroupInfo) => {
    // Each reduction starts from the same `NO_SCORES` object, so `withScore` must return a new one
    // and never write to it. A list without matches gives `NO_SCORES` itself.
    const payload = {
      matches,
      upcomingMatchStatus: upcomingStatuses(matches[1], 'matchFreezeTime'),
      liveMatchStatus: matches[2].reduce(withScore, NO_SCORES),
      completedMatchStatus: matches[3].reduce(withScore, NO_SCORES),
      groupInfo,
    };
    return { payload };
  },
);

/**
 * The two types differ in where the groups are, so code that handles the result has to tell them
 * apart.
 */
type MatchesSuccess = ReturnType<typeof getMatchesSuccess>;
export type MyMatchesSuccess = ReturnType<typeof getMyMatchesSuccess>;

export function getListSuccess(
  matches: MatchMap | Record<string, never>,
  isMyMatches: boolean,
  groupInfo?: GroupInfo,
): MatchesSuccess | MyMatchesSuccess {
  // An answer without matches can be a bare {}. Its lists would be undefined, and
  // `matches[2].reduce` would throw, so an empty map with all its lists takes its place.
  const map = Object.keys(matches).length ? (matches as MatchMap) : emptyMatchMap();
  return isMyMatches ? getMyMatchesSuccess(map, groupInfo) : getMatchesSuccess(map, groupInfo);
}

/** A match that is too old for the loaded lists. */
export const addFinishedMatch = createAction<MatchRecord>(ActionTypes.ADD_FINISHED_MATCH);

/**
 * Has no payload: the reducer gets no new data with it.
 */
export const updateUpcomingMatchStatus = createAction(ActionTypes.SET_UPCOMING_MATCH_STATUS);

/**
 * Carries the score alone; the action for the list below brings the mini score as well.
 */
export const updateLiveMatchScore = createAction(
  ActionTypes.UPDATE_LIVE_MATCH_SCORE,
  (matchId: number, score: string | undefined) => ({ payload: { matchId, score } }),
);

export const updateLiveMatchesListScore = createAction(
  ActionTypes.UPDATE_LIVE_MATCH_SCORE_IN_LIST,
  (matchId: number, score: string | undefined, miniScore: MatchRecord['miniScore']) => ({
    payload: { matchId, score, miniScore },
  }),
);

export const updateRefreshMatchState = createAction<unknown>(ActionTypes.UPDATE_REFRESH_MATCH_STATE);

export const setSportsType = createAction(ActionTypes.SET_SPORTS_TYPE, (sportsType: Sport) => ({
  payload: { sportsType },
}));

export const setDefaultSportsType = createAction(
  ActionTypes.SET_DEFAULT_SPORTS_TYPE,
  (defaultSportsType: Sport) => ({ payload: { defaultSportsType } }),
);

/**
 * Tabs and sport travel in one action, so the store never has new tabs with the sport of the old
 * ones.
 */
export const setInitialSportsTabsData = createAction(
  ActionTypes.SET_INITIAL_SPORTS_TABS_DATA,
  (data: SportsTabInfo[], sportsType: Sport) => ({ payload: { data, sportsType } }),
);
