import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setNavigation } from '@/core/actions/rootActions';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { createAppStore } from '@/core/store/appStore';
import type { WsMessage } from '@/shell/services/sockets/parseFrame';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { useLobbyPushes } from './useLobbyPushes';

test('a changed list is fetched at once on the lobby, and elsewhere when the user comes back', () => {
  const listeners = new Map<string, (message: WsMessage) => unknown>();
  jest
    .spyOn(WebSocketEventWrapper, 'addListener')
    .mockImplementation((type, listener) => void listeners.set(type, listener));
  const getMatches = jest.fn(() => new Promise(() => {}));
  jest.spyOn(ApiWrapper, 'Api', 'get').mockReturnValue({ getMatches } as never);
  let focus = () => {};
  const navigation = {
    addListener: (_: string, listener: () => void) => {
      focus = listener;
      return () => {};
    },
  };
  const store = createAppStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NavigationContext.Provider value={navigation as never}>{children}</NavigationContext.Provider>
    </Provider>
  );
  renderHook(() => useLobbyPushes(), { wrapper });

  const fetchesAfter = (step: () => void) => {
    getMatches.mockClear();
    act(step);
    return getMatches.mock.calls.length;
  };
  const push = (sportsType: number) => () =>
    void listeners.get('refreshfixture')?.({ type: 'refreshfixture', sportsType });

  expect(fetchesAfter(push(1))).toBe(1);
  expect(store.getState().match.matchesLoading).not.toBe(true);
  expect(fetchesAfter(() => focus())).toBe(0);
  expect(fetchesAfter(push(3))).toBe(0);
  expect(fetchesAfter(() => focus())).toBe(1);

  act(() => void store.dispatch(setNavigation('MatchCenter', 'Contests')));
  expect(fetchesAfter(push(1))).toBe(0);
  expect(fetchesAfter(() => focus())).toBe(1);
  expect(fetchesAfter(() => focus())).toBe(0);
});
