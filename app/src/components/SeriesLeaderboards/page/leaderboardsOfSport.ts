import { reloadMatches } from '@/core/actions/matchListThunks';
import { setLeaderBoards } from '@/core/actions/rootActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { Sport } from '@/core/records/matches';
import type { AppThunk } from '@/core/store/appStore';

/** Of the leaderboard that the user looks at. */
let openSport: Sport | null = null;

/**
 * The page also lists the other leaderboards of its sport. The store holds those of the lobby's sport, so
 * they may have to be fetched.
 */
export const takeLeaderboardsOf =
  (sportsType: Sport): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (sportsType === (openSport ?? getState().match.sportsType)) return;
    openSport = sportsType;
    const reply = await ApiWrapper.Api.getMatches(sportsType);
    if (isApiError(reply) || openSport !== sportsType) return;
    dispatch(setLeaderBoards(reply.seriesLeaderBoards, reply.lbDetails, sportsType));
  };

/** When the page closes, the store gets the leaderboards of the lobby's sport back. */
export const giveLeaderboardsBack = (): AppThunk => (dispatch, getState) => {
  const isOfLobby = openSport === null || openSport === getState().match.sportsType;
  openSport = null;
  if (!isOfLobby) void dispatch(reloadMatches());
};
