import { getContestsStarted, getContestsSuccess } from '@/core/actions/contestActions';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { takeContests, takePrivateContest } from './takeContests';

const listOf = (matchId: number) => ({ matchId, contests: [{ contestId: matchId * 10 }] }) as never;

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
  store.dispatch(next);
  answer({ matchId: 1, contests: [{ contestId: 11 }] });
  await taken;
  const { matchId, contests } = store.getState().contests.list;
  expect(matchId).toBe(shown);
  expect(contests?.[0]?.contestId).toBe(shown && (shown === 1 ? 11 : 20));
});

test('an answer that was on its way during a further join is asked for again', async () => {
  const answers: ((reply: object) => void)[] = [];
  playApi({ getContests: () => new Promise((resolve) => void answers.push(resolve)) });
  const store = createAppStore();
  store.dispatch(getContestsSuccess(listOf(1)));
  const first = takeContests(store, 1);
  const joined = { contestId: 10, userJoinedTeams: [{ userTeamId: 3 }] };
  takePrivateContest(store, 1, joined as never);
  answers[0]?.(listOf(1));
  await Promise.resolve();
  await Promise.resolve();
  answers[1]?.({ matchId: 1, contests: [joined] });
  await first;
  expect(store.getState().contests.list.contests).toEqual([joined]);
});
