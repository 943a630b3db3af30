import { getVipInfo } from '@/core/actions/vipActions';
import { Ws } from '@/core/constants/Ws';
import { useAppDispatch } from '@/core/store/hooks';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';

/** A join may have made the user a member: every card and leaderboard that says how far they are must learn of it. */
export function useClubChanges() {
  const dispatch = useAppDispatch();
  useSocketMessage(Ws.EVENTS.CLUB_STATUS_CHANGE, () => void dispatch(getVipInfo()));
}
