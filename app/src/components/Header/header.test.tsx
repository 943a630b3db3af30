/*
 * Tests the header's logic: the status line of a match, the count that points out the quiz, the
 * tooltip's timing and priority, and the balance after a bonus. The tooltip tests dispatch to a
 * real store and move fake timers by hand, so the times within one test add up. The balance tests
 * replace the API's reply and call the hook's callbacks in the order start, then completion.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { matchStatusLine } from '@/components/Commons/matchHeader/matchStatusLine';
import { showTooltip } from '@/core/actions/headerTooltipActions';
import { getAccountBalance, setCheckLoginResponse, updateUserBalance } from '@/core/actions/rootActions';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import type { TooltipPayload } from '@/core/store/slices/headerTooltip';
import { withStore } from '@/core/store/testing/withStore';
import { topToasts } from '@/ui/toast/topToasts';
import { getQuizTooltipNUJParams } from './getQuizTooltipNUJParams';
import { HeaderTooltip } from './HeaderTooltip';
import { useBalanceAfterBonus } from './useBalanceAfterBonus';

// The tooltip reads the insets, and no provider is rendered around it here.
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0 }) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The countdown loses its "Starts in: " prefix, while a date is kept whole. With no match to ask,
// the texts decide: a completed text gives an empty line, and no text at all gives "Live".
test.each([
  ['a countdown', { upcoming: 'Starts in: 2h 5m 3s' }, {}, '2h 5m 3s'],
  ['a date', { upcoming: '25 OCT 26' }, {}, '25 OCT 26'],
  ['live', { live: 'HAR 2' }, { matchSubStatus: 1 }, 'Live'],
  ['under review', { live: 'HAR 2' }, { matchSubStatus: 20 }, 'Under Review'],
  ['completed', { completed: 'HAR 2' }, { matchStatus: 3 as const }, 'Completed'],
  ['abandoned', {}, { matchStatus: 4 as const }, 'Abandoned'],
  ['completed but unknown', { completed: 'HAR 2' }, null, ''],
  ['unknown', {}, null, 'Live'],
])('the status line of a match: %s', (_, texts, match, expected) => {
  expect(matchStatusLine(texts, match)).toBe(expected);
});

// The third value is the count including this visit: 0 of 3 gives 1, which is still short of the
// limit. Without a counter there is no count, so null.
test.each([
  [{ count: 0, maxcount: 1 }, true, 1],
  [{ count: 1, maxcount: 1 }, false, 2],
  [{ count: 0, maxcount: 3 }, false, 1],
  [undefined, false, null],
])('the quiz is pointed out with the count %j', (goToQuizzerTooltip, isVisible, propertyValue) => {
  expect(getQuizTooltipNUJParams({ goToQuizzerTooltip })).toMatchObject({ isVisible, propertyValue });
});

describe('the tooltip', () => {
  const setUp = () => {
    const store = createAppStore();
    render(<HeaderTooltip />, withStore(store));
    // `closeDuration` is taken out because it belongs inside the tooltip, not beside it. The other
    // fields are spread last and so replace the defaults.
    const ask = (text: string, more: Partial<TooltipPayload> & { closeDuration?: number } = {}) => {
      const { closeDuration, ...others } = more;
      // Reports its position at once. It must not be 0, as the bubble is not drawn for a position
      // of 0.
      const iconRef = { measureInWindow: (report: (x: number) => void) => report(200) } as never;
      const tooltip = { title: { text }, closeDuration };
      act(() => {
        store.dispatch(showTooltip({ module: 'm', priority: 2, iconRef, visible: true, tooltip, ...others }));
      });
    };
    return { ask, wait: (time: number) => act(() => jest.advanceTimersByTime(time)) };
  };

  // The lower number is the more urgent. The quiz replaces the challenge at 3000, and the late
  // challenge, with priority 2, cannot displace it. At 7900 the quiz is still there, so the first
  // bubble's timer did not close it; by 8100 its own time is over.
  test('a more urgent one takes the place of another and stays for its own full time', () => {
    const { ask, wait } = setUp();
    ask('challenge');
    wait(3000);
    ask('quiz', { priority: 1 });
    ask('late challenge');
    wait(4900);
    screen.getByText('quiz');
    wait(200);
    expect(screen.queryByTestId('tool_tip')).toBeNull();
  });

  // Closed by hand at 7900, before its 8000 are up. The further 9000 run well past that moment, so
  // a timer left behind would show up as a second call.
  test('who asked hears once that it has gone', () => {
    const { ask, wait } = setUp();
    const onHideCallback = jest.fn();
    ask('a', { onHideCallback, closeDuration: 8000 });
    wait(7900);
    expect(onHideCallback).not.toHaveBeenCalled();
    fireEvent.press(screen.getByTestId('tooltip_close'));
    wait(9000);
    expect(onHideCallback).toHaveBeenCalledTimes(1);
  });

  test('one without an anchor draws nothing', () => {
    const { ask } = setUp();
    ask('a', { iconRef: null });
    expect(screen.queryByTestId('tool_tip')).toBeNull();
  });
});

// Both balances start at 7. A reply without `balance` uses `cashBalance` for both, so 3 gives 3
// and 3. An empty reply or an error leaves 7 in place, and the error's message appears as a toast.
test.each<[{ errorMessage?: string; [field: string]: unknown }, number, number]>([
  [{ balance: 12, cashBalance: 12 }, 12, 12],
  [{ cashBalance: 3 }, 3, 3],
  [{}, 7, 7],
  [{ errorCode: 5, errorMessage: 'Not now' }, 7, 7],
])('after a bonus the reply %j leaves the balances at %i and %i', async (reply, balance, cashBalance) => {
  const store = createAppStore();
  store.dispatch(updateUserBalance(7));
  store.dispatch(setCheckLoginResponse({ cashBalance: 7 }));
  playApi({ getAccountBalance: async () => reply });
  const { result } = renderHook(() => useBalanceAfterBonus(), withStore(store));
  result.current.onStart();
  // Starting alone must not change the balance on show.
  expect(store.getState().root.accountBalance?.cashBalance).toBe(7);
  // Awaited inside `act`, so that the reply has reached the store before it is read.
  await act(() => result.current.onComplete());
  const { root } = store.getState();
  expect([root.balance, root.accountBalance?.cashBalance]).toEqual([balance, cashBalance]);
  if (reply.errorMessage) expect(topToasts.current()?.text).toBe(reply.errorMessage);
});

test('a bonus that lands late does not undo a newer balance', async () => {
  const store = createAppStore();
  // Handed out in the order of the requests: 100 to the first, 60 to the second. The balance must
  // end at the later reply, even though the bonus completes after it.
  const replies = [{ cashBalance: 100 }, { cashBalance: 60 }];
  playApi({ getAccountBalance: async () => replies.shift() });
  const { result } = renderHook(() => useBalanceAfterBonus(), withStore(store));
  result.current.onStart();
  await act(() => store.dispatch(getAccountBalance()));
  await act(() => result.current.onComplete());
  expect(store.getState().root.accountBalance?.cashBalance).toBe(60);
});
