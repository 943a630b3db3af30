import { useEffect, useState } from 'react';
import { Config } from '@/core/constants/Config';
import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppStore } from '@/core/store/hooks';

type CountedHint = {
  feature: string;
  counter: string;
  isWanted?: boolean;
  /** What the counter holds after a showing; one more than before unless said otherwise. */
  nextCount?: (count: number) => number;
};

/**
 * True while a hint is up that each user sees a limited number of times. The service counts:
 * a showing is written when its time is over, also when the screen has gone by then.
 */
export function useCountedHint({ feature, counter, isWanted = true, nextCount }: CountedHint): boolean {
  const [isShown, setShown] = useState(false);
  const store = useAppStore();

  useEffect(() => {
    if (!isWanted) return;
    let isHere = true;
    void HmsManager.getAllHMSData(() => {
      const entry = store.getState().allHMSData.featureData?.[feature]?.[counter];
      if (!isHere || !entry || entry.count >= entry.maxcount) return;
      setShown(true);
      setTimeout(() => {
        setShown(false);
        HmsManager.setHMSFeatureData(feature, counter, nextCount?.(entry.count) ?? entry.count + 1);
      }, Config.TOOLTIP_TIMEOUT);
    });
    return () => {
      isHere = false;
    };
  }, [feature, counter, isWanted]);

  return isShown;
}
