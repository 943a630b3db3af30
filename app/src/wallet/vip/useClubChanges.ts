import { getVipInfo } from '@/core/actions/vipActions';
import { Ws } from '@/core/constants/Ws';
import { useAppDispatch } from '@/core/store/hooks';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';

/** A join may have made the user a member: every card and leaderboard that says how far they are must learn of it. */
export function useClubChanges() {
  const dispatch = useAppDispatch();
  const ask = () => void dispatch(getVipInfo());
  useSocketMessage(Ws.EVENTS.CLUB_STATUS_CHANGE, ask);
  // The phone may have slept into a new month, in which the way into the club begins anew.
  useSocketMessage(RECONNECTED, ask);
}
