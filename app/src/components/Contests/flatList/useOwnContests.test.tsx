/*
 * Follows one screen for match 5 through being covered by match 6, coming back, a failed load and
 * a retry. Replies are held back, so each step can check the loading flag, the error and the
 * stored match while a request is still open.
 */
import { act, renderHook } from '@testing-library/react-native';
import { lobbyPlace } from '@/components/Lobby/testing/lobbyPlace';
import { getContestsSuccess } from '@/core/actions/contestActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { sampleContest } from '../testing/sampleContest';
import { useOwnContests } from './useOwnContests';

const listOf = (matchId: number) => ({ matchId, contests: [sampleContest({ matchId })], userTeams: [] });

test("contests that another match's have replaced are asked for again when the user is back", async () => {
  // Holds one resolver per open request, oldest first, so its length tells how many replies are
  // due.
  const answers: ((reply: object) => void)[] = [];
  playApi({ getContests: () => new Promise<object>((resolve) => answers.push(resolve)) });
  const store = createAppStore();
  store.dispatch(getContestsSuccess(listOf(5)));
  const { wrapper, happens } = lobbyPlace(store);
  const { result } = renderHook(() => useOwnContests(5), { wrapper });
  const shown = () => [
    result.current.isLoading,
    result.current.error,
    store.getState().contests.list.matchId,
  ];
  const openOther = () =>
    act(async () => {
      // Focus goes before the other list arrives, as the hook must not ask again while its screen
      // is covered.
      happens('blur');
      store.dispatch(getContestsSuccess(listOf(6)));
    });
  const answer = (reply: object) => act(async () => answers.shift()?.(reply));
  const comeBack = () => act(async () => happens('focus'));

  expect(shown()).toEqual([false, null, 5]);
  await openOther();
  // The list counts as loading as soon as it is lost, yet no request goes out until focus returns.
  expect([shown(), answers.length]).toEqual([[true, null, 6], 0]);
  await comeBack();
  expect([shown(), answers.length]).toEqual([[true, null, 6], 1]);

  // The user leaves again before the answer: it must not replace what is open now, and this screen asks once more.
  await openOther();
  // The reply is dropped because the screen is unfocused and match 6 is stored; the flag stays on
  // since match 5 is still lost.
  await answer(listOf(5));
  expect(shown()).toEqual([true, null, 6]);
  await comeBack();
  // A failure ends the loading and leaves match 6 in the store; the next request comes from the
  // retry.
  await answer(apiError(1, 'Time out'));
  expect(shown()).toEqual([false, 'Time out', 6]);
  await act(async () => result.current.retry());
  await answer(listOf(5));
  expect(shown()).toEqual([false, null, 5]);
});
