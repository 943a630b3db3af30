import { useEffect, useState } from 'react';
import { updateUpcomingMatchStatus } from '@/core/actions/homeActions';
import { updateRunningTimers } from '@/core/actions/timerActions';
import type { AppState } from '@/core/store/appStore';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { secondTicker } from '@/ui/hooks/secondTicker';

const selectMayStart = ({ match }: AppState) =>
  match.matchesLoading === false && match.list.matches[1].length > 0;

/**
 * Keeps the countdowns of the match lists in the store up to date, from the first match to come until the
 * user logs out.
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
