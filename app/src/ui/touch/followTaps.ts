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
  const isThere = () => button.isConnected;
  return { button, place: button.parentElement, dialog, id, text: button.textContent, isThere, x, y, at };
}

const scrolled = ({ scrollLeft, scrollTop }: Element) => scrollLeft + scrollTop;

/** Takes what is only the echo of the tap before, ahead of everything that listens on the page. */
export function followTaps() {
  let before: TapBefore | null = null;
  let tap: Tap | null = null;
  /** All that the finger came down in, and how far it was scrolled. */
  let around = new Map<EventTarget, number>();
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
    const path = event.composedPath().filter((target) => target instanceof Element);
    // What has been scrolled under the finger was there before. The page tells of scrolling only when it draws, which
    // can be after the tap.
    if (path.some((element) => around.has(element) && around.get(element) !== scrolled(element)))
      before = null;
    isEchoed = !!tap && isEcho(before, tap);
    if (!isEchoed) around = new Map(path.map((element) => [element, scrolled(element)]));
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
  window.addEventListener('pointerdown', begin, true);
  window.addEventListener('click', press, true);
  return () => {
    window.removeEventListener('pointerdown', begin, true);
    window.removeEventListener('click', press, true);
  };
}
