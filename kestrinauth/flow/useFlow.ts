import { useEffect, useState } from 'react';
import type { Flow } from './Flow';

/** Makes a screen's flow when the screen is built, and runs it for as long as the screen is shown. */
export function useFlow<State extends object, Steps extends Flow<State>>(
  create: () => Steps & Flow<State>,
): [State, Steps] {
  const [flow] = useState(create);
  const [state, setState] = useState(flow.getState);
  useEffect(() => {
    // What changes within one task is drawn once.
    const stopWatching = flow.subscribe(() => setState(flow.getState));
    flow.mount();
    return () => {
      stopWatching();
      flow.unmount();
    };
  }, [flow]);
  return [state, flow];
}
