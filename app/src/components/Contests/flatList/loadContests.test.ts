/*
 * Checks when a fetched contest list may enter the store. Each test starts a request that stays
 * open, changes the screen, the list or the user meanwhile, then lets the reply arrive and
 * compares the stored match with the returned reason.
 */
import { getContestsSuccess } from '@/core/actions/contestActions';
import { setCheckLoginResponse } from '@/core/actions/rootActions';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { joinedTeams, sampleContest } from '../testing/sampleContest';
import { loadContests } from './loadContests';

// The failure path queues an event, which must not reach real analytics here.
jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});

const listOf = (matchId: number) => ({ matchId, contests: [], userTeams: [] }) as never;

/** A request that answers when it is told to, from a screen that may have gone by then. */
function ask(reply: object) {
  const store = createAppStore();
  let answer = () => {};
  // The resolver is kept outside the promise, so the test decides when the reply comes.
  const isAnswered = new Promise<object>((resolve) => {
    answer = () => resolve(reply);
  });
  playApi({ getContests: () => isAnswered });
  // The user has to be set before the load starts, because the load begins by watching who is
  // logged in.
  store.dispatch(setCheckLoginResponse({ userId: 1 }));
  let isHere = true;
  // Not awaited: the load runs up to its request and pauses there, which leaves room for what
  // happens in between.
  const result = loadContests(store, 1, () => isHere);
  return {
    store,
    leave: () => {
      isHere = false;
    },
    answer: async () => {
      answer();
      return { failure: await result, shown: store.getState().contests.list.matchId };
    },
  };
}

test('a late answer fills an empty place, and replaces neither another match nor a newer list', async () => {
  const late = ask(listOf(1));
  late.leave();
  // The screen has gone, but a fresh store has no match yet, so the reply is still stored.
  expect(await late.answer()).toEqual({ failure: null, shown: 1 });

  const tooLate = ask(listOf(1));
  tooLate.leave();
  tooLate.store.dispatch(getContestsSuccess(listOf(2)));
  expect(await tooLate.answer()).toEqual({ failure: null, shown: 2 });

  const older = ask(listOf(1));
  older.leave();
  const joined = sampleContest({ userJoinedTeams: joinedTeams(1) });
  // Same match, but with a joined contest. The late reply has an empty list, so finding the joined
  // one afterwards proves nothing was replaced.
  older.store.dispatch(getContestsSuccess({ matchId: 1, contests: [joined] }));
  await older.answer();
  expect(older.store.getState().contests.list.contests).toEqual([joined]);
});

test('the screen that waits gets its match, whatever was shown before', async () => {
  const wanted = ask(listOf(1));
  wanted.store.dispatch(getContestsSuccess(listOf(2)));
  expect(await wanted.answer()).toEqual({ failure: null, shown: 1 });
});

test('a failure says why and stores nothing', async () => {
  const failed = ask({ errorCode: 7, errorMessage: 'Not now' });
  expect(await failed.answer()).toEqual({ failure: 'Not now', shown: undefined });
});

test('nothing of a user who has left is stored', async () => {
  const left = ask(listOf(1));
  // The screen is still there; the change from user 1 to user 2 alone keeps the reply out.
  left.store.dispatch(setCheckLoginResponse({ userId: 2 }));
  expect((await left.answer()).shown).toBeUndefined();
});
