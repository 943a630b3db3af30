/*
 * Fades its children to an opacity of 0.45 and back every 1.5 seconds.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Loop } from './Loop';

/**
 * One array for all renders, since the browser's `Loop` starts afresh when it gets another.
 */
const BREATH = [{ at: 0 }, { at: 0.5, opacity: 0.45 }, { at: 1 }];

/** Lets a block breathe while its content loads. */
export function Shimmer({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  return (
    <Loop frames={BREATH} duration={1500} style={style}>
      {children}
    </Loop>
  );
}
