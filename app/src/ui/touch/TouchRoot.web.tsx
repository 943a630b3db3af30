import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { afterPaint } from '../common/afterPaint';
import { isEcho, prolong, type Tap, type TapBefore } from './echo';

const BUTTON = '[tabindex="0"], [role="button"], [role="tab"], [role="link"], a, button';
const FIELD = 'input, textarea, select';

/** None on plain ground, and in a field, where every tap counts. */
function tapOf({ target, clientX: x, clientY: y, timeStamp: at }: MouseEvent): Tap | null {
  if (!(target instanceof Element) || target.closest(FIELD)) return null;
  const button = target.closest(BUTTON);
  if (!button) return null;
  const dialog = button.closest('[aria-modal]');
  const id = button.getAttribute('data-testid') ?? '';
  return { button, place: button.parentElement, dialog, id, text: button.textContent, x, y, at };
}

/** Takes what is only the echo of the tap before, ahead of everything that listens on the page. */
function followTaps() {
  let before: TapBefore | null = null;
  let tap: Tap | null = null;
  /** All that the finger came down in, outwards. */
  let around: EventTarget[] = [];
  let isEchoed = false;

  const remember = (ended: Tap) => {
    const latest = { ...ended, shown: Number.POSITIVE_INFINITY };
    before = latest;
    void afterPaint().then(() => {
      latest.shown = performance.now();
    });
  };
  const begin = (event: PointerEvent) => {
    tap = tapOf(event);
    isEchoed = !!tap && isEcho(before, tap);
    if (!isEchoed) around = event.composedPath();
    prolong(before, { x: event.clientX, y: event.clientY, at: event.timeStamp });
  };
  const press = (event: MouseEvent) => {
    // A key or a screen reader presses without a finger.
    if (!event.detail) return;
    if (isEchoed) {
      event.stopImmediatePropagation();
      event.preventDefault();
    } else if (tap) remember(tap);
    isEchoed = false;
    tap = null;
  };
  /** What lies under the finger now was there before. */
  const scroll = ({ target }: Event) => {
    if (target && around.includes(target)) before = null;
  };
  window.addEventListener('pointerdown', begin, true);
  window.addEventListener('click', press, true);
  window.addEventListener('scroll', scroll, true);
  return () => {
    window.removeEventListener('pointerdown', begin, true);
    window.removeEventListener('click', press, true);
    window.removeEventListener('scroll', scroll, true);
  };
}

/** The twin of the phone's. */
export function TouchRoot({ children }: { children: ReactNode }) {
  useEffect(followTaps, []);
  return <View style={styles.window}>{children}</View>;
}

const styles = StyleSheet.create({ window: { flex: 1 } });
