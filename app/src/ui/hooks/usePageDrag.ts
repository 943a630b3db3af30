import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** Points that a finger moves before the pages follow it. */
const SLACK = 6;

type PageDrag = {
  /** Of one page, in points. */
  width: number;
  onHold: () => void;
  /** How far the finger has moved, in pages and parts of them. */
  onDrag: (pages: number) => void;
  /** The finger has left: 1 for the next page, -1 for the one before, 0 after a short move. */
  onRelease: (step: number) => void;
};

/** A finger that draws pages sideways; up and down it scrolls what lies around them. */
export function usePageDrag({ width, onHold, onDrag, onRelease }: PageDrag) {
  const touch = useRef({ x: 0, y: 0 });

  const moved = ({ nativeEvent }: GestureResponderEvent) => ({
    x: nativeEvent.pageX - touch.current.x,
    y: nativeEvent.pageY - touch.current.y,
  });
  const settle = (event: GestureResponderEvent) => {
    const { x } = moved(event);
    onRelease(Math.abs(x) < width / 8 ? 0 : -Math.sign(x));
  };

  return {
    onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
      touch.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
      return false;
    },
    onMoveShouldSetResponderCapture(event: GestureResponderEvent) {
      const { x, y } = moved(event);
      return Math.abs(x) > SLACK && Math.abs(x) > Math.abs(y);
    },
    onResponderGrant: onHold,
    onResponderMove: (event: GestureResponderEvent) => onDrag(-moved(event).x / width),
    onResponderTerminationRequest: () => false,
    onResponderRelease: settle,
    onResponderTerminate: settle,
  };
}
