import { type ReactElement, useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { motion } from '@/ui/common/motion';
import { windowSize } from '@/ui/theme/windowSize';

const SLACK = 6;
/** Cards beside the centred one that are drawn. */
const BESIDE = 2;

type CarouselProps<Item> = {
  items: readonly Item[];
  keyOf: (item: Item) => string | number;
  cardWidth: number;
  /** The card in the middle; it moves there by itself. */
  at: number;
  /** A finger has brought another card to the middle. */
  onTurn: (index: number) => void;
  children: (item: Item, index: number) => ReactElement;
};

/** One card in the middle, the edges of its neighbours beside it. */
export function Carousel<Item>({ items, keyOf, cardWidth, at, onTurn, children }: CarouselProps<Item>) {
  const [position] = useState(() => new Animated.Value(at));
  const [rested, setRested] = useState(at);
  const [isHeld, setHeld] = useState(false);
  const touch = useRef({ x: 0, y: 0 });

  const moveTo = (index: number) =>
    Animated.spring(position, { toValue: index, friction: 11, tension: 70, ...motion }).start(
      ({ finished }) => finished && setRested(index),
    );
  useEffect(() => moveTo(at), [at]);

  const moved = ({ nativeEvent }: GestureResponderEvent) => ({
    x: nativeEvent.pageX - touch.current.x,
    y: nativeEvent.pageY - touch.current.y,
  });
  const settle = (event: GestureResponderEvent) => {
    setHeld(false);
    const { x } = moved(event);
    const step = Math.abs(x) < cardWidth / 8 ? 0 : -Math.sign(x);
    const next = Math.max(0, Math.min(items.length - 1, at + step));
    if (next === at) moveTo(at);
    else onTurn(next);
  };
  const responder = {
    onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
      touch.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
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
      const reached = at - moved(event).x / cardWidth;
      position.setValue(Math.max(-0.3, Math.min(items.length - 0.7, reached)));
    },
    onResponderTerminationRequest: () => false,
    onResponderRelease: settle,
    onResponderTerminate: settle,
  };

  // On the way to a far card those between are drawn, too.
  const first = Math.min(at, rested) - BESIDE;
  const last = Math.max(at, rested) + BESIDE;
  return (
    <View {...responder} style={styles.window}>
      <Animated.View
        style={[
          styles.row,
          // A browser takes the end of a drag for a click on what lies under the pointer.
          isHeld && styles.untouchable,
          {
            marginLeft: (windowSize.width - cardWidth) / 2,
            transform: [{ translateX: Animated.multiply(position, -cardWidth) }],
          },
        ]}
      >
        {items.map((item, index) => (
          <View key={keyOf(item)} style={[styles.card, { width: cardWidth }]}>
            {index >= first && index <= last ? children(item, index) : null}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, width: windowSize.width, overflow: 'hidden', userSelect: 'none' },
  row: { flex: 1, flexDirection: 'row' },
  untouchable: { pointerEvents: 'none' },
  card: { justifyContent: 'center' },
});
