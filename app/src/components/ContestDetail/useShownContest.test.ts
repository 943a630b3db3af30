/*
 * Tests how useShownContest merges its own requests with list changes, events and socket messages
 * that come in between. open() plays a service whose promises stay pending: each request adds its
 * resolver to a list, so index 0 is the load at mount and higher indices are later requests, which
 * a test may settle in any order. list() puts a contest into the store as a change from outside
 * the page would.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getContestsSuccess } from '@/core/actions/contestActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import type { ContestRecord } from '@/core/records/contests';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { joinedTeams, sampleContest } from '../Contests/testing/sampleContest';
import { useShownContest } from './useShownContest';

jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});

/** A page over a service that answers when it is told to. */
function open() {
  const answers: ((reply: object) => void)[] = [];
  playApi({ getContestDetails: () => new Promise((resolve) => answers.push(resolve)) });
  const store = createAppStore();
  // An entry is undefined for a render without a contest, so a 0 can only come from a contest that
  // was shown without teams.
  const drawn: (number | undefined)[] = [];
  const page = renderHook((boosterAppliedResponse?: ContestRecord) => {
    const asked = { matchId: 5, contestId: 7, isUpcoming: true, boosterAppliedResponse };
    const state = useShownContest(asked);
    drawn.push(state.contest?.userJoinedTeams.length);
    return state;
  }, withStore(store));
  return {
    store,
    page,
    /** The numbers of the user's teams, one after the other. */
    drawn,
    shown: () => page.result.current.contest,
    // An index without a request behind it settles nothing and throws nothing, so a test has to
    // trigger the request first.
    answer: (at: number, reply: object) => act(async () => answers[at]?.(reply)),
    list: (contest: ContestRecord) =>
      act(() => void store.dispatch(getContestsSuccess({ matchId: 5, contests: [contest] }))),
  };
}

test('a failed load can be repeated, and only the latest answer counts', async () => {
  const { page, shown, answer } = open();
  await answer(0, apiError(500, 'Not now'));
  expect(page.result.current).toMatchObject({ contest: null, failure: 'Not now' });
  act(() => page.result.current.retry());
  expect(page.result.current.failure).toBeNull();
  act(() => Events.emit(EventNames.REFRESH_LB_TEAMS_IN_UPCOMING_MATCH));
  // Index 2 is request 3, which sets lastAnswered to 3. The late answer to request 2 is below that
  // and is dropped, so the one team stays.
  await answer(2, sampleContest({ userJoinedTeams: joinedTeams(1) }));
  await answer(1, sampleContest());
  expect(shown()?.userJoinedTeams).toHaveLength(1);
});

test('an answer counts although a later request has failed, and catching up fails in silence', async () => {
  const { store, shown, answer } = open();
  await answer(0, sampleContest());
  act(() => Events.emit(EventNames.REFRESH_LB_TEAMS_IN_UPCOMING_MATCH));
  // A reconnect loads again only if a contest is shown already, which is why answer 0 has to come
  // before it.
  act(() => WebSocketEventWrapper.emit(RECONNECTED, {}));
  const before = store.getState().error;
  // Request 3 fails, but a failure leaves lastAnswered at 1, so the answer to request 2 still
  // counts below. The store's error stays as it was because only a load after a switched team
  // reports its failure there.
  await answer(2, apiError(500, 'Not now'));
  await answer(1, sampleContest({ userJoinedTeams: joinedTeams(1) }));
  expect(shown()?.userJoinedTeams).toHaveLength(1);
  expect(store.getState().error).toBe(before);
});

test('a booster is taken in once: teams that join later show', async () => {
  const { page, store, shown, answer, list } = open();
  await answer(0, sampleContest({ userJoinedTeams: joinedTeams(1) }));
  const [team] = joinedTeams(1);
  // An empty perks list is enough to mark an applied booster: the hook asks whether perks exists,
  // not what it holds.
  const boosted = sampleContest({ perks: [], userJoinedTeams: [{ ...team, perkIds: [2] } as never] });
  list(sampleContest({ userJoinedTeams: joinedTeams(1) }));
  page.rerender(boosted);
  expect(shown()?.userJoinedTeams[0]?.perkIds).toEqual([2]);
  // The lists know of it too, or their next change would take it away again.
  expect(store.getState().contests.list.contests?.[0]).toBe(boosted);

  list(sampleContest({ userJoinedTeams: joinedTeams(2) }));
  // The same object is passed again, as a route that keeps its params would do. The hook's effect
  // depends on its identity and does not run a second time, so the second team stays.
  page.rerender(boosted);
  expect(shown()?.userJoinedTeams).toHaveLength(2);
});

