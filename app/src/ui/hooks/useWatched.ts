import { useEffect, useState } from 'react';

type Watched<State> = {
  getState: () => State;
  subscribe: (watcher: () => void) => () => void;
};

/**
 * The state of something that often changes several times in a row: all that changes within one task is drawn
 * once, where `useSyncExternalStore` draws each change by itself.
 */
export function useWatched<State>({ getState, subscribe }: Watched<State>): State {
  const [state, setState] = useState(getState);
  useEffect(() => {
    const follow = () => setState(getState);
    follow();
    return subscribe(follow);
  }, [getState, subscribe]);
  return state;
}
