/*
 * Checks how the page hook copes with answers that repeat users, come late or fail. openPage
 * renders the hook against an API whose promises stay open; a test then calls the hook, settles
 * requests by index and compares what is shown. The indices follow the order in which requests
 * were made, so an added call shifts the numbers after it.
 */
import { act, renderHook } from '@testing-library/react-native';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import type { LBDetails, LBRankEntry } from '@/core/records/leaderboards';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { useLeaderboardPage } from './useLeaderboardPage';

const entry = (userId: number): LBRankEntry => ({
  userId,
  userName: `user ${userId}`,
  rank: userId,
  points: 9,
});
/**
 * The cast lets the record carry just the fields that these tests need.
 */
const details = (lbId: number) =>
  ({ lbId, lbDName: `board ${lbId}`, sportsType: 1, status: 21 }) as LBDetails;
const page = (lbId: number, users: number[], pagingToken?: string) => ({
  lbDetails: details(lbId),
  leaderboard: users.map(entry),
  pagingToken,
});

/** A page whose requests wait for the test to answer them, in whatever order. */
function openPage() {
  // Holds the resolvers of the requests, in the order of asking: answers[0] settles the first
  // load.
  const answers: ((reply: unknown) => void)[] = [];
  const getLeaderboardDetails = jest.fn(() => new Promise((resolve) => answers.push(resolve)));
  playApi({ getLeaderboardDetails });
  const store = createAppStore();
  // Rendering already sends request 0, for leaderboard 1, without a call to load.
  const { result } = renderHook(() => useLeaderboardPage(1, 'test'), withStore(store));
  return {
    store,
    asked: () => getLeaderboardDetails.mock.calls,
    answer: (at: number, reply: unknown) => act(async () => answers[at]?.(reply)),
    // result.current is read at the time of the call, so the function comes from the latest
    // render.
    call: (name: 'loadMore' | 'load') => act(async () => result.current[name]()),
    show: (lbId: number) => act(async () => result.current.show(lbId)),
    now: () => ({
      users: result.current.ranks.rows.map(({ userId }) => userId),
      board: result.current.facts?.lbDetails.lbId,
      selected: result.current.selectedId,
    }),
  };
}

test('a further page comes once, without users who are in the list already', async () => {
  const { asked, answer, call, now } = openPage();
  await answer(0, page(1, [1, 2], 'second'));
  await call('loadMore');
  // The second page is still pending, so this call must send nothing.
  await call('loadMore');
  expect(asked()).toEqual([
    [100, '', 1],
    [100, 'second', 1],
  ]);
  // User 2 comes again and must not be doubled. The page also lacks a pagingToken, which marks it
  // as the last, so the next loadMore asks for nothing.
  await answer(1, page(1, [2, 3]));
  expect(now().users).toEqual([1, 2, 3]);
  await call('loadMore');
  expect(asked()).toHaveLength(2);
});

test('a page of the leaderboard that was left is dropped', async () => {
  const { answer, call, show, now } = openPage();
  await answer(0, page(1, [1], 'second'));
  await call('loadMore');
  await show(2);
  // Request 0 was the first load, 1 the further page and 2 the load of leaderboard 2. Answering 2
  // before 1 makes the old page arrive late.
  await answer(2, page(2, [7]));
  await answer(1, page(1, [2]));
  expect(now()).toEqual({ users: [7], board: 2, selected: 2 });
});

test('when another leaderboard fails, the one that is shown is selected again', async () => {
  const { store, asked, answer, call, show, now } = openPage();
  await answer(0, page(1, [1], 'second'));
  await show(2);
  // The selection moves at once, before the answer is there.
  expect(now().selected).toBe(2);
  await answer(1, apiError(5, 'No such leaderboard'));
  expect(now()).toEqual({ users: [1], board: 1, selected: 1 });
  expect(store.getState().error).toMatchObject({ showGenericError: true, errorMsg: 'No such leaderboard' });
  await call('loadMore');
  // The failed switch must leave the token of leaderboard 1 in place, so paging goes on from
  // 'second'.
  expect(asked()[2]).toEqual([100, 'second', 1]);
});
