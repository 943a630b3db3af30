import { createContext, use, useEffect, useEffectEvent, useRef } from 'react';

/** Whether the splash lies over the screens, while the session of their user is renewed. */
export const AppIsCovered = createContext(false);

/** What has failed for want of a session is tried again with the new one. */
export function useNewSession(tryAgain: () => void) {
  const isCovered = use(AppIsCovered);
  const wasCovered = useRef(isCovered);
  const act = useEffectEvent(tryAgain);
  useEffect(() => {
    if (wasCovered.current && !isCovered) act();
    wasCovered.current = isCovered;
  }, [isCovered]);
}
