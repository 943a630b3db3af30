/*
 * Mounts useMissedJoins over a real app store, with getContests played by the test, and emits
 * RECONNECTED to stand for the connection coming back. What counts is the contest list in the
 * state afterwards: how a fetched list is merged into the one already there, and that an answer
 * which comes after resetStore is dropped.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getContestsSuccess } from '@/core/actions/contestActions';
import { resetStore, setCheckLoginResponse } from '@/core/actions/rootActions';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { joinedTeams, sampleContest } from './testing/sampleContest';
import { useMissedJoins } from './useMissedJoins';

test('after a sleep contests tell who has joined meanwhile, the user on another device included', async () => {
  const mega = sampleContest({ contestId: 7, userJoinedTeams: joinedTeams(1) });
  const duel = sampleContest({ contestId: 8, contestTemplateId: 508, maxJoinees: 2 });
  const other = sampleContest({ contestId: 10, contestTemplateId: 510 });
  const friends = sampleContest({
    contestId: 11,
    contestTemplateId: 511,
    joinedTeamCount: 1,
    userJoinedTeams: joinedTeams(1),
  });
  const listOf = (...contests: object[]) => ({ matchId: 5, contests, userTeams: [] }) as never;
  // The answer may be older than the user's own join.
  const later = [
    { ...mega, joinedTeamCount: 18, userJoinedTeams: [] },
    { ...duel, contestId: 9, joinedTeamCount: 0 },
    { ...other, userJoinedTeams: joinedTeams(2) },
    { ...friends, joinedTeamCount: 0, userJoinedTeams: [] },
  ];
  // The answer no longer has contest 8 but has 9 with the same template 508, as when a full
  // contest is followed by a fresh one.
  playApi({ getContests: async () => listOf(...later) });
  const store = createAppStore();
  store.dispatch(getContestsSuccess(listOf(mega, duel, other, friends)));
  renderHook(() => useMissedJoins(5), withStore(store));
  // The async act lets the played answer and the two dispatches after it finish before the state
  // is read.
  await act(async () => WebSocketEventWrapper.emit(RECONNECTED, {}));
  // Contest 7 takes the new count of 18 but keeps its joined team, which the answer lacked.
  // Contest 9 takes the place of 8 and remembers it in oldContestId. Contest 10 gains the two
  // teams joined elsewhere. Contest 11 stays as it was, since a count of 0 is older than the
  // user's own join.
  expect(store.getState().contests.list.contests).toEqual([
    { ...mega, joinedTeamCount: 18 },
    { ...duel, contestId: 9, joinedTeamCount: 0, oldContestId: 8 },
    later[2],
    friends,
  ]);
});

test('what was asked for by one user never greets the next', async () => {
  let answer: (reply: object) => void = () => {};
  // The promise stays open until the test calls answer, so the reset can be put between request
  // and reply.
  playApi({ getContests: () => new Promise((resolve) => (answer = resolve)) });
  const store = createAppStore();
  store.dispatch(setCheckLoginResponse({ userId: 1 }));
  renderHook(() => useMissedJoins(5), withStore(store));
  act(() => WebSocketEventWrapper.emit(RECONNECTED, {}));
  // The order matters: the request of user 1 is under way, the store is reset, and only then does
  // the reply arrive.
  act(() => void store.dispatch(resetStore()));
  await act(async () =>
    answer({ matchId: 5, contests: [sampleContest({ userJoinedTeams: joinedTeams(1) })] }),
  );
  expect(store.getState().contests.list).toEqual({});
});
