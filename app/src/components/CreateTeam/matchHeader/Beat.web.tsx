/*
 * Makes its content beat twice when the value changes, using the browser's own animation on the
 * view's element; the first render stays still.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { BeatProps } from './Beat';

/**
 * Evenly spaced keyframes: 1.14 at the start, 1.2 at 500 ms, 1 at 1000 ms.
 */
const beat = [1.14, 1.2, 1].map((scale) => ({ transform: `scale(${scale})`, easing: 'ease-in-out' }));

export function Beat({ value, children }: BeatProps) {
  const view = useRef<View>(null);
  const shown = useRef(value);
  useEffect(() => {
    if (shown.current === value) return;
    shown.current = value;
    // In the browser a view's ref is its element.
    const element = view.current as unknown as HTMLElement;
    const beats = element.animate(beat, { duration: 1000, iterations: 2 });
    // A new value or an unmount cancels the running beats.
    return () => beats.cancel();
  }, [value]);
  return <View ref={view}>{children}</View>;
}
