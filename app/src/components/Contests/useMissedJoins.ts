import { getContestsSuccessV2 } from '@/core/actions/contestActions';
import { updateMyJoinedContestInContestList } from '@/core/actions/joinedContestActions';
import { useAppStore } from '@/core/store/hooks';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import { contestsOf } from '../JoinContest/takeContests';

/**
 * While there was no connection contests may have filled up, fees have changed, and the user may have joined on another
 * device.
 */
export function useMissedJoins(matchId: number) {
  const store = useAppStore();
  useSocketMessage(RECONNECTED, async () => {
    const contests = await contestsOf(store, matchId);
    if (!contests) return;
    store.dispatch(getContestsSuccessV2(contests));
    store.dispatch(updateMyJoinedContestInContestList(contests));
  });
}
