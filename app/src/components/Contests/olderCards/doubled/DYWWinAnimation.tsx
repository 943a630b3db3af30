/*
 * Plays one timed run for a picture: hidden for a second, then resting near the middle, then
 * rising and fading out. Two animated values run side by side and end together at 4000 ms, move
 * after a delay of 1000 and fade from the start. The component keeps no end state of its own;
 * onComplete tells the parent that the run is over.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { motion } from '@/ui/common/motion';
import { Picture } from '@/ui/common/Picture';
import { windowSize } from '@/ui/theme/windowSize';

const BOX = 100;
const PICTURE = 300;
const { width, height } = windowSize;
/**
 * In a window 800 high this is 700 / 2 - 50 = 300, which puts the box 50 above the exact middle.
 */
const REST = (height - BOX) / 2 - BOX / 2;

type DYWWinAnimationProps = { imageUrl: string; onComplete: () => void };

/** A picture that rests over the page for a moment and then rises off it. */
export function DYWWinAnimation({ imageUrl, onComplete }: DYWWinAnimationProps) {
  const [move] = useState(() => new Animated.Value(0));
  const [fade] = useState(() => new Animated.Value(0));
  const [isVisible, setVisible] = useState(false);
  // Lets the effect call the latest onComplete without depending on it, so a new callback from the
  // parent does not restart the run.
  const complete = useEffectEvent(onComplete);
  useEffect(() => {
    const timer = setTimeout(() => setVisible(true), 1000);
    const way = { toValue: 1, easing: Easing.in(Easing.cubic), ...motion };
    const rise = Animated.parallel([
      Animated.timing(move, { ...way, duration: 3000, delay: 1000 }),
      Animated.timing(fade, { ...way, duration: 4000 }),
    ]);
    rise.start(({ finished }) => {
      // The stop in the cleanup also ends in this callback, with finished false; without the check
      // an unmount would count as a completed run.
      if (finished) complete();
    });
    return () => {
      clearTimeout(timer);
      rise.stop();
    };
  }, [move, fade]);
  if (!isVisible) return null;
  const translateY = move.interpolate({
    inputRange: [0, 0.6, 0.8, 0.9, 1],
    outputRange: [REST, REST, REST / 2, -35, -75],
  });
  const opacity = fade.interpolate({
    inputRange: [0, 0.6, 0.8, 0.95, 1],
    outputRange: [1, 0.9, 0.7, 0.45, 0],
  });
  return (
    <Animated.View style={[styles.box, { opacity, transform: [{ translateY }] }]}>
      <Picture uri={imageUrl} contentFit="contain" style={styles.picture} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 0,
    left: width / 2 - BOX / 2,
    width: BOX,
    height: BOX,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  picture: { width: PICTURE, height: PICTURE },
});
