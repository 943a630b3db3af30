import {
  getContestsSuccess,
  getContestsSuccessV2,
  updateContestDetailInList,
} from '@/core/actions/contestActions';
import { watchReplies } from '@/core/actions/lateReplies';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import type { ContestListResponse, ContestRecord } from '@/core/records/contests';
import type { AppState, AppStore } from '@/core/store/appStore';
import { selectIsNewerArm } from '@/core/store/selectors/experiments';

/** False once the user has gone on to another match, whose screens must not show the contests of this one. */
export const isAtMatch = ({ contests: { list, loading } }: AppState, matchId: number) =>
  !loading && (list.matchId ?? matchId) === matchId;

const watchContests = watchReplies();

/** A match's contests, given or asked for. Null when another match is open by then, or a later answer has come. */
export async function contestsOf({ getState }: AppStore, matchId: number, list?: ContestListResponse) {
  const isWanted = watchContests(getState);
  const contests = list?.contests.length ? list : await ApiWrapper.Api.getContests(matchId);
  return !isApiError(contests) && isAtMatch(getState(), matchId) && isWanted() ? contests : null;
}

/** The team is in, whatever the reply leaves out: until the contests have come, the held list says what is `joined`. */
export async function takeContests(
  store: AppStore,
  matchId: number,
  list?: ContestListResponse,
  joined: readonly ContestRecord[] = [],
) {
  for (const contest of joined) store.dispatch(updateContestDetailInList(contest));
  const contests = await contestsOf(store, matchId, list);
  if (!contests) return;
  const isMerged = contests === list && selectIsNewerArm(store.getState());
  store.dispatch(isMerged ? getContestsSuccessV2(contests) : getContestsSuccess(contests));
}

/** The user is in a private contest now. Its code may lead to one that the match's list doesn't hold yet. */
export function takePrivateContest(store: AppStore, matchId: number, joined: ContestRecord) {
  const { list } = store.getState().contests;
  const isListed = list.contests?.some(({ contestId }) => contestId === joined.contestId);
  if (isListed) store.dispatch(updateContestDetailInList(joined));
  else if (list.matchId === matchId) void takeContests(store, matchId);
  Events.emit(EventNames.JOIN_PRIVATE_CONTEST_SUCCESS, joined);
}
