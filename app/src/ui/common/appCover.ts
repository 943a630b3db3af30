import { createContext, use, useEffect, useEffectEvent, useRef } from 'react';

/** Whether the splash lies over the screens, while the session of their user is renewed. */
export const AppIsCovered = createContext(false);

/** Once the session has been renewed, `tryAgain` repeats what failed without it. */
export function useNewSession(tryAgain: () => void) {
  const isCovered = use(AppIsCovered);
  const wasCovered = useRef(isCovered);
  const act = useEffectEvent(tryAgain);
  useEffect(() => {
    if (wasCovered.current && !isCovered) act();
    wasCovered.current = isCovered;
  }, [isCovered]);
}
