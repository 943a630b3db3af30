import { getContestsSuccess } from '@/core/actions/contestActions';
import { setMyTeamDetails } from '@/core/actions/teamActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { StoreAccess } from '@/core/store/storeAccess';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

/**
 * Stores a match's contests; gives the reason when that fails. Once the screen that asked has gone, another match
 * may be open: its contests must not give way to these.
 */
export async function loadContests(
  { dispatch, getState }: StoreAccess,
  matchId: number,
  isHere: () => boolean,
): Promise<string | null> {
  const hasLeft = watchUser(getState);
  const reply = await ApiWrapper.Api.getContests(matchId);
  if (isApiError(reply)) {
    Taxonomy.queue(TaxonomyEvents.MATCHCENTER.T_MATCH_CARD_CLICK_ERROR, { matchId, res: reply });
    return reply.errorMessage;
  }
  const { matchId: shown } = getState().contests.list;
  const isWanted = isHere() || shown === undefined || shown === matchId;
  if (!isWanted || hasLeft()) return null;
  dispatch(getContestsSuccess(reply));
  if (reply.userTeams) dispatch(setMyTeamDetails(reply.matchId, reply.userTeams));
  return null;
}
