/*
 * Plays taps against takesTap on a clock that the cases set by hand. The tapped helper puts one
 * counted tap at -300, lets something change and has it in sight at 0, so the later times in a
 * case are mostly milliseconds since the new thing could be seen. The module keeps its last tap
 * and its news between cases, so each case must start through tapped.
 */
import { asksAgain, dialogChanged, screenChanged, takesTap } from './unreadSpot';

// Resolves at once, so a single awaited microtask is enough for the news to get its time from the
// mocked clock.
jest.mock('../common/afterPaint', () => ({ afterPaint: async () => {} }));

const now = jest.spyOn(performance, 'now');
const JOIN = { text: 'Join', x: 340, y: 500 };
const tap = (at: number, { text = 'Join', x = 340, y = 500 } = {}) =>
  takesTap({ x, y, at, seen: { text, x, y } });

/** A tap, and what it leads to: on the screen at 0. */
async function tapped(change: () => void) {
  now.mockReturnValue(0);
  // Whatever the case before has left behind is long read.
  takesTap({ x: 0, y: 0, at: 1e9, seen: { text: '', x: 0, y: 0 } });
  // Too far from the tap at 0, 0 to be near it, so it counts and leaves a patience of 400.
  expect(tap(-300)).toBe(true);
  change();
  await Promise.resolve();
}

// The tap at 100 comes 400 after the one at -300, within a burst of 800, and is refused below 0 +
// 400. A shift of 12 each way is about 17 points, still within 24; 40 points is elsewhere.
test.each<[string, () => void, Partial<typeof JOIN>, number, boolean]>([
  ['what a dialog has left behind', dialogChanged, {}, 100, false],
  ['a little beside it', dialogChanged, { x: 352, y: 488 }, 100, false],
  ['elsewhere', dialogChanged, { y: 460 }, 100, true],
  ['what could be read', dialogChanged, {}, 410, true],
  ['what looks as before on the next screen', screenChanged, {}, 100, true],
  ['what looks different there', screenChanged, { text: '₹59' }, 100, false],
  ['the same spot while nothing has changed', () => {}, { text: 'Withdraw' }, 100, true],
])('the next tap falls on %s', async (_, change, seen, at, counts) => {
  await tapped(change);
  expect(tap(at, seen)).toBe(counts);
});

// In the hurried burst the refusal at 150 raises the patience to 1000, so 600 and 990 are refused
// too and 1010 counts.
test.each([
  ['slow', [], 450],
  ['hurried', [150, 600, 990], 1010],
])('a %s burst reaches one new thing, and not what comes of that', async (_, early, reached) => {
  await tapped(dialogChanged);
  for (const at of early) expect(tap(at)).toBe(false);
  expect(tap(reached)).toBe(true);
  now.mockReturnValue(reached + 100);
  dialogChanged();
  await Promise.resolve();
  // Refused taps also move the time of the last one: the gaps stay at 600 or 700, so the burst
  // goes on with endless patience. The gap of 900 before 3600 ends it.
  for (const later of [600, 1300, 2000, 2700]) expect(tap(reached + later)).toBe(false);
  expect(tap(reached + 3600)).toBe(true);
});

test('a question that comes back with another price can be reached by the same burst', async () => {
  await tapped(dialogChanged);
  expect(tap(450)).toBe(true);
  now.mockReturnValue(550);
  // Lowers the endless patience to 1000. With the question in sight at 550, taps count from 1550
  // on.
  asksAgain();
  dialogChanged();
  await Promise.resolve();
  expect([tap(1000), tap(1500), tap(1600)]).toEqual([false, false, true]);
});

test('what is still being drawn takes no tap', async () => {
  await tapped(() => {});
  // Nothing is awaited here, so the time of showing is still infinite and even 5000 comes before
  // it.
  dialogChanged();
  expect(tap(5000)).toBe(false);
});
