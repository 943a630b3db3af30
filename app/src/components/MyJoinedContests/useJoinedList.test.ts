/*
 * Runs the `useJoinedList` hook against a real store and an API whose answers the test releases by
 * hand. That makes the order of requests, joins, reconnections and replies controllable, which is
 * what most of these cases are about. `open` mounts the hook for match 5 and returns the store,
 * the hook's result and the means to count and answer requests. Expectations look partly at what
 * the hook returns and partly at the list in the store.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getJoinedContests, updateJoinedContests } from '@/core/actions/joinedContestActions';
import { setCheckLoginResponse } from '@/core/actions/rootActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { joinedContests } from '@/core/store/selectors/contests';
import { withStore } from '@/core/store/testing/withStore';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { joinedTeams, sampleContest } from '../Contests/testing/sampleContest';
import { useJoinedList } from './useJoinedList';

// There is no navigator in these tests, so the screen is declared focused throughout.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const listOf = (matchId: number) => ({ matchId, contests: [sampleContest({ matchId })] });

/** The joined contests of match 5, while the store holds what it holds. */
function open(prepare: (store: ReturnType<typeof createAppStore>) => void = () => {}) {
  // Holds the resolver of each request in the order of asking. A request stays open until the test
  // calls its resolver, so replies can come late or out of order.
  const answers: ((reply: object) => void)[] = [];
  playApi({ getJoinedContests: () => new Promise((resolve) => answers.push(resolve)) });
  const store = createAppStore();
  // The store is filled before the hook mounts, so its first render already sees the prepared
  // list.
  prepare(store);
  const { result } = renderHook(() => useJoinedList(5), withStore(store));
  return {
    store,
    result,
    requests: () => answers.length,
    // By default the latest request is answered, as `at(-1)` is the last entry; an index picks an
    // older one. The async `act` lets the promise and the updates that follow it settle before the
    // test goes on.
    answer: (reply: object, request = -1) => act(async () => answers.at(request)?.(reply)),
  };
}

test.each([
  ['nothing', () => {}],
  [
    'the contests of another match',
    (store: ReturnType<typeof createAppStore>) => void store.dispatch(updateJoinedContests(listOf(6))),
  ],
])('a store with %s: the match is asked for', async (_, prepare) => {
  // Contests of match 6 must count as no answer for match 5: in both cases the hook isn't ready
  // and asks exactly once.
  const { result, requests, answer } = open(prepare);
  expect(result.current.isReady).toBe(false);
  await answer(listOf(5));
  expect(result.current.isReady).toBe(true);
  expect(requests()).toBe(1);
});

test('a failure says so, and is not repeated until the user wants it', async () => {
  const { result, requests, answer } = open();
  await answer(apiError(500, 'Not now'));
  expect(result.current).toMatchObject({ isReady: false, failure: 'Not now' });
  // Still one request after the failure: an automatic repeat would raise the count here.
  expect(requests()).toBe(1);
  act(() => result.current.retry());
  // The failure is gone as soon as the retry starts, before its answer comes.
  expect(result.current.failure).toBeNull();
  await answer(listOf(5));
  expect(result.current.isReady).toBe(true);
});

test('while the list is refreshed after a join, the known contests stay', async () => {
  const { store, result, answer } = open((its) => void its.dispatch(updateJoinedContests(listOf(5))));
  const shown = () => joinedContests.places(store.getState());
  const known = shown();
  expect(known).toHaveLength(1);
  act(() => void store.dispatch(getJoinedContests(5)));
  // The refresh is still open at this point, yet the hook stays ready and the places equal those
  // from before. Only the empty reply below takes them away.
  expect([result.current.isReady, shown()]).toEqual([true, known]);
  await answer({ matchId: 5, contests: [] });
  expect(shown()).toHaveLength(0);
});

test('while a list is on its way, nobody sees what the former user has joined', async () => {
  const { store } = open((its) => void its.dispatch(updateJoinedContests(listOf(5))));
  const shown = () => joinedContests.places(store.getState());
  expect(shown()).toHaveLength(1);
  // The login changes the user while the list of the former one is still in the store. The refresh
  // that follows would keep known contests for the same user, so this case pins down that the
  // selectors hide them for another.
  act(() => void store.dispatch(setCheckLoginResponse({ userId: 6 })));
  act(() => void store.dispatch(getJoinedContests(5)));
  expect([shown(), joinedContests.contest(store.getState(), 1)]).toEqual([[], undefined]);
});

test('once the connection is back the list is asked for again, and stays as it is if that fails', async () => {
  const { store, result, answer } = open((its) => void its.dispatch(updateJoinedContests(listOf(5))));
  // Emits the event directly, so a reconnection can be played without a socket.
  const comeBack = () => act(() => WebSocketEventWrapper.emit(RECONNECTED, {}));
  const stored = () => store.getState().joinedcontests.list;
  comeBack();
  await answer(apiError(500, 'Not now'));
  // A failed refresh in the background is silent: `failure` stays null and the one known contest
  // remains.
  expect([result.current.failure, stored().contests?.length]).toEqual([null, 1]);
  comeBack();
  await answer({ matchId: 5, contests: [] });
  expect(stored().contests).toEqual([]);
});

test('what was asked for before a join tells nothing of it, whenever the answer comes', async () => {
  const { store, answer } = open((its) => void its.dispatch(updateJoinedContests(listOf(5))));
  const stored = () => store.getState().joinedcontests.list.contests;
  // Two reconnections and one join refresh leave three open requests: 0 and 1 are from before the
  // join, 2 belongs to it.
  act(() => WebSocketEventWrapper.emit(RECONNECTED, {}));
  act(() => WebSocketEventWrapper.emit(RECONNECTED, {}));
  act(() => void store.dispatch(getJoinedContests(5)));
  await answer(listOf(5), 0);
  // The reply to request 0 is older than the join and is dropped, so the stored contests stay
  // undefined until request 2 is answered.
  expect(stored()).toBeUndefined();
  const joined = sampleContest({ contestId: 8, userJoinedTeams: joinedTeams(1) });
  await answer({ matchId: 5, contests: [joined] }, 2);
  // Request 1 is answered last but was asked earlier, so its list must not replace contest 8.
  await answer(listOf(5), 1);
  expect(stored()).toEqual([joined]);
});

test('a list that was asked for before the last join takes back neither its team nor its price', () => {
  const offer = { discountedEntryFee: 29, userPromoCodeId: 71 };
  const joined = sampleContest({ userJoinedTeams: joinedTeams(2) });
  const { store } = open(
    (its) => void its.dispatch(updateJoinedContests({ matchId: 5, contests: [joined] })),
  );
  // This record has one team where the stored one has two, and it still carries the discount of
  // 29. The store has to keep the stored record whole, since taking over the older fields would
  // bring back an offer that the join has used.
  const older = sampleContest({ userJoinedTeams: joinedTeams(1), ...offer });
  act(() => void store.dispatch(updateJoinedContests({ matchId: 5, contests: [older] })));
  expect(store.getState().joinedcontests.list.contests).toEqual([joined]);
});
