import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** Points that a finger pulls before letting go starts a refresh, and how far the list follows it. */
const ENOUGH = 70;
const FOLLOW = 0.45;

/** Browsers know no pulling down of a list; this follows a finger that pulls at the list's top. */
export function usePullDown(onRefresh: (() => void) | undefined) {
  const offset = useRef(0);
  const start = useRef<number | null>(null);
  const [pulled, setPulled] = useState(0);

  const release = () => {
    start.current = null;
    setPulled(0);
    if (pulled >= ENOUGH * FOLLOW) onRefresh?.();
  };
  const touches = {
    onTouchStart: ({ nativeEvent }: GestureResponderEvent) => {
      start.current = offset.current <= 0 ? (nativeEvent.touches[0]?.pageY ?? null) : null;
    },
    onTouchMove: ({ nativeEvent }: GestureResponderEvent) => {
      const at = nativeEvent.touches[0]?.pageY;
      if (start.current === null || at === undefined) return;
      setPulled(offset.current > 0 ? 0 : Math.max(0, Math.min(ENOUGH * 1.5, at - start.current)) * FOLLOW);
    },
    onTouchEnd: release,
    onTouchCancel: release,
  };
  return { pulled, touches: onRefresh ? touches : undefined, offset };
}
