import { updateJoinCountsInBatch } from '@/core/actions/contestActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { useAppDispatch } from '@/core/store/hooks';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';

/** Contests may have filled up while there was no connection. Their teams are counted anew, as by a push. */
export function useMissedJoins(matchId: number) {
  const dispatch = useAppDispatch();
  useSocketMessage(RECONNECTED, async () => {
    const reply = await ApiWrapper.Api.getContests(matchId);
    if (isApiError(reply)) return;
    const counts = reply.contests.map(({ contestTemplateId, contestId, joinedTeamCount }) => ({
      contestTemplateId,
      contestId,
      joined: joinedTeamCount,
    }));
    dispatch(updateJoinCountsInBatch(matchId, counts));
  });
}
