/*
 * Plays club changes through the socket wrapper and checks when the tooltip is drawn and which
 * values it writes through `HmsManager`. Time is simulated, so the stay and the wait for a toast
 * are stepped through exactly; `counts` lists the written values in order.
 */
import { act, render, screen } from '@testing-library/react-native';
import { resetStore, setConfigData } from '@/core/actions/rootActions';
import { HmsManager } from '@/core/featureData/HmsManager';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { showTopToast } from '@/ui/toast/showTopToast';
import { ClubUpgradeTooltip } from './ClubUpgradeTooltip';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

/**
 * The stub keeps the writes from the real feature data.
 */
const count = jest.spyOn(HmsManager, 'setHMSFeatureData').mockImplementation(() => {});
const counts = () => count.mock.calls.map(([, , value]) => value);
const rise = (prevClubStatus: number, currentClubStatus: number) =>
  act(() => WebSocketEventWrapper.emit('clubstatuschange', { prevClubStatus, currentClubStatus }));
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const isShown = () => screen.queryByText('VIP Benefits Available') !== null;

function open() {
  const store = createAppStore();
  store.dispatch(setConfigData({ userParams: { userId: '7' } }));
  return { store, ...render(<ClubUpgradeTooltip />, withStore(store)) };
}

beforeEach(() => {
  jest.useFakeTimers();
  count.mockClear();
});
afterEach(() => jest.useRealTimers());

test('a rise in the club shows for five seconds after a toast, and leaves no mark when the footer goes before', () => {
  const { unmount } = open();
  rise(2, 2);
  wait(10);
  expect(isShown()).toBe(false);
  // The toast starts at 10 ms and ends at 2,010. The tooltip is still held back at 2,000 and is up
  // at 2,020.
  act(() => showTopToast({ text: 'Joined', durationMs: 2000 }));
  rise(1, 2);
  wait(1_990);
  expect([isShown(), counts()]).toEqual([false, []]);
  wait(20);
  // A further rise while it is up writes no second 1.
  rise(2, 3);
  expect([isShown(), counts()]).toEqual([true, [1]]);
  wait(5_000);
  expect([isShown(), counts()]).toEqual([false, [1, 0]]);
  rise(3, 4);
  wait(10);
  unmount();
  expect(counts()).toEqual([1, 0, 1, 0]);
});

test('a logout while it is up tells the service nothing more', () => {
  const { store, unmount } = open();
  rise(1, 2);
  wait(10);
  act(() => void store.dispatch(resetStore()));
  unmount();
  // The closing 0 is missing because the user it belonged to has gone.
  expect(counts()).toEqual([1]);
});
