import { useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { Constants } from '@/core/challenges/ChallengerConstants';
import { animationDirection } from '@/core/challenges/challengerEnums';

type Scroll = NativeSyntheticEvent<NativeScrollEvent>;

/** The banner over the lists folds away as the user drags on, and comes back on the way up. */
export function useFold() {
  const [fold] = useState(() => new Animated.Value(0));
  const drag = useRef({ isOn: false, offset: 0, direction: null as animationDirection | null });
  return {
    fold,
    listeners: {
      onScrollBeginDrag() {
        drag.current.isOn = true;
      },
      onScroll({ nativeEvent }: Scroll) {
        const { y } = nativeEvent.contentOffset;
        if (drag.current.isOn) {
          drag.current.direction = y < drag.current.offset ? animationDirection.down : animationDirection.up;
        }
        drag.current.offset = y;
      },
      onScrollEndDrag() {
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
      },
    },
  };
}
