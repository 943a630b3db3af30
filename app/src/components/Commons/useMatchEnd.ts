import { useEffect, useEffectEvent, useRef } from 'react';
import { reloadMatches } from '@/core/actions/matchListThunks';
import { Match } from '@/core/constants/Match';
import { Ws } from '@/core/constants/Ws';
import { useAppStore } from '@/core/store/hooks';
import { useOnceSeen } from '@/ui/hooks/useOnceSeen';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';

const { UPCOMING, LIVE } = Match.MATCH_STATUS;

/**
 * The match lists wait for the lobby to be seen again. A screen that shows how a match goes has to know its end, and
 * with `fromStart` its start.
 */
export function useMatchFollowed(matchStatus: number | undefined, fromStart = false) {
  const { dispatch, getState } = useAppStore();
  const reload = useOnceSeen(() => void dispatch(reloadMatches()));
  const isFollowed = matchStatus === LIVE || (fromStart && matchStatus === UPCOMING);
  useSocketMessage(Ws.EVENTS.REFRESH_FIXTURE, ({ sportsType }) => {
    if (isFollowed && sportsType === getState().match.sportsType) reload();
  });
}

/** When a match ends under the user's eyes: only now is it settled who has won what. */
export function useMatchEnd(matchStatus: number | undefined, act: () => void) {
  const former = useRef(matchStatus);
  const onEnd = useEffectEvent(act);
  useEffect(() => {
    if (former.current === LIVE && matchStatus !== LIVE) onEnd();
    former.current = matchStatus;
  }, [matchStatus]);
}
