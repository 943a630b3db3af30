import { getContestsSuccessV2 } from '@/core/actions/contestActions';
import { updateMyJoinedContestInContestList } from '@/core/actions/joinedContestActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { ContestRecord } from '@/core/records/contests';
import { useAppStore } from '@/core/store/hooks';
import { openContests } from '@/core/store/selectors/contests';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import { isAtMatch } from '../JoinContest/takeContests';

/**
 * While there was no connection contests may have filled up, fees have changed, and the user may have joined on another
 * device.
 */
export function useMissedJoins(matchId: number) {
  const { dispatch, getState } = useAppStore();

  /** No team leaves a contest: an answer that knows fewer of the user's is older than their last join. */
  const withOwnTeams = (contest: ContestRecord): ContestRecord => {
    const known = openContests.contest(getState(), contest.contestId);
    if (!known || known.userJoinedTeams.length <= contest.userJoinedTeams.length) return contest;
    const joinedTeamCount = Math.max(known.joinedTeamCount, contest.joinedTeamCount);
    return { ...contest, joinedTeamCount, userJoinedTeams: known.userJoinedTeams };
  };

  useSocketMessage(RECONNECTED, async () => {
    const reply = await ApiWrapper.Api.getContests(matchId);
    if (isApiError(reply) || !isAtMatch(getState(), matchId)) return;
    dispatch(getContestsSuccessV2({ ...reply, contests: reply.contests.map(withOwnTeams) }));
    dispatch(updateMyJoinedContestInContestList(reply));
  });
}
