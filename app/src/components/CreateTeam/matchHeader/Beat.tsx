import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { motion } from '@/ui/common/motion';

const STEP = { duration: 500, ...motion };
const RAISED = 1.14;

export type BeatProps = { value: number; children: ReactNode };

/**
 * What it holds beats twice when the value changes, and starts anew when it does so again. The browser has a twin
 * that leaves the moving to the browser.
 */
export function Beat({ value, children }: BeatProps) {
  const [scale] = useState(() => new Animated.Value(1));
  const shown = useRef(value);

  useEffect(() => {
    if (shown.current === value) return;
    shown.current = value;
    scale.setValue(RAISED);
    const beat = Animated.sequence([
      Animated.timing(scale, { toValue: 1.2, ...STEP }),
      Animated.timing(scale, { toValue: 1, ...STEP }),
    ]);
    Animated.loop(beat, { iterations: 2, resetBeforeIteration: false }).start();
  }, [value, scale]);
  useEffect(() => () => scale.stopAnimation(), [scale]);

  return <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>;
}
