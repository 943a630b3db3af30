/*
 * Sends actions through a whole store, since some of them concern the open match's contests and
 * others the joined ones, which live in separate slices. Besides the values, the tests check that
 * former records and lists aren't changed in place.
 */
import {
  getContestsSuccess,
  getContestsSuccessV2,
  updateJoinCountsInBatch,
} from '@/core/actions/contestActions';
import {
  updateExpertStanding,
  updateJoinedContests,
  updateMyJoinedContestInContestList,
} from '@/core/actions/joinedContestActions';
import { resetStore } from '@/core/actions/rootActions';
import type { ContestRecord } from '@/core/records/contests';
import { createAppStore } from '../appStore';
import { initialContestsState } from './contests';

const contest = {
  contestTemplateId: 7,
  contestId: 101,
  joinedTeamCount: 99,
  userJoinedTeams: [],
} as unknown as ContestRecord;

test('a push opens the next contest in the lobby and leaves the joined one', () => {
  const { dispatch, getState } = createAppStore();
  dispatch(getContestsSuccess({ matchId: 1, contests: [contest] }));
  dispatch(updateJoinedContests({ matchId: 1, contests: [contest] }));
  const { list } = getState().contests;
  // Template 7 is what ties the push to the listed contest: 101 gives way to 102, with the pushed
  // count of 1 in place of 99.
  dispatch(updateJoinCountsInBatch(1, [{ contestTemplateId: 7, contestId: 102, joined: 1 }]));
  expect(getState().contests.list.contests).toEqual([
    { ...contest, contestId: 102, joinedTeamCount: 1, userJoinedTeams: [] },
  ]);
  expect(getState().joinedcontests.list.contests).toEqual([contest]);
  // `list` was taken before the push and must still hold contest 101.
  expect(list.contests).toEqual([contest]);
});

test("the expert's points reach the joined contest as a new record", () => {
  const { dispatch, getState } = createAppStore();
  const other = { ...contest, contestId: 102 };
  dispatch(updateJoinedContests({ matchId: 1, contests: [contest, other] }));
  dispatch(updateExpertStanding(101, 5, 300));
  expect(getState().joinedcontests.list.contests).toEqual([
    { ...contest, expertRank: 5, expertScore: 300 },
    other,
  ]);
  // The record that was dispatched stays without a rank; only its copy in the store got one.
  expect(contest.expertRank).toBeUndefined();
  // `toBe` asks for the very same object, so a row showing the other contest has no reason to
  // redraw.
  expect(getState().joinedcontests.list.contests?.[1]).toBe(other);
});

test('after a page onto an emptied list the joined numbers still arrive', () => {
  const { dispatch, getState } = createAppStore();
  // The list is still `{}` here, so the match id that the next updates are compared with has to
  // come from this page.
  dispatch(getContestsSuccessV2({ matchId: 1, contests: [contest], userTeams: [] }));
  dispatch(updateMyJoinedContestInContestList({ matchId: 1, joinedContests: 2, hostedContests: 1 }));
  // Zero joined contests make the whole update void, so the 5 hosted ones don't arrive either.
  dispatch(updateMyJoinedContestInContestList({ matchId: 1, joinedContests: 0, hostedContests: 5 }));
  // Another match's numbers are ignored.
  dispatch(updateMyJoinedContestInContestList({ matchId: 2, joinedContests: 9, hostedContests: 9 }));
  expect(getState().contests.list).toMatchObject({ joinedContests: 2, hostedContests: 1 });
  dispatch(resetStore());
  expect(getState().contests).toEqual(initialContestsState);
});
