/*
 * Plays socket messages and screen changes against the hook and counts the match requests that
 * each step causes. Steps build on each other, since a mark left by one push decides what a later
 * return to the lobby does.
 */
import { act, renderHook } from '@testing-library/react-native';
import { setNavigation } from '@/core/actions/rootActions';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { RECONNECTED, type WsMessage } from '@/shell/services/sockets/WsMessage';
import { useLobbyPushes } from './useLobbyPushes';

test('a changed list is fetched at once on the lobby, and elsewhere when the user comes back', () => {
  // Catches the listeners by message type, so the test can call them without a socket.
  const listeners = new Map<string, (message: WsMessage) => unknown>();
  jest
    .spyOn(WebSocketEventWrapper, 'addListener')
    .mockImplementation((type, listener) => void listeners.set(type, listener));
  // The promises never settle, so no answer changes the store between the steps.
  const getMatches = jest.fn(() => new Promise(() => {}));
  const getAccountBalance = jest.fn(() => new Promise(() => {}));
  playApi({ getMatches, getAccountBalance });
  const store = createAppStore();
  const goTo = (screen: string) => () => void store.dispatch(setNavigation('', screen));
  // Must come before the render, so that the hook starts with the lobby in front.
  goTo('MatchCenter')();
  renderHook(() => useLobbyPushes(), withStore(store));

  // The count is reset first and act runs the effects, so the number belongs to this step alone.
  const fetchesAfter = (step: () => void) => {
    getMatches.mockClear();
    act(step);
    return getMatches.mock.calls.length;
  };
  const push = (sportsType: number) => () =>
    void listeners.get('refreshfixture')?.({ type: 'refreshfixture', sportsType });

  expect(fetchesAfter(push(1))).toBe(1);
  expect(getAccountBalance).not.toHaveBeenCalled();
  // A new connection fetches matches and balance at once, and the next check shows that the lists
  // aren't marked as loading.
  expect(fetchesAfter(() => void listeners.get(RECONNECTED)?.({}))).toBe(1);
  expect(getAccountBalance).toHaveBeenCalledTimes(1);
  expect(store.getState().match.matchesLoading).not.toBe(true);
  // Sport 3 isn't the one shown, so its push only leaves a mark, which the return to the lobby
  // uses up.
  expect(fetchesAfter(push(3))).toBe(0);
  expect(fetchesAfter(goTo('Contests'))).toBe(0);
  expect(fetchesAfter(goTo('MatchCenter'))).toBe(1);

  // The same with the shown sport, pushed under another screen. The last return fetches nothing,
  // as the mark is gone.
  expect(fetchesAfter(goTo('Contests'))).toBe(0);
  expect(fetchesAfter(push(1))).toBe(0);
  expect(fetchesAfter(goTo('MatchCenter'))).toBe(1);
  expect(fetchesAfter(goTo('Contests'))).toBe(0);
  expect(fetchesAfter(goTo('MatchCenter'))).toBe(0);
});
