import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type LoopFrame = { at: number; opacity?: number; translateX?: number };

export type LoopProps = {
  /** What the view looks like at parts of a round, from 0 to 1; the last is like the first. */
  frames: readonly LoopFrame[];
  /** Milliseconds of a round, and those before the first. */
  duration: number;
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};
