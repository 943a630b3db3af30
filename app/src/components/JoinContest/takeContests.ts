import {
  getContestsSuccess,
  getContestsSuccessV2,
  updateContestDetailInList,
} from '@/core/actions/contestActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import type { ContestListResponse, ContestRecord } from '@/core/records/contests';
import type { AppState, AppStore } from '@/core/store/appStore';
import { selectIsNewerArm } from '@/core/store/selectors/experiments';
import { watchUser } from '@/core/store/watchUser';

/** False once the user has gone on to another match, whose screens must not show the contests of this one. */
export const isAtMatch = ({ contests: { list, loading } }: AppState, matchId: number) =>
  !loading && (list.matchId ?? matchId) === matchId;

let joins = 0;

async function contestsOf(matchId: number): ReturnType<typeof ApiWrapper.Api.getContests> {
  const known = joins;
  const reply = await ApiWrapper.Api.getContests(matchId);
  // The user has joined once more since: the answer may not know it.
  return isApiError(reply) || known === joins ? reply : contestsOf(matchId);
}

/** The team is in, whatever the reply leaves out: without contests the held list stays until they have come. */
export async function takeContests(
  { dispatch, getState }: AppStore,
  matchId: number,
  list?: ContestListResponse,
) {
  joins += 1;
  const hasLeft = watchUser(getState);
  const isWhole = !!list?.contests.length;
  const contests = isWhole ? list : await contestsOf(matchId);
  if (isApiError(contests) || hasLeft() || !isAtMatch(getState(), matchId)) return;
  const isMerged = isWhole && selectIsNewerArm(getState());
  dispatch(isMerged ? getContestsSuccessV2(contests) : getContestsSuccess(contests));
}

/** The user is in a private contest now. Its code may lead to one that the match's list doesn't hold yet. */
export function takePrivateContest(store: AppStore, matchId: number, joined: ContestRecord) {
  joins += 1;
  const { list } = store.getState().contests;
  const isListed = list.contests?.some(({ contestId }) => contestId === joined.contestId);
  if (isListed) store.dispatch(updateContestDetailInList(joined));
  else if (list.matchId === matchId) void takeContests(store, matchId);
  Events.emit(EventNames.JOIN_PRIVATE_CONTEST_SUCCESS, joined);
}
