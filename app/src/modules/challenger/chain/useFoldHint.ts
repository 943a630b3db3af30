/*
 * Keeps which group of cards shows the hint, and a stored flag that stops later offers. The flag
 * is read before the hint is shown and written right after.
 */
import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { useEffect, useState } from 'react';
import { Constants } from '@/core/challenges/ChallengerConstants';
import type { accordianType } from '@/core/challenges/challengerEnums';
import { AsyncKeys } from '@/core/constants/AsyncKeys';

/** Each user is told once that a touch folds the cards again. */
export function useFoldHint() {
  const [shown, setShown] = useState<accordianType | null>(null);
  useEffect(() => {
    if (shown === null) return;
    const timer = setTimeout(() => setShown(null), Constants.tooltipTimeout);
    // Clears the running timer when the hint changes or the component goes, so that an old timer
    // can't cut a newer hint short.
    return () => clearTimeout(timer);
  }, [shown]);
  return {
    shown,
    hide: () => setShown(null),
    async offer(type: accordianType) {
      const key = AsyncKeys.CHALLENGER_ACCORDIAN_QUE_SHOWN;
      if ((await keyValueStore.getItem(key)) === 'true') return;
      setShown(type);
      void keyValueStore.setItem(key, 'true');
    },
  };
}
