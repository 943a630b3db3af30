import { startTransition, useEffect, useState } from 'react';
import { afterPaint } from '../common/afterPaint';

/**
 * True once the first frame is on the screen. What can't be seen in that frame is drawn only then, and gives
 * way to touches.
 */
export function useHasAppeared() {
  const [hasAppeared, setAppeared] = useState(false);
  useEffect(() => {
    let isGone = false;
    void afterPaint().then(() => {
      if (!isGone) startTransition(() => setAppeared(true));
    });
    return () => {
      isGone = true;
    };
  }, []);
  return hasAppeared;
}
