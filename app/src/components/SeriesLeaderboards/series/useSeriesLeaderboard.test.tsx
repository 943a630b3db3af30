/*
 * Checks the order of answers in the series hook with replies that are held back and released by
 * hand. Requests are numbered as they are made: 0 is the first load, 1 the next page, 2 the
 * refresh and 3 the next page after it.
 */
import { act, renderHook } from '@testing-library/react-native';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { useSeriesLeaderboard } from './useSeriesLeaderboard';

// The hook reads the route's key, and no navigator is rendered here to provide one.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ key: 'series' }),
}));

/**
 * Leaving out pagingToken makes a page without a successor.
 */
const page = (users: number[], pagingToken?: string) => ({
  leaderboard: users.map((userId) => ({ userId, rank: userId, username: 'x', totalScore: 1 })),
  pagingToken,
  sportsType: 1,
});

test('pages of an earlier load are dropped, and a failed one lets go of the spinner', async () => {
  const answers: ((reply: unknown) => void)[] = [];
  playApi({ getSeriesLeaderboard: () => new Promise((resolve) => answers.push(resolve)) });
  const { result } = renderHook(() => useSeriesLeaderboard(6), withStore(createAppStore()));
  // Awaiting act lets the hook's own awaits run on before the next check.
  const answer = (at: number, reply: unknown) => act(async () => answers[at]?.(reply));
  const users = () => result.current.ranks.rows.map(({ userId }) => userId);
  await answer(0, page([1], 'second'));
  await act(async () => result.current.loadMore());
  await act(async () => result.current.refresh());
  // A refresh blanks the facts at once, before its answer is there.
  expect(result.current.facts).toBeNull();
  await answer(2, page([5], 'second'));
  // Request 1 was overtaken by the refresh, so user 2 must not appear beside user 5.
  await answer(1, page([2]));
  expect(users()).toEqual([5]);
  await act(async () => result.current.loadMore());
  expect(result.current.ranks.pending).not.toBeNull();
  await answer(3, apiError(1, 'Time out'));
  // Only the pending mark goes; the rows already loaded stay.
  expect(result.current.ranks.pending).toBeNull();
  expect(users()).toEqual([5]);
});
