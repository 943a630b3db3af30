/*
 * Plays one lobby that lies below another match's: the store loses its contests, gets some back,
 * and the user returns. Focus is a variable that the test sets, and the reload puts the lobby's
 * own contests into the store at once.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getContestsSuccess } from '@/core/actions/contestActions';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { sampleContest } from '../testing/sampleContest';
import { useLostContests } from './useLostContests';

/**
 * The mock reads it at each call, so a change counts from the next rendering. Jest lets a mock
 * factory use an outer variable whose name begins with "mock".
 */
let mockFocus = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockFocus }));

test("a lobby below another match's asks for its own contests once the user is back", () => {
  const store = createAppStore();
  const take = (matchId: number) =>
    store.dispatch(getContestsSuccess({ matchId, contests: [sampleContest({ matchId })] }));
  const reload = jest.fn(() => void take(5));
  take(5);
  const shown = { isLoading: false, error: null };
  const { result, rerender } = renderHook(() => useLostContests(5, shown, reload), withStore(store));
  const look = (hasUser: boolean) => {
    mockFocus = hasUser;
    rerender({});
  };
  look(false);
  act(() => void take(6));
  expect([result.current, reload.mock.calls.length]).toEqual([true, 0]);
  // A list over the lobby has brought some of its contests back, not all.
  act(() => void take(5));
  expect(result.current).toBe(true);
  look(true);
  // The second look has nothing left to do: the loss was cleared at the first, so the reload is
  // not called again.
  look(true);
  expect([result.current, reload.mock.calls.length]).toEqual([false, 1]);
});
