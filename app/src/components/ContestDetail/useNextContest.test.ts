/*
 * Checks that useNextContest turns the page to a twin contest only when the contest left behind is
 * the one on the page. The joins go through the real celebrateJoin and the hook's event listener;
 * only navigation and the API are replaced.
 */
import { renderHook } from '@testing-library/react-native';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { joinedTeams, sampleContest } from '../Contests/testing/sampleContest';
import { celebrateJoin } from '../JoinContest/publicJoin/celebrateJoin';
import { useNextContest } from './useNextContest';

const mockSetParams = jest.fn();
/**
 * One object for all renders: navigation is a dependency of the hook's effect, and a new one each
 * time would make it subscribe again.
 */
const mockNavigation = { setParams: mockSetParams };
// Jest lifts this call above the imports, and its factory may use outer variables only if their
// names begin with 'mock'.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

const MATCH = 5;
const [FULL, TWIN, OTHER] = [70, 71, 72];

test('only the page of a full contest goes on to the twin that the user has joined', () => {
  jest.useFakeTimers();
  const silence = async () => apiError(500, 'Not now');
  playApi({
    getMatches: silence,
    getJoinedContests: silence,
    getContests: silence,
    getUserCashAndCoins: silence,
  });
  const join = (asked: number, joined: number) => {
    const contest = sampleContest({ contestId: joined, userJoinedTeams: joinedTeams(1) });
    const attempt = {
      matchId: MATCH,
      contest: sampleContest({ contestId: asked }),
      isFromDetails: 1,
    } as const;
    celebrateJoin(createAppStore(), { ...attempt, isForce: 1 }, { contest, hasBooster: false });
    // Emptying the recorded calls lets each join return only the ids that it has set itself.
    return mockSetParams.mock.calls.splice(0).map(([params]) => params.contestId);
  };
  renderHook(() => useNextContest(MATCH, FULL));
  expect(join(FULL, FULL)).toEqual([]);
  expect(join(OTHER, TWIN)).toEqual([]);
  expect(join(FULL, TWIN)).toEqual([TWIN]);
});
