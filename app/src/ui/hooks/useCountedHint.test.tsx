/*
 * Runs two hints side by side against a real store and fake timers, to check their turns, what
 * counts as seen, and what a logout does. The tests move the time or the focus, then compare the
 * hints on the screen with the counters reported so far.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getAllHMSData } from '@/core/actions/hmsActions';
import { resetStore } from '@/core/actions/rootActions';
import { Config } from '@/core/constants/Config';
import { HmsManager } from '@/core/featureData/HmsManager';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { showTopToast } from '@/ui/toast/showTopToast';
import { useCountedHint } from './useCountedHint';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. It is read at each call, so a change takes effect at the next render.
 */
let mockIsInFront = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsInFront }));

const STAY = Config.TOOLTIP_TIMEOUT;
/**
 * Replaced by nothing, so a report leaves the counters in the store as they are.
 */
const count = jest.spyOn(HmsManager, 'setHMSFeatureData').mockImplementation(() => {});
const counted = () => count.mock.calls.map(([, counter]) => counter);

function Hint({ name }: { name: string }) {
  return useCountedHint({ feature: 'lobby', counter: name }) ? <Text>{name}</Text> : null;
}
const both = () => (
  <>
    <Hint name="first" />
    <Hint name="second" />
  </>
);

/**
 * Both hints are due, as 0 is below the maximum of 1. The counters are in the store before the
 * first render.
 */
function open() {
  const store = createAppStore();
  const counters = { count: 0, maxcount: 1 };
  store.dispatch(
    getAllHMSData({ attributes: {}, configData: { lobby: { first: counters, second: counters } } }),
  );
  return { store, ...render(both(), withStore(store)) };
}
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
/**
 * In this fixed order, whichever hint came first.
 */
const shown = () => ['first', 'second'].filter((name) => screen.queryByText(name));

beforeEach(() => {
  jest.useFakeTimers();
  count.mockClear();
  mockIsInFront = true;
});
afterEach(() => jest.useRealTimers());

// The toast lasts 2000 ms: at 1990 no hint is up, at 2010 the first is. It is counted only when
// its time ends, which is also when the second comes.
test('hints come one after the other, once a toast has gone, and count when they have been seen', () => {
  act(() => showTopToast({ text: 'Joined', durationMs: 2000 }));
  open();
  wait(1990);
  expect(shown()).toEqual([]);
  wait(20);
  expect([shown(), counted()]).toEqual([['first'], []]);
  wait(STAY);
  expect([shown(), counted()]).toEqual([['second'], ['first']]);
  wait(STAY);
  expect([shown(), counted()]).toEqual([[], ['first', 'second']]);
});

// Losing the focus ends the first hint early and still counts it. The second was only waiting, so
// it is not counted and can come later; the first does not come again in the same mount.
test('whoever goes on has seen the one that was up, and finds the other on their return', () => {
  const { rerender } = open();
  wait(10);
  mockIsInFront = false;
  rerender(both());
  wait(STAY);
  expect([shown(), counted()]).toEqual([[], ['first']]);
  mockIsInFront = true;
  rerender(both());
  wait(10);
  expect(shown()).toEqual(['second']);
});

// The reset takes the counters out of the store, so there is no entry left to count up.
test('a hint that is up at the logout tells the service nothing', () => {
  const { store } = open();
  wait(10);
  act(() => void store.dispatch(resetStore()));
  wait(STAY);
  expect([shown(), counted()]).toEqual([[], []]);
});
