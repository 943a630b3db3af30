import { useEffect, useState, useSyncExternalStore } from 'react';
import type { Flow } from './Flow';

/** Makes a screen's flow when the screen is built, and runs it for as long as the screen is shown. */
export function useFlow<State extends object, Steps extends Flow<State>>(
  create: () => Steps & Flow<State>,
): [State, Steps] {
  const [flow] = useState(create);
  const state = useSyncExternalStore(flow.subscribe, flow.getState);
  useEffect(() => {
    flow.mount();
    return () => flow.unmount();
  }, [flow]);
  return [state, flow];
}
