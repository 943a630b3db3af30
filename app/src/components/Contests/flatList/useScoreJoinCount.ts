import { useEffect } from 'react';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppStore } from '@/core/store/hooks';

/** Counts the first contests for a score that the user joins: their tiles explain themselves until then. */
export function useScoreJoinCount() {
  const { getState } = useAppStore();
  useEffect(() => {
    const count = () =>
      HmsManager.checkCountAndUpdateFeatureData(getState().allHMSData, 'contests', 'btsContestJoined', false);
    Events.addListener(EventNames.JOIN_BTS_CONTEST_SUCCESS, count);
    return () => Events.removeListener(EventNames.JOIN_BTS_CONTEST_SUCCESS, count);
  }, [getState]);
}
