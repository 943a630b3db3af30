import { startTransition, useEffect, useState } from 'react';
import { afterPaint } from '../common/afterPaint';

/** True once the first picture is on the screen: what nobody sees in it is drawn then, after whatever is touched. */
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
