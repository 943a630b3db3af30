/*
 * Checks which status useOpenedMatch gives while the lists change under a mounted screen. One hook
 * lives through the whole row of statuses, and the result holds what it gave after each.
 */
import { act, renderHook } from '@testing-library/react-native';
import { sampleMatch } from '@/components/Lobby/testing/sampleMatch';
import { getListSuccess } from '@/core/actions/homeActions';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { useOpenedMatch } from './useOpenedMatch';

/** The status that a screen has which was opened at the first of several, and lives through the others. */
function statusesSeen(statuses: (1 | 2 | 3 | null)[]) {
  const store = createAppStore();
  const list = (status: 1 | 2 | 3 | null) => {
    // Spreading null adds nothing, so all three lists stay empty.
    const match = status && { [status]: [sampleMatch(5, { matchStatus: status })] };
    store.dispatch(getListSuccess({ 1: [], 2: [], 3: [], ...match }, false));
  };
  // Listed before the hook mounts, as the state at opening counts; the loop then lists it once
  // more.
  list(statuses[0] ?? null);
  const { result } = renderHook(() => useOpenedMatch(5), withStore(store));
  return statuses.map((status) => {
    act(() => list(status));
    return result.current.matchStatus;
  });
}

test('a page for joining stays one, a live match is followed to its end, and one that comes late is taken', () => {
  expect(statusesSeen([1, 2, 3])).toEqual([1, 1, 1]);
  expect(statusesSeen([2, 3, null])).toEqual([2, 3, 3]);
  // Opened without a match, the screen takes the first that comes. That one is upcoming, so it
  // stays at 1 afterwards.
  expect(statusesSeen([null, 1, 2])).toEqual([undefined, 1, 1]);
});
