import type { MatchListReply, MatchMap, MatchRecord, Sport, SportsTabInfo } from '@/core/records/matches';
import { emptyMatchMap } from '@/core/store/matchMaps';
import { NO_SCORES, upcomingStatuses, withScore } from '@/core/store/matchStatuses';
import { ActionTypes } from './ActionTypes';

type GroupInfo = MatchListReply['groupInfo'];

export const getListStarted = () => ({ type: ActionTypes.GET_LIST_STARTED });

export const getListError = () => ({ type: ActionTypes.GET_LIST_ERROR });

const getMyMatchesSuccess = (payload: MatchMap, groupInfo: GroupInfo) => ({
  type: ActionTypes.GET_MYMATCHES_SUCCESS,
  payload,
  groupInfo,
});

const getMatchesSuccess = (matches: MatchMap, systemTime: number, groupInfo: GroupInfo) => {
  const timeDelta = systemTime - Date.now();
  const payload = {
    matches,
    upcomingMatchStatus: upcomingStatuses(matches[1], timeDelta, 'matchFreezeTime'),
    liveMatchStatus: matches[2].reduce(withScore, NO_SCORES),
    completedMatchStatus: matches[3].reduce(withScore, NO_SCORES),
    timeDelta,
    groupInfo,
  };
  return { type: ActionTypes.GET_MATCHES_SUCCESS, payload };
};

export type MatchesSuccess = ReturnType<typeof getMatchesSuccess>;
export type MyMatchesSuccess = ReturnType<typeof getMyMatchesSuccess>;

export function getListSuccess(
  matches: MatchMap | Record<string, never>,
  isMyMatches: boolean,
  systemTime = Date.now(),
  groupInfo?: GroupInfo,
): MatchesSuccess | MyMatchesSuccess {
  const map = Object.keys(matches).length ? (matches as MatchMap) : emptyMatchMap();
  return isMyMatches ? getMyMatchesSuccess(map, groupInfo) : getMatchesSuccess(map, systemTime, groupInfo);
}

export const updateUpcomingMatchStatus = () => ({ type: ActionTypes.SET_UPCOMING_MATCH_STATUS });

export const updateLiveMatchScore = (matchId: number, score: string | undefined) => ({
  type: ActionTypes.UPDATE_LIVE_MATCH_SCORE,
  payload: { matchId, score },
});

export const updateLiveMatchesListScore = (
  matchId: number,
  score: string | undefined,
  miniScore: MatchRecord['miniScore'],
) => ({ type: ActionTypes.UPDATE_LIVE_MATCH_SCORE_IN_LIST, payload: { matchId, score, miniScore } });

export const updateRefreshMatchState = (payload: unknown) => ({
  type: ActionTypes.UPDATE_REFRESH_MATCH_STATE,
  payload,
});

export const setSportsType = (sportsType: Sport) => ({
  type: ActionTypes.SET_SPORTS_TYPE,
  payload: { sportsType },
});

export const setDefaultSportsType = (defaultSportsType: Sport) => ({
  type: ActionTypes.SET_DEFAULT_SPORTS_TYPE,
  payload: { defaultSportsType },
});

export const setInitialSportsTabsData = (data: SportsTabInfo[], sportsType: Sport) => ({
  type: ActionTypes.SET_INITIAL_SPORTS_TABS_DATA,
  payload: { data, sportsType },
});
