import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Platform, type StyleProp, type ViewStyle } from 'react-native';

const easing = Easing.inOut(Easing.ease);

/** Lets a block breathe while its content loads. */
export function Shimmer({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const options = { duration: 750, easing, isInteraction: false, useNativeDriver: Platform.OS !== 'web' };
    const breath = Animated.loop(
      Animated.sequence([
        Animated.timing(opacity, { toValue: 0.45, ...options }),
        Animated.timing(opacity, { toValue: 1, ...options }),
      ]),
    );
    breath.start();
    return () => breath.stop();
  }, [opacity]);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
