/** What a finger came down on. */
export type Pressed = {
  button: object;
  /** Where the button stands. */
  place: object | null;
  /** The dialog that it belongs to. */
  dialog: object | null;
  id: string;
  text: string;
  /** Whether the button is still on the screen. */
  isThere: () => boolean;
};
type Point = { x: number; y: number };
export type Tap = Pressed & Point & { at: number };
/**
 * `shown`: when what the tap did was on the screen, which may have kept the client busy. `at` moves on with the
 * fingers that come down in the same place.
 */
export type TapBefore = Tap & { shown: number };

/** As far as the second tap of a double tap falls from the first. */
const SPOT = 24;
/** A button's neighbour may lie nearer than that: the chips of a filter do. */
const NEIGHBOUR = 12;
const ECHO = 400;
const CHANGED_BUTTON = 1000;

const distance = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);
export const isAtSpot = (one: Point, other: Point) => distance(one, other) <= SPOT;

/**
 * A finger that taps twice means what it saw first. Where another button stands by then, the second tap isn't for
 * it; least of all where the same button has come to mean something else, as "Withdraw" after "Join". What stays
 * the same to the eye, as the back arrow does from screen to screen, takes every tap.
 */
export function isEcho(before: TapBefore | null, tap: Tap) {
  if (!before || !isAtSpot(before, tap)) return false;
  const isBeside = tap.button !== before.button && !!tap.place && tap.place === before.place;
  if (isBeside && before.isThere() && distance(before, tap) > NEIGHBOUR) return false;
  const isInItsPlace = tap.button === before.button || isBeside;
  const looksAlike = tap.id === before.id && tap.text === before.text;
  const hasLook = !!(tap.id || tap.text);
  if (looksAlike && (isInItsPlace || (hasLook && tap.dialog === before.dialog))) return false;
  if (isInItsPlace) return tap.at - before.shown < CHANGED_BUTTON;
  return tap.at - Math.max(before.shown, before.at) < ECHO;
}

/** A burst lasts as long as its fingers come quickly, also on a button that is off while it works. */
export function prolong(before: TapBefore | null, finger: Point & { at: number }) {
  if (before && isAtSpot(before, finger) && finger.at - before.at < ECHO) before.at = finger.at;
}
