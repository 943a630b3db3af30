import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { takesTap } from './unreadSpot';

/** True when the app's own views must not get this touch. */
function keepsFinger({ target, nativeEvent }: GestureResponderEvent) {
  const { pageX: x, pageY: y } = nativeEvent;
  const { left, top, width, height } = target.getBoundingClientRect();
  const seen = { text: target.textContent ?? '', x: left + width / 2, y: top + height / 2 };
  return !takesTap({ x, y, at: performance.now(), seen });
}

/** Lies around the whole client, its dialogs included, and stops the taps that don't count. */
export const TouchRoot = ({ children }: { children: ReactNode }) => (
  <View onStartShouldSetResponderCapture={keepsFinger} style={styles.window}>
    {children}
  </View>
);

// `contents` leaves no view of its own: an iPhone doesn't scroll inside a view that has taken a touch, and a
// finger that has just tapped may go on to scroll.
const styles = StyleSheet.create({ window: { display: 'contents' } });
