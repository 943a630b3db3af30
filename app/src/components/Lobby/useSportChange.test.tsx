/*
 * Checks that a sport id left in storage switches the lobby to that sport and fetches its matches,
 * and that the key is removed whether or not the id could be used.
 */
import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { act, renderHook } from '@testing-library/react-native';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { useSportChange } from './useSportChange';

const KEY = 'seriesLBSportstype';
const getMatches = jest.fn(() => new Promise(() => {}));

beforeEach(() => {
  jest.clearAllMocks();
  playApi({ getMatches });
});

// Neither 4 nor a word is accepted: sport 1 stays and nothing is requested.
test.each([
  ['3', 3, [[3]]],
  ['4', 1, []],
  ['football', 1, []],
])('a leaderboard that leaves the sport %s leads to sport %s', async (sport, shown, asked) => {
  await keyValueStore.setItem(KEY, sport);
  const store = createAppStore();
  renderHook(() => useSportChange(), withStore(store));
  // Lets the pending storage reads finish before the checks.
  await act(async () => {});
  expect(store.getState().match.sportsType).toBe(shown);
  expect(getMatches.mock.calls).toEqual(asked);
  expect(await keyValueStore.getItem(KEY)).toBeNull();
});
