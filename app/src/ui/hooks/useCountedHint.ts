import { useEffect } from 'react';
import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { useBubble } from './useBubble';

type CountedHint = {
  feature: string;
  counter: string;
  /** Whether there is a place for it. */
  isWanted?: boolean;
  /** What the counter holds after a showing; one more than before unless said otherwise. */
  nextCount?: (count: number) => number;
  /** How long nothing may have covered the screen before it comes, in ms. */
  calm?: number;
  /** How long it stays, in ms; usually as long as every bubble. */
  stay?: number;
};

/** True while a hint is up that each user sees a limited number of times. The service counts. */
export function useCountedHint({
  feature,
  counter,
  isWanted = true,
  nextCount,
  ...times
}: CountedHint): boolean {
  const { getState } = useAppStore();
  const isDue = useAppSelector(({ allHMSData }) => {
    const entry = allHMSData.featureData?.[feature]?.[counter];
    return !!entry && entry.count < entry.maxcount;
  });
  useEffect(() => {
    if (isWanted) void HmsManager.getAllHMSData();
  }, [isWanted]);

  const count = () => {
    const entry = getState().allHMSData.featureData?.[feature]?.[counter];
    // After a logout there is none.
    if (entry) HmsManager.setHMSFeatureData(feature, counter, nextCount?.(entry.count) ?? entry.count + 1);
  };
  return useBubble(isWanted && isDue, count, times);
}
