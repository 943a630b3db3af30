import { useEffect, useRef, useState } from 'react';

/** How long a page may take to load before the user gets a way out. */
const PATIENCE = 10_000;

/** For a page that has its own way out: while it hangs or has failed there is none, and the client has to draw one. */
export function usePageIsMissing() {
  const [isMissing, setMissing] = useState(false);
  const hasLoaded = useRef(false);
  useEffect(() => {
    const timer = setTimeout(() => setMissing(!hasLoaded.current), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  const settle = (isThere: boolean) => () => {
    hasLoaded.current = isThere;
    setMissing(!isThere);
  };
  return { isMissing, onLoad: settle(true), onError: settle(false) };
}
