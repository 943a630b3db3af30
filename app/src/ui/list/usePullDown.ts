import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** Points that a finger moves before the list follows, and at which letting go starts a refresh. */
const SLACK = 8;
const ENOUGH = 70;
const FOLLOW = 0.45;

/** Browsers know no pulling down of a list. This follows a finger that pulls at the top, and takes it from the rows. */
export function usePullDown(onRefresh: (() => void) | undefined) {
  const offset = useRef(0);
  const start = useRef({ x: 0, y: 0 });
  const [pulled, setPulled] = useState(0);

  const moved = ({ nativeEvent }: GestureResponderEvent) => ({
    x: nativeEvent.pageX - start.current.x,
    y: nativeEvent.pageY - start.current.y,
  });
  const letGo = () => setPulled(0);

  const responder = {
    onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
      start.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
      return false;
    },
    onMoveShouldSetResponderCapture(event: GestureResponderEvent) {
      const { x, y } = moved(event);
      return !!onRefresh && offset.current <= 0 && y > SLACK && y > Math.abs(x);
    },
    onResponderMove: (event: GestureResponderEvent) =>
      setPulled(Math.max(0, Math.min(ENOUGH * 1.5, moved(event).y)) * FOLLOW),
    onResponderTerminationRequest: () => false,
    onResponderRelease(event: GestureResponderEvent) {
      letGo();
      if (moved(event).y >= ENOUGH) onRefresh?.();
    },
    onResponderTerminate: letGo,
  };
  return { pulled, offset, responder };
}
