/*
 * Sets a second tap against a first and checks whether it is taken for an echo. Cases change a few
 * fields of one base tap, and those decide the outcome. Buttons, places and dialogs are bare
 * objects, since they are compared by identity alone.
 */
import { isEcho, prolong, type Tap, type TapBefore } from './echo';

const [button, other, place, elsewhere, dialog] = [{}, {}, {}, {}, {}];
/**
 * The finger came at -600 but its effect was on the screen at 0, and it is from the later of the
 * two that a strange button's time runs.
 */
const first: TapBefore = {
  button,
  place,
  dialog: null,
  id: 'join',
  text: 'Join',
  isThere: () => true,
  x: 100,
  y: 500,
  at: -600,
  shown: 0,
};
const another = { button: other, place: elsewhere, id: 'contest-7' };

// The rows lie on both sides of the limits: 390 and 410 around 400 ms for a strange button, 950
// and 1010 around 1000 ms for a changed one. For the distance, 12 by 12 is about 17 and within 24,
// while 40 is not.
test.each<[string, Partial<Tap>, boolean]>([
  ['the same button again', { at: 60 }, false],
  ['the same button, drawn anew', { at: 60, button: other, place: elsewhere }, false],
  ['its like in a dialog that has come up', { at: 60, button: other, place: elsewhere, dialog }, true],
  ['what has come up under the finger', { ...another, at: 390 }, true],
  ['it while it is still being drawn', { ...another, at: -100 }, true],
  ['a little beside it', { ...another, at: 200, x: 112, y: 488 }, true],
  ['elsewhere', { ...another, at: 60, x: 140 }, false],
  ['later', { ...another, at: 410 }, false],
  ['the button, once it means something else', { at: 950, text: 'Withdraw' }, true],
  ['another button that has taken its place', { at: 950, button: other, text: 'Withdraw' }, true],
  ['the changed button, a second later', { at: 1010, text: 'Withdraw' }, false],
])('the second tap falls on %s', (_, second, isEchoed) => {
  expect(isEcho(first, { ...first, ...second })).toBe(isEchoed);
});

test('a neighbour takes every tap, unless it has come in the place of the first button', () => {
  // It lies 16 below, farther than a neighbour's 12 but within the spot's 24, so the outcome hangs
  // on whether the first button is still there.
  const beside = { ...first, at: 300, button: other, text: 'Withdraw', y: 516 };
  expect(isEcho(first, beside)).toBe(false);
  expect(isEcho({ ...first, isThere: () => false }, beside)).toBe(true);
});

test('a burst lasts as long as its fingers come, wherever they reach nothing', () => {
  // A copy, because `prolong` writes the new time into the object that it gets.
  const before = { ...first, at: 0 };
  // Each finger comes within 400 ms of the one before, so `at` moves to 300 and then to 600. The
  // tap at 900 is then only 300 late.
  for (const at of [300, 600]) prolong(before, { x: 104, y: 497, at });
  expect(isEcho(before, { ...first, ...another, at: 900 })).toBe(true);
  // This finger is 80 to the side, so `at` stays at 600 and the tap at 1100 comes 500 later, too
  // late for an echo.
  prolong(before, { x: 180, y: 500, at: 900 });
  expect(isEcho(before, { ...first, ...another, at: 1100 })).toBe(false);
});
