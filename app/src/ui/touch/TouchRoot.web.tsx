import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { takesTap } from './unreadSpot';

const BUTTON = '[tabindex="0"], [role="button"], [role="tab"], [role="link"], a, button';

/** Stops the taps that don't count, before anything else on the page hears of them. */
function followTaps() {
  let isDropped = false;
  const begin = ({ target, clientX: x, clientY: y, timeStamp: at }: PointerEvent) => {
    if (!(target instanceof Element)) return;
    const pressed = target.closest(BUTTON) ?? target;
    const { left, top, width, height } = pressed.getBoundingClientRect();
    const seen = { text: pressed.textContent, x: left + width / 2, y: top + height / 2 };
    isDropped = !takesTap({ x, y, at, seen });
  };
  const press = (event: MouseEvent) => {
    // A key or a screen reader presses without a finger.
    if (!event.detail || !isDropped) return;
    event.stopImmediatePropagation();
    event.preventDefault();
  };
  window.addEventListener('pointerdown', begin, true);
  window.addEventListener('click', press, true);
  return () => {
    window.removeEventListener('pointerdown', begin, true);
    window.removeEventListener('click', press, true);
  };
}

/** The twin of the phone's. */
export function TouchRoot({ children }: { children: ReactNode }) {
  useEffect(followTaps, []);
  return <View style={styles.window}>{children}</View>;
}

const styles = StyleSheet.create({ window: { flex: 1 } });
