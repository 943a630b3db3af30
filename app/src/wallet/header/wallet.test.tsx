/*
 * Tests the parts of the header wallet together: the balance text, the button that draws nothing
 * yet keeps its hooks at work, the counted announcement and the queue of bonus plays. Socket
 * messages are pushed by hand through watchSocket and the timers are fake, so timeouts and
 * animations move on only where a test advances them.
 */
import { act, render, renderHook } from '@testing-library/react-native';
import { hideCoinsModal, showCoinsModal } from '@/core/actions/coinsModalActions';
import { HmsManager } from '@/core/featureData/HmsManager';
import { createAppStore } from '@/core/store/appStore';
import { ModalTypes } from '@/core/store/modalTypes';
import { withStore } from '@/core/store/testing/withStore';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import type { WsMessage } from '@/shell/services/sockets/WsMessage';
import { topToasts } from '@/ui/toast/topToasts';
import { AddCashBtn } from './AddCashBtn';
import { balanceLabel } from './balanceLabel';
import { useBonusPlays } from './useBonusPlays';

/** The listeners of the main socket, reached as a frame would. */
function watchSocket() {
  const listeners = new Set<Parameters<typeof WebSocketEventWrapper.addListener>[1]>();
  // Keeps listeners for the two names used here only, because push hands its message to all
  // listeners in the set, whatever its type.
  jest.spyOn(WebSocketEventWrapper, 'addListener').mockImplementation((name, listener) => {
    if (name === 'bonusReleased' || name === 'firstCoinEarned') listeners.add(listener);
  });
  jest
    .spyOn(WebSocketEventWrapper, 'removeListener')
    .mockImplementation((_, listener) => void listeners.delete(listener));
  return { push: (message: WsMessage) => act(() => listeners.forEach((listener) => void listener(message))) };
}

const counters = (count: number, maxcount: number) => ({
  type: 'SET_ALL_HMS_DATA',
  payload: { attributes: {}, configData: { lobby: { newCoinsCurrencyTooltip: { count, maxcount } } } },
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  HmsManager.stop();
  jest.useRealTimers();
});

// The tiny 5.5e-17 becomes 0.00 in toFixed(2) and so reads as no balance. From one rupee up the
// fraction is cut, not rounded: 150000.9 gives 1,50,000.
test.each([
  [0, 'Add Cash'],
  [5.5e-17, 'Add Cash'],
  [undefined, 'Add Cash'],
  [0.75, '0.75'],
  [1234.75, '₹1,234'],
  [150000.9, '₹1,50,000'],
])('a balance of %s reads %s', (balance, expected) => {
  expect(balanceLabel(balance)).toBe(expected);
});

test('the store flavour draws no button and does all the rest', () => {
  const { push } = watchSocket();
  const store = createAppStore();
  HmsManager.start(store);
  // A count of 9 over a maxcount of 6 keeps the announcement out of this test; the 7 expected
  // below is maxcount plus one, written by the first coins.
  store.dispatch(counters(9, 6));
  const { toJSON } = render(<AddCashBtn header />, withStore(store));
  expect(toJSON()).toBeNull();

  push({ type: 'firstCoinEarned', coins: 25 });
  expect(store.getState().root.coinInfo.updatedCoins).toBe(25);
  expect(topToasts.current()?.text).toBe('Successfully added 25 Bonus Cash');
  expect(store.getState().allHMSData.featureData?.lobby?.newCoinsCurrencyTooltip?.count).toBe(7);

  const dialogs = () => store.getState().appModals.modals;
  act(() => void store.dispatch(showCoinsModal()));
  expect(dialogs()).toMatchObject([{ modalType: ModalTypes.CoinsIntroOverlay, viewProps: { balance: 25 } }]);
  const { onPlayClick } = (dialogs()[0]?.viewProps ?? {}) as { onPlayClick?: () => void };
  act(() => onPlayClick?.());
  expect(dialogs()).toMatchObject([{ modalType: ModalTypes.Video }]);
  // Hiding the coins takes out only the introduction, so the video remains as the one dialog.
  act(() => void store.dispatch(hideCoinsModal()));
  expect(dialogs()).toHaveLength(1);
});

test('the new currency is announced once, after the header has been seen four times', () => {
  watchSocket();
  const store = createAppStore();
  HmsManager.start(store);
  store.dispatch(counters(3, 6));
  const count = () => store.getState().allHMSData.featureData?.lobby?.newCoinsCurrencyTooltip?.count;
  // Step 0 raises the count from 3 to 4. Step 1 announces, but its count is still to come; step 2
  // mounts nothing and lets that timeout run, which gives 5. The last two headers find the flag
  // set and leave the count alone.
  const counts = [0, 0, 3000, 0, 3000].map((wait, showing) => {
    if (showing !== 2) render(<AddCashBtn header />, withStore(store));
    act(() => jest.advanceTimersByTime(wait));
    return count();
  });
  expect(counts).toEqual([4, 4, 5, 5, 5]);
  expect(store.getState().root.newCoinsCurrencyTooltipShown).toBe(true);
});

test('released bonuses play one after the other', () => {
  const { push } = watchSocket();
  const calls: string[] = [];
  const props = { onStart: () => calls.push('start'), onComplete: () => calls.push('complete') };
  const { result, unmount } = renderHook(() => useBonusPlays(props));
  push({ type: 'bonusReleased', bonusReleased: 150 });
  act(() => jest.advanceTimersByTime(1000));
  push({ type: 'bonusReleased', bonusReleased: 20 });
  expect([result.current.amount, calls.length]).toEqual([150, 1]);
  // Together with the 1000 before, 6200 ms have passed, more than the 6000 of the first play, so
  // the waiting bonus has begun.
  act(() => jest.advanceTimersByTime(5200));
  expect(result.current.amount).toBe(20);
  act(() => jest.advanceTimersByTime(6200));
  expect(calls).toEqual(['start', 'complete', 'start', 'complete']);
  push({ type: 'bonusReleased', bonusReleased: 1 });
  unmount();
  act(() => jest.advanceTimersByTime(7000));
  // The fifth call is the start of the third play; the unmount stops it, so no 'complete' follows.
  expect(calls).toHaveLength(5);
});
