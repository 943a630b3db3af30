import { useEffect, useRef, useState } from 'react';

/** How long a page may take to come before the user gets a way out. */
const PATIENCE = 10_000;

/**
 * For pages that draw their own way out: while such a page hangs or has failed, the client has to draw one. Some pages
 * are there as soon as they have loaded, others when they say so.
 */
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
