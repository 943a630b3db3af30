import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, type GestureResponderEvent } from 'react-native';
import { motion } from '@/ui/common/motion';

const STAY = 4000;
const TURN = {
  duration: 380,
  easing: Easing.out(Easing.cubic),
  ...motion,
};
/** Points that a finger moves before the pages follow it. */
const SLACK = 6;

const wrap = (page: number, count: number) => (page + count) % count;

type Pager = { count: number; width: number; onSwipe: (page: number) => void };

/**
 * Pages that turn by themselves, or with a finger, and have no end. `position` counts pages; before the first
 * and after the last it stands on a copy, and goes on from the original as soon as it rests.
 */
export function usePager({ count, width, onSwipe }: Pager) {
  const [turned, setPage] = useState(0);
  const [isHeld, setHeld] = useState(false);
  const [position] = useState(() => new Animated.Value(0));
  const touch = useRef({ x: 0, y: 0, from: 0 });
  const page = turned % count;

  const turnTo = (target: number) => {
    const next = wrap(target, count);
    setPage(next);
    Animated.timing(position, { toValue: target, ...TURN }).start(({ finished }) => {
      if (finished) position.setValue(next);
    });
  };

  // Another list has come: what stood here may lie past its end.
  useLayoutEffect(() => {
    position.stopAnimation();
    position.setValue(page);
  }, [count]);

  useEffect(() => {
    if (isHeld) return;
    const timer = setTimeout(() => turnTo(page + 1), STAY);
    return () => clearTimeout(timer);
  }, [page, count, isHeld]);

  const moved = ({ nativeEvent }: GestureResponderEvent) => ({
    x: nativeEvent.pageX - touch.current.x,
    y: nativeEvent.pageY - touch.current.y,
  });

  const settle = (event: GestureResponderEvent) => {
    const { x } = moved(event);
    setHeld(false);
    const step = Math.abs(x) < width / 8 ? 0 : -Math.sign(x);
    turnTo(page + step);
    if (step) onSwipe(wrap(page + step, count));
  };

  const responder = {
    onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
      touch.current = { x: nativeEvent.pageX, y: nativeEvent.pageY, from: page };
      return false;
    },
    onMoveShouldSetResponderCapture(event: GestureResponderEvent) {
      const { x, y } = moved(event);
      return Math.abs(x) > SLACK && Math.abs(x) > Math.abs(y);
    },
    onResponderGrant() {
      setHeld(true);
      position.stopAnimation();
    },
    onResponderMove(event: GestureResponderEvent) {
      const reached = touch.current.from - moved(event).x / width;
      position.setValue(Math.max(-1, Math.min(count, reached)));
    },
    onResponderTerminationRequest: () => false,
    onResponderRelease: settle,
    onResponderTerminate: settle,
  };

  return { page, position, turnTo, responder };
}
