import { updateContestDetailInList } from '@/core/actions/contestActions';
import { type ApiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { ApiErrors } from '@/core/constants/ApiErrors';
import type { AppStore } from '@/core/store/appStore';
import type { JoinAttempt } from './joinRequests';

/** The user counts on a fee or a discount that doesn't hold any more. */
export const isPriceChanged = ({ errorCode }: ApiError) =>
  Number(errorCode) === ApiErrors.CONTEST_JOIN.PRICE_CHANGED;

/** The contest as the service knows it now, in the lists too; nothing when it can't be asked. */
export async function reloadContest({ dispatch }: AppStore, { matchId, contest }: JoinAttempt) {
  const fresh = await ApiWrapper.Api.getContestDetails(matchId, contest.contestId);
  if (isApiError(fresh)) return undefined;
  dispatch(updateContestDetailInList(fresh));
  return fresh;
}
