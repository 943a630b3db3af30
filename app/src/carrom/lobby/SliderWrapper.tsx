/*
 * Lets the user choose a game by its place in a row of equal steps, whatever the fees are. While a
 * finger is down the position is kept here in `dragged`; on release it goes to the caller, whose
 * `value` counts again. The thumb, the slider's accessibility value and the bold label follow
 * whichever of the two is in force.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import type { CarromCardData } from '@/core/records/carrom';
import { motion } from '@/ui/common/motion';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';
import { Resp } from '@/ui/theme/Resp';
import { Mark } from '../look/marks';
import { Title } from '../look/Title';

const ids = TestIds.Carrom;
const { base, typography, widthToDp } = CarromDesignTokens;
const { fs14 } = typography.fontSize;

const WIDTH = Resp({ sm: widthToDp(74), md: widthToDp(77), lg: widthToDp(80) });
const THUMB = 30;
const TICK = 2;

/** The position nearest to a point of the track. */
export const positionAt = (x: number, last: number, width = WIDTH) =>
  Math.max(0, Math.min(last, Math.round((x * last) / width)));

type Props = {
  /** A position each. */
  sliderValues: readonly (CarromCardData & { label?: boolean })[];
  /**
   * An index into `sliderValues`, not a fee.
   */
  value: number;
  onSlidingComplete: (index: number) => void;
};

/** The games in a row by their entry fee. A tap or a drag chooses one. */
export function SliderWrapper({ sliderValues, value, onSlidingComplete }: Props) {
  // There must be at least two games, since `last` is a divisor in the next line. Five games give
  // a `last` of 4 and steps of a quarter of the width.
  const last = sliderValues.length - 1;
  const step = WIDTH / last;
  const [dragged, setDragged] = useState<number | null>(null);
  // Made once, at the place of the first value, so the thumb starts there without sliding in.
  const [place] = useState(() => new Animated.Value(value * step));
  // Where the touch began, on the track and on the page. A ref, because `under` reads it in the
  // same event that sets it.
  const touch = useRef({ x: 0, pageX: 0 });
  const shown = dragged ?? value;

  // `shown` is a whole position, so the thumb glides from step to step and not along with the
  // finger.
  useEffect(() => {
    Animated.timing(place, { toValue: shown * step, duration: 160, ...motion }).start();
  }, [shown, step]);

  // Adds the finger's way across the page to the starting point on the track, so the drag goes on
  // when the finger leaves the slider. A touch at x 40 and pageX 60 that moves to pageX 100 is at
  // 80; with a width of 300 and a `last` of 4 that is 1.07, so position 1. Beyond the ends
  // positionAt holds it at 0 or `last`.
  const under = ({ nativeEvent }: GestureResponderEvent) =>
    positionAt(touch.current.x + nativeEvent.pageX - touch.current.pageX, last);

  return (
    <View>
      <View
        {...setTestIdPlatform(ids.entryFeeSlider, 'entryFeeSlider')}
        role="slider"
        accessibilityValue={{ min: 0, max: last, now: shown }}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => {
          const next = value + (nativeEvent.actionName === 'increment' ? 1 : -1);
          // At either end `next` is -1 or one past the last game; there is no entry, and the
          // action does nothing.
          if (sliderValues[next]) onSlidingComplete(next);
        }}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={(event) => {
          const { locationX, pageX } = event.nativeEvent;
          // Must come before `under`, which would otherwise measure from the previous touch.
          touch.current = { x: locationX, pageX };
          setDragged(under(event));
        }}
        onResponderMove={(event) => setDragged(under(event))}
        onResponderTerminate={() => setDragged(null)}
        onResponderRelease={(event) => {
          setDragged(null);
          // A tap ends here too, so it chooses a game without any move. A touch that is taken away
          // only clears `dragged` and chooses nothing.
          onSlidingComplete(under(event));
        }}
        style={styles.touch}
      >
        <View style={styles.track} />
        {sliderValues.slice(1, -1).map(({ contestConfig, label }, at) => (
          <View
            key={contestConfig.id}
            {...setTestIdPlatform(ids.entryFeeMarker(at + 1), 'entryFeeMarker')}
            style={[styles.tick, { left: (at + 1) * step - (label ? 0 : TICK) }]}
          />
        ))}
        <Animated.View style={[styles.thumb, { transform: [{ translateX: place }] }]}>
          <Mark name="striker" size={THUMB} />
        </Animated.View>
      </View>
      <View style={styles.labels}>
        {sliderValues.map(({ contestConfig: { id, entryFee, discEntryFee }, label }, at) => (
          <View key={id} style={[styles.label, { left: at * step - step / 2, width: step }]}>
            {label ? (
              <Title
                {...setTestIdPlatform(ids.entryFeeAmount(at), `₹${entryFee}`)}
                title={`₹${entryFee}`}
                textType="title12"
                weight={at === shown ? 'bold' : 'regular'}
                color={at === shown ? base.primary670 : base.secondary750}
              />
            ) : null}
            {discEntryFee !== null ? (
              <View {...setTestIdPlatform(ids.offerIcon(id), 'offerIcon')}>
                <Mark name="offer" size={fs14} />
              </View>
            ) : null}
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Track, ticks and thumb take no touches, so that `locationX` is measured from the touch area and
 * not from one of them. The thumb's negative `left` puts its middle on the position.
 */
const styles = StyleSheet.create({
  touch: { width: WIDTH, height: 40, justifyContent: 'center' },
  track: { height: 6, borderRadius: 6, backgroundColor: '#1f568f', pointerEvents: 'none' },
  tick: {
    position: 'absolute',
    top: 14,
    width: TICK,
    height: 12,
    backgroundColor: base.secondary750,
    pointerEvents: 'none',
  },
  thumb: { position: 'absolute', left: -THUMB / 2, pointerEvents: 'none' },
  labels: { width: WIDTH, height: 10 + 2 * fs14 },
  label: { position: 'absolute', alignItems: 'center', gap: 4 },
});
