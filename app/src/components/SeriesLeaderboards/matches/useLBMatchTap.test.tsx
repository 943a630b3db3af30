/*
 * Runs a tap on a leaderboard match against a real store and a played API, and checks three
 * results: whether the match was asked for, which screen was pushed, and what the lobby's list
 * holds afterwards. The lobby starts with match 5 alone, so match 8 has to be fetched first.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { getListSuccess } from '@/core/actions/homeActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import type { LBMatch } from '@/core/records/leaderboards';
import type { MatchRecord } from '@/core/records/matches';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { sampleMatch } from '../../Lobby/testing/sampleMatch';
import { useLBMatchTap } from './useLBMatchTap';

const mapOf = (match: MatchRecord) => ({ 1: [match], 2: [], 3: [] });
const football = { matches: mapOf(sampleMatch(8, { sportsType: 2 })), sportsType: 2 };

// The columns after the reply are the number of requests, the routes pushed and the match left in
// the lobby. On a failure nothing opens and match 5 stays listed.
test.each([
  ['the lobby has it', 5, football, 0, ['ContestListLoading'], 5],
  ['it is of another sport', 8, football, 1, ['ContestListLoading'], 8],
  ['the line is cut', 8, apiError(1, 'Time out'), 1, [], 5],
])('a match opens once the lobby knows it: %s', async (_, matchId, reply, asked, opened, listed) => {
  const getMatchesByPeerMatch = jest.fn(async () => reply);
  const cricket = mapOf(sampleMatch(5));
  playApi({ getMatchesByPeerMatch, getMatches: async () => ({ matches: cricket }) });
  // No navigator is mounted here, so the page is declared open and in front; otherwise the tap
  // could stop at those checks.
  jest.spyOn(NavigationService, 'isOpen').mockReturnValue(true);
  jest.spyOn(NavigationService, 'isInFront').mockReturnValue(true);
  // The spy outlives a single case, so calls from earlier ones are cleared before counting.
  const push = jest.spyOn(NavigationService, 'push').mockClear();
  const store = createAppStore();
  store.dispatch(getListSuccess(cricket, false));
  const { wrapper: Store } = withStore(store);
  // useRoute throws outside a screen, and this context gives it a route.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationRouteContext.Provider value={{ key: 'matches', name: 'LBMatchesPage' }}>
      <Store>{children}</Store>
    </NavigationRouteContext.Provider>
  );
  const { result } = renderHook(() => useLBMatchTap(1, undefined), { wrapper });
  // `tap` returns no promise, so the async act is what lets the request and the opening finish.
  await act(async () => result.current.tap({ matchId, startTime: Date.now() + 60_000 } as LBMatch));
  expect([getMatchesByPeerMatch.mock.calls.length, push.mock.calls.map(([route]) => route)]).toEqual([
    asked,
    opened,
  ]);
  expect(store.getState().match.list.matches[1].map((match) => match.matchId)).toEqual([listed]);
});
