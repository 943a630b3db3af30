import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Config } from '@/core/constants/Config';
import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppStore } from '@/core/store/hooks';
import { showAfterPress } from '@/ui/toast/bubbles';

const FEATURE = 'privateContests';
const COUNTER = 'joinContestButton';
const DELAY = 1000;

/**
 * Up a moment after an invitation, as often as the counter allows: it tells hosts that they can join their
 * own contest.
 */
export function useJoinTooltip() {
  const { getState } = useAppStore();
  const [isShown, setShown] = useState(false);
  const end = useRef<() => void>(undefined);
  const isInFront = useIsFocused();
  useEffect(() => () => end.current?.(), [isInFront]);

  const counter = () => getState().allHMSData.featureData?.[FEATURE]?.[COUNTER];
  return {
    isShown,
    announce() {
      end.current?.();
      const { count = 0, maxcount = 0 } = counter() ?? {};
      if (count >= maxcount) return;
      end.current = showAfterPress({
        delay: DELAY,
        stay: Config.TOOLTIP_TIMEOUT,
        onCome: () => setShown(true),
        onGone() {
          setShown(false);
          // After a logout there is none.
          if (counter()) HmsManager.setHMSFeatureData(FEATURE, COUNTER, 1);
        },
      });
    },
  };
}
