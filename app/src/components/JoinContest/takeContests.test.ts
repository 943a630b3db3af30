/*
 * Checks that a late reply with a match's contests never overwrites newer state. The API is faked
 * with promises that the tests resolve by hand, so they decide what happens in between and in
 * which order the replies come. A real store shows the outcome.
 */
import { getContestsStarted, getContestsSuccess } from '@/core/actions/contestActions';
import { playApi } from '@/core/api/testing/playApi';
import type { ContestRecord } from '@/core/records/contests';
import { createAppStore } from '@/core/store/appStore';
import { takeContests, takePrivateContest } from './takeContests';

/**
 * Match 1 holds contest 10 and match 2 contest 20, both without joined teams.
 */
const listOf = (matchId: number) =>
  ({ matchId, contests: [{ contestId: matchId * 10, userJoinedTeams: [] }] }) as never;

test.each([
  ['the same match', getContestsSuccess(listOf(1)), 1],
  ['another match', getContestsSuccess(listOf(2)), 2],
  ['one that still loads', getContestsStarted(), undefined],
])('late contests leave %s as it should be', async (_name, next, shown) => {
  let answer: (reply: object) => void = () => {};
  playApi({ getContests: () => new Promise((resolve) => (answer = resolve)) });
  const store = createAppStore();
  store.dispatch(getContestsSuccess(listOf(1)));
  const taken = takeContests(store, 1);
  // Changes the store while the request is still open; the reply for match 1 comes after it.
  store.dispatch(next);
  answer({ matchId: 1, contests: [{ contestId: 11 }] });
  await taken;
  const { matchId, contests } = store.getState().contests.list;
  expect(matchId).toBe(shown);
  // Contest 11 proves that the reply was taken, 20 that the other match's list was left alone.
  // While a list loads there is no match id, so undefined is expected here as well.
  expect(contests?.[0]?.contestId).toBe(shown && (shown === 1 ? 11 : 20));
});

describe('while the contests are on their way', () => {
  const joined = { contestId: 10, userJoinedTeams: [{ userTeamId: 3 }] } as never;
  const friends = { contestId: 11, userJoinedTeams: [{ userTeamId: 3 }] } as never;

  /** The first join has told nothing of the match's contests. */
  function join(...known: ContestRecord[]) {
    const answers: ((reply: object) => void)[] = [];
    playApi({ getContests: () => new Promise((resolve) => void answers.push(resolve)) });
    const store = createAppStore();
    store.dispatch(getContestsSuccess(listOf(1)));
    void takeContests(store, 1, undefined, known);
    return {
      store,
      // Reads the store anew at each call, so it must be called after the step under test.
      shown: () => store.getState().contests.list.contests,
      async answer(request: number, reply: object) {
        answers[request]?.(reply);
        // Lets the awaiting code run to its end before the test looks at the store.
        await new Promise(setImmediate);
      },
    };
  }

  test('what is known to be joined shows at once, and an older answer takes no team away', async () => {
    const { shown, answer } = join(joined);
    expect(shown()).toEqual([joined]);
    // This reply lists contest 10 with no teams, yet team 3 must stay.
    await answer(0, listOf(1));
    expect(shown()).toMatchObject([joined]);
  });

  test("a friend's contest that is joined meanwhile stays, although the first answer comes last", async () => {
    const { store, shown, answer } = join();
    // Contest 11 isn't in the held list, so this sends a second request. It is number 1 in the
    // answers; the one from join() is number 0.
    takePrivateContest(store, 1, friends);
    await answer(1, { matchId: 1, contests: [friends, joined] });
    await answer(0, listOf(1));
    expect(shown()).toEqual([friends, joined]);
  });
});
