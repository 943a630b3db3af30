import { type ApiError, type ApiReply, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Events as EventNames } from '@/core/constants/Events';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { Match } from '@/core/constants/Match';
import { Events } from '@/core/events';
import { track } from '@/core/ports';
import type { MatchListReply, Sport } from '@/core/records/matches';
import type { AppThunk } from '@/core/store/appStore';
import { selectUserId } from '@/core/store/selectors/user';
import { watchUser } from '@/core/store/watchUser';
import { takeInitialMatches } from './earlyMatches';
import { showGenericError } from './errorActions';
import { watchReplies } from './lateReplies';
import {
  addFinishedMatch,
  getListError,
  getListStarted,
  getListSuccess,
  setInitialSportsTabsData,
  setSportsType,
} from './matchListActions';
import { setControlFlags, setLeaderBoards } from './rootActions';

const { ERROR_TYPE, GENERIC_ERROR_TEXT, SPORTS_TYPE } = LegacyEnums;
const GROUP = 'MATCHCENTER';

const toastFailure = (failure: ApiError) =>
  showGenericError(failure.ErrorMessage || GENERIC_ERROR_TEXT, ERROR_TYPE.TOAST);

const failList =
  (failure: ApiError): AppThunk =>
  (dispatch) => {
    dispatch(toastFailure(failure));
    dispatch(getListError());
  };

const trackFailure = ({ ErrorMessage, ErrorCode }: ApiError) =>
  track(GROUP, 'T_LOAD_OF_LOBBY', { error: { client_error: ErrorMessage, server_error: ErrorCode } });

const requestList = (isMyMatches: boolean, sport: Sport): Promise<ApiReply<MatchListReply>> =>
  isMyMatches ? ApiWrapper.Api.getMyMatches(sport) : ApiWrapper.Api.getMatches(sport);

export const getInitialMatchList =
  (sport?: Sport): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasLeft = watchUser(getState);
    dispatch(getListStarted());
    const reply = await takeInitialMatches(selectUserId(getState()));
    if (hasLeft()) return;
    if (isApiError(reply)) return dispatch(failList(reply));

    const { matches, sportsTabsInfo, seriesLeaderBoards, lbDetails } = reply;
    const shown = sport ?? sportsTabsInfo.defaultSelectedSportsType ?? SPORTS_TYPE.CRICKET;
    dispatch(setInitialSportsTabsData(sportsTabsInfo.sportsTabs, shown));
    if (seriesLeaderBoards || lbDetails?.length) {
      dispatch(setLeaderBoards(seriesLeaderBoards, lbDetails, shown));
    }
    dispatch(getListSuccess(matches, false, reply.groupInfo));
    dispatch(setControlFlags(reply.controlFlags));
  };

export const getInitialSportsTabsData =
  (sport?: Sport): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const reply = await ApiWrapper.Api.getInitialMatches();
    if (isApiError(reply)) {
      dispatch(toastFailure(reply));
      return;
    }
    const { sportsTabs, defaultSelectedSportsType } = reply.sportsTabsInfo;
    dispatch(setInitialSportsTabsData(sportsTabs, sport ?? defaultSelectedSportsType));
  };

/**
 * An older answer may arrive after a newer one. It would put a match that has begun back among the upcoming
 * ones.
 */
const watchLists = watchReplies();

const takeMatches =
  (reply: MatchListReply, sport: Sport): AppThunk =>
  (dispatch) => {
    dispatch(getListSuccess(reply.matches, false, reply.groupInfo));
    dispatch(setControlFlags(reply.controlFlags));
    dispatch(setLeaderBoards(reply.seriesLeaderBoards, reply.lbDetails, sport));
  };

/** `myMatches` is a flag or one of `HOME_TABS`. A silent load leaves the lists on screen and shows no loader. */
export const getList =
  (
    myMatches: boolean | number,
    isSilent = false,
    sport: Sport = SPORTS_TYPE.CRICKET,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasLeft = watchUser(getState);
    if (!isSilent) dispatch(getListStarted());
    const isNewest = watchLists(getState, sport);
    const reply = await requestList(!!myMatches, sport);
    if (hasLeft() || getState().match.sportsType !== sport) return;
    if (isApiError(reply)) return dispatch(failList(reply));
    if (myMatches) {
      dispatch(getListSuccess(reply.matches, true));
      return;
    }
    if (!isNewest()) return;
    dispatch(takeMatches(reply, sport));
    track(GROUP, isSilent ? 'T_AVAILABLE_MATCHES_REFRESHED' : 'T_LOAD_OF_LOBBY');
  };

/**
 * For a reload after another step, such as a join: a failure shows nothing, so that the user reads that
 * step's own message. True when the list is in the store.
 */
export const reloadMatches = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const hasLeft = watchUser(getState);
  const sport = getState().match.sportsType;
  const isNewest = watchLists(getState, sport);
  const reply = await ApiWrapper.Api.getMatches(sport);
  if (isApiError(reply) || hasLeft() || getState().match.sportsType !== sport) return false;
  if (!isNewest()) return true;
  dispatch(takeMatches(reply, sport));
  track(GROUP, 'T_AVAILABLE_MATCHES_REFRESHED');
  return true;
};

/** The lists hold only the latest results. An older match is fetched alone, for the screen that shows it. */
export const findFinishedMatch =
  (matchId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasLeft = watchUser(getState);
    const reply = await ApiWrapper.Api.getMatchById(matchId);
    if (isApiError(reply) || hasLeft() || reply.sportsType !== getState().match.sportsType) return;
    if (reply.matchStatus >= Match.MATCH_STATUS.COMPLETED) dispatch(addFinishedMatch(reply));
  };

/** Pull to refresh: `done` ends the spinner, whatever came and for whichever sport. */
export const refreshMatches =
  (
    done: () => void,
    myMatches: boolean | number,
    sport: Sport = SPORTS_TYPE.CRICKET,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasLeft = watchUser(getState);
    const isNewest = watchLists(getState, sport);
    const reply = await requestList(!!myMatches, sport);
    done();
    if (hasLeft() || getState().match.sportsType !== sport) return;
    if (isApiError(reply)) {
      if (!myMatches) trackFailure(reply);
      return dispatch(failList(reply));
    }
    if (myMatches) {
      dispatch(getListSuccess(reply.matches, true));
      return;
    }
    if (!isNewest()) return;
    dispatch(getListSuccess(reply.matches, false, reply.groupInfo));
    dispatch(setLeaderBoards(reply.seriesLeaderBoards, reply.lbDetails, sport));
    track(GROUP, 'T_AVAILABLE_MATCHES_REFRESHED');
  };

/**
 * Loads the sport that a match belongs to. True when the list is in the store; an event tells the same.
 * Loading empties the lobby's list, so after a failure that one is fetched again, under the same loader.
 */
export const getPeerMatchList =
  (matchId: number): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const hasLeft = watchUser(getState);
    dispatch(getListStarted());
    const reply = await ApiWrapper.Api.getMatchesByPeerMatch(matchId);
    if (hasLeft()) return false;
    if (isApiError(reply)) {
      trackFailure(reply);
      dispatch(toastFailure(reply));
      void dispatch(getList(false, true, getState().match.sportsType));
      return false;
    }
    dispatch(setSportsType(reply.sportsType));
    dispatch(getListSuccess(reply.matches, false, reply.groupInfo));
    dispatch(setControlFlags(reply.controlFlags));
    Events.emit(EventNames.ON_DEMAND_MATCH_LIST_LOADED);
    track(GROUP, 'T_LOAD_OF_LOBBY');
    return true;
  };
