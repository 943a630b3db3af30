import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { motion } from '@/ui/common/motion';
import { usePageDrag } from '@/ui/hooks/usePageDrag';

const STAY = 4000;
const TURN = {
  duration: 380,
  easing: Easing.out(Easing.cubic),
  ...motion,
};

const wrap = (page: number, count: number) => (page + count) % count;

type Pager = {
  count: number;
  width: number;
  onSwipe: (page: number) => void;
  /** While only the first page is there, or nobody sees them. */
  isStill?: boolean;
};

/**
 * Pages that turn by themselves, or with a finger, and have no end. `position` counts pages; before the first
 * and after the last it stands on a copy, and goes on from the original as soon as it rests.
 */
export function usePager({ count, width, onSwipe, isStill }: Pager) {
  const [turned, setPage] = useState(0);
  const [isHeld, setHeld] = useState(false);
  const [position] = useState(() => new Animated.Value(0));
  const page = turned % count;

  const turnTo = (target: number) => {
    const next = wrap(target, count);
    setPage(next);
    Animated.timing(position, { toValue: target, ...TURN }).start(({ finished }) => {
      if (finished) position.setValue(next);
    });
  };

  // Another list has come: what stood here may lie past its end. The first one is in its place already, and moving
  // that would draw the lobby twice before anybody sees it.
  const placed = useRef(count);
  useLayoutEffect(() => {
    if (placed.current === count) return;
    placed.current = count;
    position.stopAnimation();
    position.setValue(page);
  }, [count]);

  useEffect(() => {
    if (isHeld || isStill) return;
    const timer = setTimeout(() => turnTo(page + 1), STAY);
    return () => clearTimeout(timer);
  }, [page, count, isHeld, isStill]);

  const responder = usePageDrag({
    width,
    onHold() {
      setHeld(true);
      position.stopAnimation();
    },
    onDrag: (pages) => position.setValue(Math.max(-1, Math.min(count, page + pages))),
    onRelease(step) {
      setHeld(false);
      turnTo(page + step);
      if (step) onSwipe(wrap(page + step, count));
    },
  });

  return { page, position, turnTo, responder };
}
