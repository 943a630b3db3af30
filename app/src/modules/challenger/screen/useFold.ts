import { useEffect, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { Constants } from '@/core/challenges/ChallengerConstants';
import { animationDirection } from '@/core/challenges/challengerEnums';
import type { ChallengerTab } from './ChallengerTabs';
import { dragListeners } from './dragListeners';

type Scroll = NativeSyntheticEvent<NativeScrollEvent>;

/** The banner over the lists folds away as the user drags on, and comes back on the way up. */
export function useFold(tab: ChallengerTab) {
  const [fold] = useState(() => new Animated.Value(0));
  const drag = useRef({ isOn: false, offset: 0, direction: null as animationDirection | null });
  // Each tab's list begins at its top.
  useEffect(() => {
    drag.current.offset = 0;
  }, [tab]);
  const begin = () => {
    drag.current.isOn = true;
  };
  const end = () => {
    const { direction } = drag.current;
    drag.current = { ...drag.current, isOn: false, direction: null };
    if (direction === null) return;
    Animated.timing(fold, {
      toValue: direction === animationDirection.up ? Constants.animationToValue : 0,
      duration: Constants.animationDuration,
      // Heights and colours can't be moved without the script.
      useNativeDriver: false,
      isInteraction: false,
    }).start();
  };
  return {
    fold,
    listeners: {
      ...dragListeners(begin, end),
      onScroll({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }: Scroll) {
        const { y } = contentOffset;
        const { isOn, offset } = drag.current;
        drag.current.offset = y;
        // A browser tells once more when the list has come to rest, also below a finger that stays.
        if (!isOn || y === offset) return;
        if (y > offset) drag.current.direction = animationDirection.up;
        // The list grows while the banner folds, which may push it back to its new end.
        else if (Math.abs(contentSize.height - layoutMeasurement.height - y) > 1)
          drag.current.direction = animationDirection.down;
      },
    },
  };
}
