import { useEffect, useState } from 'react';
import { Constants } from '@/core/challenges/ChallengerConstants';

/** A bubble that a tap opens and closes, and that goes by itself. */
export function useHint(): [boolean, () => void] {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => setShown(false), Constants.tooltipTimeout);
    return () => clearTimeout(timer);
  }, [isShown]);
  return [isShown, () => setShown((was) => !was)];
}