test('a page tells how many teams are in, and that its contest is full once another one has followed', async () => {
  const { shown, answer } = open();
  const { contestTemplateId } = sampleContest();
  await answer(0, sampleContest({ contestId: 7, joinedTeamCount: 3, maxJoinees: 10 }));
  const count = (contestId: number, joined: number) => {
    const contests = [{ contestTemplateId, contestId, joined }];
    act(() => WebSocketEventWrapper.emit('joinCounts', { matchId: 5, contests }));
    return [shown()?.contestId, shown()?.joinedTeamCount];
  };
  // An entry for contest 7 itself gives its count, 8. An entry for contest 9 under the same
  // template means that 7 is full, so the page shows maxJoinees, 10, and not the 1 of the other
  // contest.
  expect(count(7, 8)).toEqual([7, 8]);
  expect(count(9, 1)).toEqual([7, 10]);
});

test('an answer that was on its way while a team joined takes it from nobody', async () => {
  const { store, shown, drawn, answer, list } = open();
  const joined = sampleContest({ userJoinedTeams: joinedTeams(1), joinedTeamCount: 4 });
  // Nothing is shown yet, so this change alone draws no contest. It reaches the page when answer 0
  // is merged with the listed record.
  list(joined);
  await answer(0, sampleContest());
  expect(shown()).toEqual(joined);
  // The end result would not reveal a render in between that showed the contest without its team.
  expect(drawn).not.toContain(0);
  act(() => Events.emit(EventNames.REFRESH_LB_TEAMS_IN_UPCOMING_MATCH));
  list({ ...joined, userJoinedTeams: joinedTeams(2) });
  // This answer knows one team and a count of 40, the list two teams: the page keeps the two teams
  // and still takes the count.
  await answer(1, { ...joined, joinedTeamCount: 40 });
  expect(shown()).toMatchObject({ userJoinedTeams: joinedTeams(2), joinedTeamCount: 40 });
  expect(store.getState().contests.list.contests).toEqual([shown()]);
});

test('a page forgets the offer that a join has used, whatever older answer comes, and tells of a new one', async () => {
  const { store, shown, answer, list } = open();
  const offer = { discountedEntryFee: 29, userPromoCodeId: 71, discountEndTime: 1000 };
  const offered = sampleContest(offer);
  /** Only the page's own answer names the expert. */
  const detailed = { ...offered, expertName: 'Vik' };
  list(offered);
  await answer(0, detailed);
  expect(shown()).toMatchObject(offer);
  act(() => WebSocketEventWrapper.emit(RECONNECTED, {}));
  const joined = sampleContest({ userJoinedTeams: joinedTeams(1) });
  const expected = { ...joined, expertName: 'Vik' };
  list(joined);
  expect(shown()).toEqual(expected);
  await answer(1, detailed);
  expect(shown()).toEqual(expected);
  expect(store.getState().contests.list.contests).toEqual([expected]);
  // Another match's contests have been open since: the list itself knows no better.
  act(() => void store.dispatch(getContestsSuccess({ matchId: 6, contests: [] })));
  list(offered);
  expect(shown()).toEqual(expected);

  // Here the offer comes together with the joined team, so it counts as a new one. The record
  // listed just before brought the offer without that team and was not believed.
  list({ ...joined, ...offer });
  expect(shown()).toMatchObject(offer);
});

test("a team in a friend's contest shows at once, though no list holds it and an older answer comes", async () => {
  const { shown, answer } = open();
  await answer(0, sampleContest());
  act(() => WebSocketEventWrapper.emit(RECONNECTED, {}));
  const joined = sampleContest({ isPrivate: true, userJoinedTeams: joinedTeams(1) });
  act(() => {
    Events.emit(EventNames.JOIN_PRIVATE_CONTEST_SUCCESS, joined);
    // Contest 8 is not the page's. Without the check on contestId this record would be laid over
    // contest 7.
    Events.emit(EventNames.JOIN_PRIVATE_CONTEST_SUCCESS, { ...joined, contestId: 8, userJoinedTeams: [] });
  });
  // Request 2 left before the join, so its answer lacks the team; the merge with what is shown
  // keeps it.
  await answer(1, sampleContest());
  expect(shown()).toMatchObject({ contestId: 7, userJoinedTeams: joinedTeams(1) });
});
