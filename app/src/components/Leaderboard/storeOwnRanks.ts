import { updateJoinedContests } from '@/core/actions/joinedContestActions';
import { deepEqual } from '@/core/helpers/deepEqual';
import type { ContestLeaderboardPage } from '@/core/records/scores';
import type { StoreAccess } from '@/core/store/storeAccess';
import { withRank } from '../MyJoinedContests/rankPush';

/** What a leaderboard says of the user's teams holds for the list of joined contests too. */
export function storeOwnRanks({ dispatch, getState }: StoreAccess, page: ContestLeaderboardPage) {
  const { list } = getState().joinedcontests;
  const contests = list.contests?.map((contest) =>
    contest.contestId === page.contestId ? page.myTeam.reduce(withRank, contest) : contest,
  );
  if (contests && !deepEqual(contests, list.contests)) dispatch(updateJoinedContests({ ...list, contests }));
}
