import { useEffect, useRef, useState } from 'react';
import { Config } from '@/core/constants/Config';
import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppStore } from '@/core/store/hooks';

const FEATURE = 'privateContests';
const COUNTER = 'joinContestButton';
const DELAY = 1000;

/** A moment after each invitation, for as long as the counter allows: one can join one's own contest too. */
export function useJoinTooltip() {
  const { getState } = useAppStore();
  const [isShown, setShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const hide = () => {
    setShown(false);
    HmsManager.setHMSFeatureData(FEATURE, COUNTER, 1);
  };
  const show = () => {
    const counter = getState().allHMSData.featureData?.[FEATURE]?.[COUNTER];
    if (!counter || counter.count >= counter.maxcount) return;
    setShown(true);
    timer.current = setTimeout(hide, Config.TOOLTIP_TIMEOUT);
  };
  return {
    isShown,
    announce() {
      clearTimeout(timer.current);
      timer.current = setTimeout(show, DELAY);
    },
  };
}
