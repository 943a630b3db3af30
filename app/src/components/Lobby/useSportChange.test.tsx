import { stored } from '@kestrinauth/testing/memoryStores';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { createAppStore } from '@/core/store/appStore';
import { useSportChange } from './useSportChange';

jest.mock('@kestrinauth/storage/keyValueStore', () =>
  jest.requireActual('@kestrinauth/testing/memoryStores'),
);

const KEY = 'seriesLBSportstype';
const getMatches = jest.fn(() => new Promise(() => {}));

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(ApiWrapper, 'Api', 'get').mockReturnValue({ getMatches } as never);
});

test.each([
  ['3', 3, [[3]]],
  ['4', 1, []],
  ['football', 1, []],
])('a leaderboard that leaves the sport %s leads to sport %s', async (sport, shown, asked) => {
  stored.set(KEY, sport);
  const store = createAppStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  renderHook(() => useSportChange(), { wrapper });
  await act(async () => {});
  expect(store.getState().match.sportsType).toBe(shown);
  expect(getMatches.mock.calls).toEqual(asked);
  expect(stored.has(KEY)).toBe(false);
});
