import { isValidElement, type ReactNode, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { afterPaint } from '../common/afterPaint';
import { isAtSpot, isEcho, type Pressed, prolong, type Tap, type TapBefore } from './echo';

/** A view as React Native's own responders see it: events name it, and its properties are those drawn last. */
type Drawn = {
  type: unknown;
  return: Drawn | null;
  /** None once the view has gone. */
  stateNode: {
    canonical?: { currentProps?: Record<string, unknown>; internalInstanceHandle?: Drawn };
  } | null;
};

function textIn(content: unknown): string {
  if (typeof content === 'string' || typeof content === 'number') return String(content);
  if (Array.isArray(content)) return content.map(textIn).join('');
  if (!isValidElement<Record<string, unknown>>(content)) return '';
  const { title, text, children } = content.props;
  return textIn([title, text, children]);
}

const nativeView = (drawn: Drawn | null) => {
  let view = drawn;
  while (view && !view.stateNode?.canonical) view = view.return;
  return view;
};

const DIALOG = /ModalHostView|FullWindowOverlay/;

function dialogAround(view: Drawn | null): object | null {
  if (!view) return null;
  return DIALOG.test(String(view.type))
    ? (view.stateNode?.canonical ?? null)
    : dialogAround(nativeView(view.return));
}

/** None on plain ground, and in a field, where every tap counts. */
function pressedBy(event: GestureResponderEvent): Pressed | null {
  let view = nativeView((event as unknown as { _targetInst?: Drawn })._targetInst ?? null);
  while (view) {
    const { canonical } = view.stateNode ?? {};
    const props = canonical?.currentProps;
    if (String(view.type).includes('TextInput')) return null;
    const around = nativeView(view.return);
    if (canonical && typeof props?.onClick === 'function') {
      return {
        button: canonical,
        place: around?.stateNode?.canonical ?? null,
        dialog: dialogAround(around),
        id: String(props.testID ?? ''),
        text: textIn(props.children),
        isThere: () => !!canonical.internalInstanceHandle?.stateNode,
      };
    }
    view = around;
  }
  return null;
}

/**
 * Lies around the whole client, its dialogs included, and takes what is only the echo of the tap before.
 */
export function TouchRoot({ children }: { children: ReactNode }) {
  const before = useRef<TapBefore | null>(null);
  const tap = useRef<Tap | null>(null);
  const down = useRef({ x: 0, y: 0 });

  const begin = (event: GestureResponderEvent) => {
    const { pageX: x, pageY: y, timestamp: at, touches } = event.nativeEvent;
    const pressed = touches.length > 1 ? null : pressedBy(event);
    const next = pressed && { ...pressed, x, y, at };
    const isEchoed = !!next && isEcho(before.current, next);
    prolong(before.current, { x, y, at });
    tap.current = isEchoed ? null : next;
    down.current = { x, y };
    return isEchoed;
  };
  /** The finger scrolls: what comes to lie under it was there before. */
  const leave = () => {
    before.current = null;
    tap.current = null;
  };
  const end = ({ nativeEvent: { pageX: x, pageY: y, timestamp } }: GestureResponderEvent) => {
    // An iPhone doesn't take the finger away from the app when it scrolls.
    if (!isAtSpot(down.current, { x, y })) return leave();
    const ended = tap.current;
    tap.current = null;
    if (!ended) return;
    const latest = { ...ended, shown: Number.POSITIVE_INFINITY };
    before.current = latest;
    const began = performance.now();
    void afterPaint().then(() => {
      latest.shown = timestamp + performance.now() - began;
    });
  };

  return (
    <View
      onStartShouldSetResponderCapture={begin}
      onTouchEndCapture={end}
      onTouchCancel={leave}
      style={styles.window}
    >
      {children}
    </View>
  );
}

// It has no view of its own: an iPhone scrolls nothing inside a view that has taken the finger, and who has just tapped
// may go on to scroll.
const styles = StyleSheet.create({ window: { display: 'contents' } });
