import { getContestsSuccess, getContestsSuccessV2 } from '@/core/actions/contestActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { ContestListResponse } from '@/core/records/contests';
import type { AppState, AppStore } from '@/core/store/appStore';
import { selectIsNewerArm } from '@/core/store/selectors/experiments';
import { watchUser } from '@/core/store/watchUser';

/** False once the user has gone on to another match, whose screens must not show the contests of this one. */
export const isAtMatch = ({ contests: { list, loading } }: AppState, matchId: number) =>
  !loading && (list.matchId ?? matchId) === matchId;

/** The team is in, whatever the reply leaves out: without contests the held list stays until they have come. */
export async function takeContests(
  { dispatch, getState }: AppStore,
  matchId: number,
  list?: ContestListResponse,
) {
  const hasLeft = watchUser(getState);
  const isWhole = !!list?.contests.length;
  const contests = isWhole ? list : await ApiWrapper.Api.getContests(matchId);
  if (isApiError(contests) || hasLeft() || !isAtMatch(getState(), matchId)) return;
  const isMerged = isWhole && selectIsNewerArm(getState());
  dispatch(isMerged ? getContestsSuccessV2(contests) : getContestsSuccess(contests));
}
