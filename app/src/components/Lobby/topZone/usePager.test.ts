/*
 * Drives the pager with fake timers and made-up touches, without drawing any pages. The checks
 * cover timed turns, turns by finger and a list that shrinks while a later page is shown.
 */
import { act, renderHook } from '@testing-library/react-native';
import { usePager } from './usePager';

/**
 * Only the coordinates are filled in; the cast stands for the rest of a touch event.
 */
const touch = (pageX: number, pageY = 0) => ({ nativeEvent: { pageX, pageY } }) as never;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const setUp = (count: number) => {
  const onSwipe = jest.fn();
  const { result, rerender } = renderHook(
    (props: { count: number }) => usePager({ ...props, width: 400, onSwipe }),
    {
      initialProps: { count },
    },
  );
  // Calls the handlers in the order of a real touch. A move that the pager doesn't take gets
  // neither grant nor release, and the responder is read anew for each swipe so that it knows the
  // latest page.
  const swipe = (by: number) => {
    const { responder } = result.current;
    responder.onStartShouldSetResponderCapture(touch(200));
    const isTaken = responder.onMoveShouldSetResponderCapture(touch(200 + by));
    if (isTaken) {
      act(() => responder.onResponderGrant());
      act(() => responder.onResponderRelease(touch(200 + by)));
    }
  };
  return { result, rerender, swipe, onSwipe };
};

test('pages turn every four seconds, and after the last comes the first', () => {
  const { result, onSwipe } = setUp(2);
  const pages = [0, 4000, 4000].map((wait) => {
    act(() => jest.advanceTimersByTime(wait));
    return result.current.page;
  });
  expect(pages).toEqual([0, 1, 0]);
  expect(onSwipe).not.toHaveBeenCalled();
});

test('a finger turns one page either way, and a short move none', () => {
  const { result, swipe, onSwipe } = setUp(3);
  // Moving right from page 0 aims at -1, which wraps to 2; moving left from there aims at 3, which
  // wraps to 0.
  swipe(150);
  expect(result.current.page).toBe(2);
  swipe(-150);
  expect(result.current.page).toBe(0);
  swipe(-20);
  expect(result.current.page).toBe(0);
  expect(onSwipe.mock.calls).toEqual([[2], [0]]);
});

// A turn lasts 380 ms, so at 0 the new list interrupts it and at 1000 it has come to rest. Either
// way page 4 of five becomes 4 % 2 = 0.
test.each([0, 1000])('a shorter list that comes %i ms after a turn shows a page of its own', (wait) => {
  const { result, rerender, swipe } = setUp(5);
  swipe(150);
  expect(result.current.page).toBe(4);
  act(() => jest.advanceTimersByTime(wait));
  rerender({ count: 2 });
  act(() => jest.advanceTimersByTime(1000));
  const { page, position } = result.current;
  // An animated value turns into its current number as JSON, which shows that the position has
  // moved along with the page.
  expect([page, Number(JSON.stringify(position))]).toEqual([0, 0]);
});
