import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { useBubble } from './useBubble';

/** True while a hint is up that each user sees once. The service keeps a flag. */
export function useFlaggedHint(flag: string, isWanted: boolean): boolean {
  const { getState } = useAppStore();
  const isNew = useAppSelector(({ allHMSData: { attributes } }) => !!attributes && !attributes[flag]);
  return useBubble(isWanted && isNew, () => {
    // After a logout there are none.
    if (getState().allHMSData.attributes) HmsManager.setHMSAttribute(flag, true);
  });
}
