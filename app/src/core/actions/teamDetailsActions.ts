import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { AppThunk } from '@/core/store/appStore';
import { ActionTypes } from './ActionTypes';
import { watchReplies } from './lateReplies';
import { messageOf } from './messageOf';

const watchTeam = watchReplies();

/** A failure is stored as the team, without a message. */
export const getTeamDetail =
  (matchId: number, teamId: number, ultimate = false, contestId?: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isWanted = watchTeam(getState, matchId, teamId, ultimate, contestId);
    dispatch({ type: ActionTypes.GET_TEAMDETAIL_STARTED });
    try {
      const payload = ultimate
        ? await ApiWrapper.Api.getUltimateTeam(matchId)
        : await ApiWrapper.Api.getTeamDetail(matchId, teamId, contestId);
      if (isWanted()) dispatch({ type: ActionTypes.GET_TEAMDETAIL_SUCCESS, payload });
    } catch (error) {
      dispatch({ type: ActionTypes.GET_TEAMDETAIL_ERROR, payload: { error: messageOf(error) } });
    }
  };
