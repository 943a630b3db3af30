import type { ApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { PlayerProfile } from '@/core/records/players';
import type { AppThunk } from '@/core/store/appStore';
import { ActionTypes } from './ActionTypes';
import { watchReplies } from './lateReplies';
import { messageOf } from './messageOf';

const watchProfile = watchReplies();

/** A failure is stored as the profile, without a message. */
export const getPlayerProfile =
  (matchId: number, playerId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isWanted = watchProfile(getState, matchId, playerId);
    dispatch({ type: ActionTypes.GET_PLAYERPROFILE_STARTED });
    try {
      const reply = await ApiWrapper.Api.getPlayerProfile(matchId, playerId);
      if (isWanted()) dispatch(getPlayerProfileSuccess(reply));
    } catch (error) {
      dispatch({ type: ActionTypes.GET_PLAYERPROFILE_ERROR, payload: { error: messageOf(error) } });
    }
  };

export const getPlayerProfileSuccess = (reply: Partial<PlayerProfile> & Partial<ApiError>) => ({
  type: ActionTypes.GET_PLAYERPROFILE_SUCCESS,
  payload: reply,
});
