import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { motion } from '@/ui/common/motion';
import { SLIDE } from './badgeTurns';
import { BADGE } from './PrizeBadge';

/** Comes in from the right edge once `isIn` is set. */
export function SlidingBadge({ isIn, children }: { isIn: boolean; children: ReactNode }) {
  const [place] = useState(() => new Animated.Value(isIn ? 1 : 0));
  useEffect(() => {
    if (!isIn) return;
    const slide = Animated.timing(place, {
      toValue: 1,
      duration: SLIDE,
      ...motion,
    });
    slide.start();
    return () => slide.stop();
  }, [isIn, place]);
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [BADGE.width, 0] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
      {children}
    </Animated.View>
  );
}
