import { getContestsSuccess } from '@/core/actions/contestActions';
import { setMyTeamDetails } from '@/core/actions/teamActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { StoreAccess } from '@/core/store/storeAccess';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

/**
 * Stores a match's contests, or returns the reason why not. Once the screen that asked has gone, the answer replaces
 * nothing: another match may be open by then, or the user has joined since.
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
  const isWanted = isHere() || getState().contests.list.matchId === undefined;
  if (!isWanted || hasLeft()) return null;
  dispatch(getContestsSuccess(reply));
  if (reply.userTeams) dispatch(setMyTeamDetails(reply.matchId, reply.userTeams));
  return null;
}
