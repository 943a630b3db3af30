import { useEffect, useEffectEvent, useRef } from 'react';
import { findFinishedMatch, reloadMatches } from '@/core/actions/matchListThunks';
import { Match } from '@/core/constants/Match';
import { Ws } from '@/core/constants/Ws';
import type { AppState } from '@/core/store/appStore';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { useOnceSeen } from '@/ui/hooks/useOnceSeen';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import type { MatchOfContests } from '../Contests/contestPlace';
import { matchNow } from './useOpenedMatch';

const { UPCOMING, LIVE, COMPLETED, ABANDONED } = Match.MATCH_STATUS;

/** Whether the lists of the match's sport have come without it. */
function areWithout(matchId: number, state: AppState, { sportsType }: MatchOfContests) {
  const { matchesLoading, hasFailed, sportsType: shownSport } = state.match;
  const areLoaded = matchesLoading === false && !hasFailed;
  return areLoaded && (sportsType ?? shownSport) === shownSport && !matchNow(state, matchId).matchStatus;
}

/**
 * The lobby reloads the match lists only while it is in front. So a screen that shows how a match goes does
 * it too, to learn of its end, and with `fromStart` of its start.
 */
export function useMatchFollowed(matchId: number, match: MatchOfContests, fromStart = false) {
  const { dispatch, getState } = useAppStore();
  const { matchStatus } = match;
  const reload = useOnceSeen(() => void dispatch(reloadMatches()));
  const isFollowed = matchStatus === LIVE || (fromStart && matchStatus === UPCOMING);
  useSocketMessage(Ws.EVENTS.REFRESH_FIXTURE, ({ sportsType }) => {
    if (isFollowed && sportsType === getState().match.sportsType) reload();
  });

  // Hours later the match may be missing from the lists, and nothing has told of its end.
  const isOver = matchStatus === COMPLETED || matchStatus === ABANDONED;
  const find = useOnceSeen(() => {
    if (!isOver && areWithout(matchId, getState(), match)) void dispatch(findFinishedMatch(matchId));
  });
  const newWithEachLoad = useAppSelector(({ match: lists }) => lists.groupInfoList);
  useEffect(find, [newWithEachLoad]);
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
