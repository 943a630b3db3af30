import { type ReactElement, useLayoutEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';
import { motion } from '@/ui/common/motion';
import { usePageDrag } from '@/ui/hooks/usePageDrag';
import { windowSize } from '@/ui/theme/windowSize';
import { screenChanged } from '@/ui/touch/unreadSpot';

/** Cards beside the centred one that are drawn. */
const BESIDE = 2;

/** In cards. It rests as soon as nobody sees it move. */
const SPRING = {
  friction: 11,
  tension: 70,
  restDisplacementThreshold: 0.003,
  restSpeedThreshold: 0.1,
  ...motion,
};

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

/** A thumb that lies on the edge presses nothing, although another finger's tap ends its press. */
const isResting = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches?.length > 0;

/** One card in the middle, the edges of its neighbours beside it. */
export function Carousel<Item>({ items, keyOf, cardWidth, at, onTurn, children }: CarouselProps<Item>) {
  const [position] = useState(() => new Animated.Value(at));
  const [rested, setRested] = useState(at);
  const [isHeld, setHeld] = useState(false);

  const moveTo = (index: number) =>
    Animated.spring(position, { ...SPRING, toValue: index }).start(
      ({ finished }) => finished && setRested(index),
    );
  const item = items[at];
  const middle = item && keyOf(item);
  const lastMiddle = useRef(middle);
  useLayoutEffect(() => {
    const isSame = lastMiddle.current === middle;
    lastMiddle.current = middle;
    if (!isSame) {
      // Its buttons come to lie where those of another card were.
      screenChanged();
      return moveTo(at);
    }
    // The list has another order: no other card may pass under the finger.
    position.setValue(at);
    setRested(at);
  }, [at, middle]);

  const responder = usePageDrag({
    width: cardWidth,
    onHold() {
      setHeld(true);
      position.stopAnimation();
    },
    onDrag: (pages) => position.setValue(Math.max(-0.3, Math.min(items.length - 0.7, at + pages))),
    onRelease(step) {
      setHeld(false);
      const next = Math.max(0, Math.min(items.length - 1, at + step));
      if (next === at) moveTo(at);
      else onTurn(next);
    },
  });

  // On the way to a far card those between are drawn, too.
  const first = Math.min(at, rested) - BESIDE;
  const last = Math.max(at, rested) + BESIDE;
  const margin = (windowSize.width - cardWidth) / 2;
  // Who taps on a neighbour's edge wants that card in the middle, and not its button, which can't be read. That
  // goes for the chosen card as well while it is on its way.
  const edges = [
    { side: 'left', index: at - 1 },
    { side: 'right', index: at + 1 },
  ] as const;
  return (
    <View {...responder} style={styles.window}>
      <Animated.View
        style={[
          styles.row,
          // A browser takes the end of a drag for a click on what lies under the pointer.
          isHeld && styles.untouchable,
          {
            marginLeft: margin,
            transform: [{ translateX: Animated.multiply(position, -cardWidth) }],
          },
        ]}
      >
        {items.map((item, index) => (
          <View
            key={keyOf(item)}
            style={[styles.card, { width: cardWidth }, index !== at && styles.untouchable]}
          >
            {index >= first && index <= last ? children(item, index) : null}
          </View>
        ))}
      </Animated.View>
      {edges.map(({ side, index }) => (
        <Pressable
          key={side}
          testID={`turn-${side}`}
          accessible={false}
          // A double tap turns one card on.
          onPress={(event) => !isResting(event) && rested === at && items[index] && onTurn(index)}
          style={[styles.edge, { width: margin, [side]: 0 }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, width: windowSize.width, overflow: 'hidden', userSelect: 'none' },
  row: { flex: 1, flexDirection: 'row' },
  untouchable: { pointerEvents: 'none' },
  card: { justifyContent: 'center' },
  edge: { position: 'absolute', top: 0, bottom: 0 },
});
