import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { getPeerMatchList, reloadMatches } from '@/core/actions/matchListThunks';
import { Events as EventNames } from '@/core/constants/Events';
import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import { Ws } from '@/core/constants/Ws';
import { Events } from '@/core/events';
import type { AppState } from '@/core/store/appStore';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { useOnceSeen } from '@/ui/hooks/useOnceSeen';
import { useAnswerInTime } from '@/ui/hooks/useSecondTick';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import { JoinFlowContext } from '../JoinContest/useJoin';
import { isClosed } from '../Lobby/matchTile/tileStatus';
import { matchNow } from './useOpenedMatch';

const { UPCOMING } = Match.MATCH_STATUS;
const BEGUN = 'begun';
/** Milliseconds before the service is asked again when no answer came. */
const PAUSE = 10_000;

/** When joining ends, as the lists have it; undefined for a match that isn't in them. */
function deadlineOf(state: AppState, matchId: number) {
  const { matchStatus, matchFreezeTime } = matchNow(state, matchId);
  if (matchStatus === undefined) return undefined;
  return matchStatus === UPCOMING ? matchFreezeTime || undefined : BEGUN;
}

/** Contests that aren't open yet look like those that have closed: only who has seen them open knows. */
function useHaveClosed(matchId: number) {
  const areOpen = useAppSelector((state) => {
    const match = matchNow(state, matchId);
    return match.matchStatus === UPCOMING ? !isClosed(match) : undefined;
  });
  const [wereOpen, setWereOpen] = useState(areOpen);
  if (areOpen && !wereOpen) setWereOpen(true);
  return areOpen === false && !!wereOpen;
}

const dontListen = () => () => {};

/** Whether a payment is under way, which must end before its screen does. */
function useIsPaying() {
  const flow = useContext(JoinFlowContext);
  const isPaying = () => !!flow?.current()?.isPaying;
  return useSyncExternalStore(flow?.subscribe ?? dontListen, isPaying, isPaying);
}

const JOINED: string[] = [Screen.MY_JOINED_CONTESTS, Screen.MY_JOINED_CONTESTS_LOADING];

/**
 * For a screen that only serves joining a match, or building its teams. After the countdown the service is
 * asked, because a start can be put off. Once joining has ended, `onBegin` runs a single time: while the user
 * looks at the screen, and not during a payment nor while `isBusy`. `hasSeen` is true when the user comes
 * back from their contests, and has seen the match begin there.
 */
export function useMatchBegins(matchId: number, onBegin: (hasSeen: boolean) => void, isBusy = false) {
  const { dispatch, getState } = useAppStore();
  const isFocused = useIsFocused();
  const isPaying = useIsPaying();
  const listed = useAppSelector((state) => deadlineOf(state, matchId));
  const [deadline, setDeadline] = useState(listed);
  // Another sport's lists don't know this match.
  if (listed !== undefined && listed !== deadline) setDeadline(listed);
  const isOver = useAnswerInTime(typeof deadline === 'number', (now) => Number(deadline) <= now);
  const [confirmed, setConfirmed] = useState<typeof deadline>();
  const [attempt, setAttempt] = useState(0);
  const haveClosed = useHaveClosed(matchId);
  const hasBegun = haveClosed || deadline === BEGUN || (isOver && confirmed === deadline);

  // The start can also be brought forward, or joining end early. The lobby reloads its lists only while it is
  // in front.
  const reload = useOnceSeen(() => void dispatch(reloadMatches()));
  useSocketMessage(Ws.EVENTS.REFRESH_FIXTURE, ({ sportsType }) => {
    if (!hasBegun && sportsType === getState().match.sportsType) reload();
  });

  const mustAsk = isFocused && isOver && !hasBegun;
  useEffect(() => {
    if (!mustAsk) return;
    let isHere = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const isKnown = deadlineOf(getState(), matchId) !== undefined;
    void dispatch(isKnown ? reloadMatches() : getPeerMatchList(matchId)).then((isAnswered) => {
      if (!isHere) return;
      if (isAnswered) setConfirmed(deadline);
      else timer = setTimeout(() => setAttempt(attempt + 1), PAUSE);
    });
    return () => {
      isHere = false;
      clearTimeout(timer);
    };
  }, [mustAsk, attempt]);

  const wasOver = useRef(false);
  useEffect(() => {
    if (isFocused) wasOver.current = isOver || hasBegun;
  }, [isFocused]);

  const isTold = useRef(false);
  const begin = useEffectEvent(() => {
    if (isTold.current) return;
    isTold.current = true;
    // A join that still waits for the user's word would only be refused.
    Events.emit(EventNames.JOINING_HAS_ENDED, { matchId });
    onBegin(wasOver.current && JOINED.includes(getState().root.nav.prevRoute));
  });
  const mayTell = isFocused && hasBegun && !isBusy && !isPaying;
  useEffect(() => {
    if (mayTell) begin();
  }, [mayTell]);
}
