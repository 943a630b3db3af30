import { getContestsSuccess, getContestsSuccessV2 } from '@/core/actions/contestActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { ContestListResponse } from '@/core/records/contests';
import type { AppStore } from '@/core/store/appStore';
import { selectIsNewerArm } from '@/core/store/selectors/experiments';

/** The team is in, whatever the reply leaves out: without contests the held list stays until they have come. */
export async function takeContests(
  { dispatch, getState }: AppStore,
  matchId: number,
  list?: ContestListResponse,
) {
  const isWhole = !!list?.contests.length;
  const contests = isWhole ? list : await ApiWrapper.Api.getContests(matchId);
  if (isApiError(contests)) return;
  const isMerged = isWhole && selectIsNewerArm(getState());
  dispatch(isMerged ? getContestsSuccessV2(contests) : getContestsSuccess(contests));
}
