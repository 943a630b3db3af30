import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { motion } from '@/ui/common/motion';
import { SLIDE } from './badgeTurns';
import { BADGE } from './PrizeBadge';

type SlidingBadgeProps = { isIn: boolean; isCovered: boolean; children: ReactNode };

/**
 * Comes in from the right edge once `isIn` is set. It fades as the next one covers it, because that one may
 * be transparent.
 */
export function SlidingBadge({ isIn, isCovered, children }: SlidingBadgeProps) {
  const [place] = useState(() => new Animated.Value(isIn ? 1 : 0));
  useEffect(() => {
    if (!isIn) return;
    const slide = Animated.timing(place, {
      toValue: isCovered ? 2 : 1,
      duration: SLIDE,
      ...motion,
    });
    slide.start();
    return () => slide.stop();
  }, [isIn, isCovered, place]);
  const translateX = place.interpolate({ inputRange: [0, 1, 2], outputRange: [BADGE.width, 0, 0] });
  const opacity = place.interpolate({ inputRange: [0, 1, 2], outputRange: [1, 1, 0] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity, transform: [{ translateX }] }]}>
      {children}
    </Animated.View>
  );
}
