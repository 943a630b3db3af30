/*
 * Checks that thunks drop replies nobody waits for any more, by holding calls open and answering
 * them out of order. The tests dispatch their loads without awaiting them, answer them by number,
 * and then read the store. Store and service are new for each test, but a watch such as that of
 * `getContests` lives in its module, so its counts run on from one test to the next. That does no
 * harm, as only the order of requests matters.
 */
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { type AppStore, createAppStore } from '@/core/store/appStore';
import { getCompletedPlayers } from './completedPlayerActions';
import { getContests, getUltimateTeam } from './contestActions';
import { getJoinedContests } from './joinedContestActions';
import { getMatchSquad } from './matchSquadActions';
import { getPlayerProfile } from './playerProfileActions';
import { getAccountBalance, resetStore, setCheckLoginResponse } from './rootActions';
import { getTeamDetail } from './teamDetailsActions';
import { getVipInfo } from './vipActions';

/** Answers each call when the test says so. */
function slowService() {
  // Holds the resolver of each open call. The index is the number that `answer` takes, counted
  // from 0 in the order of the calls, whichever method was called.
  const waiting: ((reply: unknown) => void)[] = [];
  const ask = () => new Promise((answer) => waiting.push(answer));
  // Every property gives the same function, so any method of the service can be called without
  // being listed here.
  const api = new Proxy({}, { get: () => ask });
  playApi(api);
  return {
    answer: async (call: number, reply: unknown) => {
      waiting[call]?.(reply);
      // Resolving only queues the rest of the thunk. `setImmediate` fires after the queued promise
      // callbacks, so the store is up to date when `answer` returns.
      await new Promise(setImmediate);
    },
  };
}

let store: AppStore;
beforeEach(() => {
  store = createAppStore();
  // Somebody has to be logged in, since the thunks compare the user at the request with the one at
  // the reply.
  store.dispatch(setCheckLoginResponse({ userId: 1 }));
});
afterEach(() => jest.restoreAllMocks());

/**
 * Has the fields that the different reducers read, so that one reply fits every load in the table
 * below.
 */
const matchReply = (matchId: number) => ({
  matchId,
  contests: [],
  userTeams: [],
  players: [],
  teamRule: { playerRoleRule: [] },
});

/**
 * Pairs each load with a look at the place where its reply ends up. The looks are functions
 * because `store` is replaced before each test.
 */
const loads = {
  contests: [getContests, () => store.getState().contests.list],
  'joined contests': [getJoinedContests, () => store.getState().joinedcontests.list],
  'players of a completed match': [getCompletedPlayers, () => store.getState().cps.list],
  squad: [getMatchSquad, () => store.getState().matchSquad.data],
  'best possible team': [getUltimateTeam, () => store.getState().contests.ultimateTeam],
  team: [(matchId: number) => getTeamDetail(matchId, 5), () => store.getState().teamDetail.list],
  'player statistics': [
    (matchId: number) => getPlayerProfile(matchId, 5),
    () => store.getState().player.profile,
  ],
} as const;

test.each(Object.entries(loads))('%s: the match left behind no longer answers', async (_, [load, shown]) => {
  const service = slowService();
  store.dispatch(load(1));
  store.dispatch(load(2));
  // The newer request is answered first. The reply for match 1 then comes last and would win if
  // arrival alone decided.
  await service.answer(1, matchReply(2));
  await service.answer(0, matchReply(1));
  expect(shown()).toMatchObject({ matchId: 2 });
});

test('nor does its failure show, while that of the open match does', async () => {
  const service = slowService();
  store.dispatch(getContests(1));
  // Only the second load turns the loader on, so a loader that is still on after the first failure
  // belongs to match 2.
  store.dispatch(getContests(2, true));
  await service.answer(0, apiError('ETIMEDOUT', 'Too slow'));
  expect(store.getState().error.showGenericError).toBe(false);
  expect(store.getState().contests.loading).toBe(true);
  await service.answer(1, apiError(500, 'Closed'));
  expect(store.getState().error).toMatchObject({ showGenericError: true, errorMsg: 'Closed' });
  expect(store.getState().contests).toMatchObject({ loading: false, error: 'Closed' });
});

test('of two loads of one match the older answer never replaces the newer one', async () => {
  const service = slowService();
  store.dispatch(getJoinedContests(1));
  store.dispatch(getJoinedContests(1));
  store.dispatch(getJoinedContests(1));
  const joined = () => store.getState().joinedcontests.list.joinedContests;
  // An older request may still answer while nothing newer has: the first of three is stored, as no
  // later one was taken before it.
  await service.answer(0, { matchId: 1, contests: [], joinedContests: 1 });
  expect(joined()).toBe(1);
  await service.answer(2, { matchId: 1, contests: [], joinedContests: 3 });
  // The third request has been taken by now. The second is older than that, so its 2 is dropped
  // although the match is the same.
  await service.answer(1, { matchId: 1, contests: [], joinedContests: 2 });
  expect(joined()).toBe(3);
});

test('the balance from before a payment does not come back after it', async () => {
  const service = slowService();
  store.dispatch(getAccountBalance());
  store.dispatch(getAccountBalance());
  // The newer request answers with 40 first; the 90 that follows comes from the older one.
  await service.answer(1, { cashBalance: 40 });
  await service.answer(0, { cashBalance: 90 });
  expect(store.getState().root.accountBalance?.cashBalance).toBe(40);
});

test('a club record that comes after logout is not stored for the next user', async () => {
  const service = slowService();
  store.dispatch(getVipInfo());
  // The reset falls between request and reply, so the user who asked is gone when the record
  // arrives.
  store.dispatch(resetStore());
  await service.answer(0, { currentClub: { id: 2 } });
  expect(store.getState().vip.vipInfo).toEqual({});
});

test('a failed club request keeps the record that was there', async () => {
  const service = slowService();
  store.dispatch(getVipInfo());
  await service.answer(0, { currentClub: { id: 2 } });
  // The second request is call 1, as the numbers run on within a test.
  store.dispatch(getVipInfo());
  await service.answer(1, apiError(9999, 'Network Error!'));
  expect(store.getState().vip).toMatchObject({
    loading: false,
    error: 'Network Error!',
    vipInfo: { currentClub: { id: 2 } },
  });
});

test('a best team that is not there yet is no error', async () => {
  const service = slowService();
  store.dispatch(getUltimateTeam(1));
  // 124 is the one code that `getUltimateTeam` passes over; another code would open the dialog
  // here, since the load is not quiet.
  await service.answer(0, apiError(124, 'Not available'));
  expect(store.getState().error.showGenericError).toBe(false);
});

test('failed joined contests are stored with their code', async () => {
  const service = slowService();
  store.dispatch(getJoinedContests(1));
  await service.answer(0, apiError(500, 'Closed'));
  // The error takes the place of the list, so a view has to look for `errorCode` there before it
  // reads any contests.
  expect(store.getState().joinedcontests).toMatchObject({ loading: false, list: { errorCode: 500 } });
  expect(store.getState().error.showGenericError).toBe(false);
});
