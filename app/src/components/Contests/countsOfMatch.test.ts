import { getContestsSuccess } from '@/core/actions/contestActions';
import { updateJoinedContests } from '@/core/actions/joinedContestActions';
import { createAppStore } from '@/core/store/appStore';
import { countsOfMatch } from './countsOfMatch';

const list = (matchId: number, joinedContests: number, hostedContests = 0) =>
  ({ matchId, joinedContests, hostedContests, contests: [] }) as never;

test('the larger of two counts is the newer one, unless it is another match’s', () => {
  const { dispatch, getState } = createAppStore();
  dispatch(getContestsSuccess(list(1, 2)));
  expect(countsOfMatch(getState(), 1)).toEqual({ teams: 0, joined: 2, hosted: 0 });
  dispatch(updateJoinedContests(list(1, 3, 1)));
  expect(countsOfMatch(getState(), 1)).toEqual({ teams: 0, joined: 3, hosted: 1 });
  dispatch(getContestsSuccess(list(2, 0)));
  expect(countsOfMatch(getState(), 2)).toEqual({ teams: 0, joined: 0, hosted: 0 });
  dispatch(getContestsSuccess(list(2, 7)));
  expect(countsOfMatch(getState(), 1).joined).toBe(3);
});
