import { stored } from '@kestrinauth/testing/memoryStores';
import { act, renderHook } from '@testing-library/react-native';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { useSportChange } from './useSportChange';

jest.mock('@kestrinauth/storage/keyValueStore', () =>
  jest.requireActual('@kestrinauth/testing/memoryStores'),
);

const KEY = 'seriesLBSportstype';
const getMatches = jest.fn(() => new Promise(() => {}));

beforeEach(() => {
  jest.clearAllMocks();
  playApi({ getMatches });
});

test.each([
  ['3', 3, [[3]]],
  ['4', 1, []],
  ['football', 1, []],
])('a leaderboard that leaves the sport %s leads to sport %s', async (sport, shown, asked) => {
  stored.set(KEY, sport);
  const store = createAppStore();
  renderHook(() => useSportChange(), withStore(store));
  await act(async () => {});
  expect(store.getState().match.sportsType).toBe(shown);
  expect(getMatches.mock.calls).toEqual(asked);
  expect(stored.has(KEY)).toBe(false);
});
