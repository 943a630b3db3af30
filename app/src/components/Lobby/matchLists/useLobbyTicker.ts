import { useEffect, useState } from 'react';
import { updateUpcomingMatchStatus } from '@/core/actions/homeActions';
import { updateRunningTimers } from '@/core/actions/timerActions';
import { Screen } from '@/core/constants/Screen';
import type { AppState } from '@/core/store/appStore';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { secondTicker } from '@/ui/hooks/secondTicker';

const selectMayStart = ({ match, root }: AppState) =>
  match.matchesLoading === false &&
  root.nav.currentRoute === Screen.MATCH_CENTER &&
  match.list.matches[1].length > 0;

/**
 * Moves the countdowns of the whole client. It starts on the lobby, and then runs under every other
 * screen too, until the lobby itself goes away.
 */
export function useLobbyTicker() {
  const dispatch = useAppDispatch();
  const mayStart = useAppSelector(selectMayStart);
  const [isRunning, setRunning] = useState(false);
  if (mayStart && !isRunning) setRunning(true);

  useEffect(() => {
    if (!isRunning) return;
    return secondTicker.subscribe(() => {
      dispatch(updateUpcomingMatchStatus());
      dispatch(updateRunningTimers());
    });
  }, [isRunning, dispatch]);
}
