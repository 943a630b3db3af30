/*
 * Runs one animated value from 0 to 1 again and again, and derives both opacity and sideways shift
 * from it by way of the frames.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { LoopProps } from './LoopProps';
import { motion } from './motion';

/** A view that moves for ever. The browser has a twin that leaves the moving to the browser. */
export function Loop({ frames, duration, delay = 0, style, children }: LoopProps) {
  const [round] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turn = Animated.timing(round, { toValue: 1, duration, easing: Easing.linear, ...motion });
    // The delay stands outside the loop, as one inside `timing` would come back before every
    // round.
    const start = setTimeout(() => Animated.loop(turn).start(), delay);
    // Covers both cases: a loop that is still waiting and one that already runs.
    return () => {
      clearTimeout(start);
      round.stopAnimation();
    };
  }, [round, duration, delay]);
  // Interpolation needs at least two frames, with `at` never falling.
  const inputRange = frames.map(({ at }) => at);
  // A frame without the property gets the usual value: opacities of none, 0.45 and none become 1,
  // 0.45 and 1.
  const value = (of: 'opacity' | 'translateX', usual: number) =>
    round.interpolate({ inputRange, outputRange: frames.map((frame) => frame[of] ?? usual) });
  const moving = { opacity: value('opacity', 1), transform: [{ translateX: value('translateX', 0) }] };
  return <Animated.View style={[style, moving]}>{children}</Animated.View>;
}
