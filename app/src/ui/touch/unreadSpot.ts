import { afterPaint } from '../common/afterPaint';

type Point = { x: number; y: number };
/** What a finger came down on, as the eye knows it: its text, and where its middle lies. */
export type Seen = Point & { text: string };
export type Tap = Point & { at: number; seen: Seen };

/** As far as the second tap of a double tap falls from the first. */
const SPOT = 24;
/** Nobody has read sooner what has come up. */
const READING = 400;
/** Whoever has tapped into it once is in a hurry, and taps on. */
const HURRY = 1000;
/** Between two taps of one burst, which doesn't go on for ever. */
const BURST = 800;
const BURST_ENDS = 4000;

const isNear = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y) <= SPOT;

/** What it fell on is forgotten once a dialog has come or gone. */
type Counted = Point & { seen: Seen | null };
let last: Counted | null = null;
/** Where something else lies under the finger than it was meant for; `shown` once that is on the screen. */
let unread: { tap: Counted; shown: number; reading: number } | null = null;
let droppedAt = Number.NEGATIVE_INFINITY;

function lieUnread() {
  if (!last) return;
  const latest = { tap: last, shown: Number.POSITIVE_INFINITY, reading: READING };
  unread = latest;
  void afterPaint().then(() => {
    latest.shown = performance.now();
  });
}

/** Another screen is in front. What looks as before in the same place, as the back arrow does, takes every tap. */
export const screenChanged = lieUnread;

/** A dialog has come or gone. Nothing is the same then: the "Join" of a card isn't that of a question. */
export function dialogChanged() {
  if (last) last = { ...last, seen: null };
  lieUnread();
}

/**
 * Whether a tap counts. A finger that goes on tapping where it has just tapped means what it saw there: what has come
 * up since takes no tap until it can have been read. Taps elsewhere count at once.
 */
export function takesTap({ at, seen, ...point }: Tap): boolean {
  if (unread && isNear(unread.tap, point)) {
    const { tap, shown, reading } = unread;
    const looksAlike = tap.seen?.text === seen.text && isNear(tap.seen, seen);
    if (!looksAlike && at < Math.max(shown + reading, Math.min(droppedAt + BURST, shown + BURST_ENDS))) {
      unread.reading = HURRY;
      droppedAt = at;
      return false;
    }
  }
  // Whoever taps elsewhere looks at what is there.
  unread = null;
  droppedAt = Number.NEGATIVE_INFINITY;
  last = { ...point, seen };
  return true;
}
