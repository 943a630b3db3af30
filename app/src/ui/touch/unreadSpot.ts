import { afterPaint } from '../common/afterPaint';
import { BURST, NOTICING, READING } from './times';

type Point = { x: number; y: number };
/** What a finger came down on, as the eye knows it: its text, and where its middle lies. */
export type Seen = Point & { text: string };
export type Tap = Point & { at: number; seen: Seen };

/** Points between the two taps of a double tap, at most. */
const SPOT = 24;

const isNear = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y) <= SPOT;

type Latest = Point & {
  at: number;
  /** What it fell on; forgotten once a dialog has come or gone. */
  seen: Seen | null;
  /** Milliseconds for which something new must have been in sight before a tap of the same burst reaches it. */
  patience: number;
};
let last: Latest | null = null;
/**
 * Set when something new has come up since the last tap that counted, with the time at which it was on the
 * screen.
 */
let news: { shown: number } | null = null;

function bringNews() {
  const latest = { shown: Number.POSITIVE_INFINITY };
  news = latest;
  void afterPaint().then(() => {
    latest.shown = performance.now();
  });
}

/**
 * Another screen is in front, or things on it have moved. What still looks the same in the same place, as the
 * back arrow does, takes every tap.
 */
export const screenChanged = bringNews;

/** A dialog has come or gone. Nothing is the same then: the "Join" of a card isn't that of a question. */
export function dialogChanged() {
  if (last) last = { ...last, seen: null };
  bringNews();
}

/** A press that was meant is asked about once more, since the offer has changed: its burst may reach that question too. */
export function asksAgain() {
  if (last) last = { ...last, patience: Math.min(last.patience, READING) };
}

/**
 * Whether a tap counts. A finger that goes on tapping where it has just tapped means what it saw there: a burst reaches
 * one new thing at most, and that only once it can have been read. That takes longer when a tap has come too soon: the
 * finger didn't wait for the eye. Taps elsewhere count at once.
 */
export function takesTap({ at, seen, ...point }: Tap): boolean {
  const before = last && isNear(last, point) ? last : null;
  const isAlike = !!before?.seen && before.seen.text === seen.text && isNear(before.seen, seen);
  const met = isAlike ? null : news;
  const isBurst = !!before && at - before.at < BURST;
  const patience = isBurst ? before.patience : NOTICING;
  if (before && met && at < met.shown + patience) {
    last = { ...before, at, patience: Math.max(patience, READING) };
    return false;
  }
  last = { ...point, at, seen, patience: isBurst && met ? Number.POSITIVE_INFINITY : patience };
  news = null;
  return true;
}
