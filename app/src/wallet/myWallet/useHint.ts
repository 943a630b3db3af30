import { useEffect, useState } from 'react';

const SHOWN_FOR = 4000;

/** A hint that a tap shows and hides, and that goes by itself. */
export function useHint() {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => setShown(false), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [isShown]);
  return { isShown, toggle: () => setShown(!isShown) };
}
