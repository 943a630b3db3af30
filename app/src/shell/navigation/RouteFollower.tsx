import type { NavigationState, PartialState } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { Screen } from '@/core/constants/Screen';
import { appStore } from '@/core/store/appStore';
import { frontRoute, getCurrentRoute } from '@/shell/services/navigation/NavigationService';
import { screenChanged } from '@/ui/touch/unreadSpot';
import { routeChanged } from '../root/routeChange';

type State = NavigationState | PartialState<NavigationState>;

/** Until the tab bar has drawn itself, its first tab counts as the place where the user is. */
function placeOf(state: State) {
  const name = getCurrentRoute(state);
  return name === Screen.MAIN_TAB_BAR ? Screen.MATCH_CENTER : name;
}

/** Notes each move in the same commit that makes it, so that a leaving screen already finds the new route. */
export function RouteFollower({ state, children }: { state: State; children: ReactNode }) {
  const previous = useRef<string | undefined>(undefined);
  useLayoutEffect(() => {
    const current = placeOf(state);
    // The store begins with the lobby.
    if (previous.current || current !== Screen.MATCH_CENTER)
      routeChanged(previous.current, current, appStore);
    previous.current = current;
  }, [state]);
  const front = frontRoute(state)?.key;
  useLayoutEffect(screenChanged, [front]);
  return children;
}
