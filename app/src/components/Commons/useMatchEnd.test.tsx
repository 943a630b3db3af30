/*
 * Covers useMatchFollowed by the requests it causes, and useMatchEnd by how often its callback
 * runs. The first runs on a real store inside a place that can lose and regain focus, and a push
 * is played by emitting the socket event. One test joins it with useMatchStatus, so that what the
 * service finds comes back through the store as a new status.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getListSuccess, setSportsType } from '@/core/actions/homeActions';
import { playApi } from '@/core/api/testing/playApi';
import type { MatchRecord, Sport } from '@/core/records/matches';
import { createAppStore } from '@/core/store/appStore';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { lobbyPlace } from '../Lobby/testing/lobbyPlace';
import { sampleMatch } from '../Lobby/testing/sampleMatch';
import { useMatchEnd, useMatchFollowed } from './useMatchEnd';
import { useMatchStatus } from './useOpenedMatch';

const UPCOMING = 1;
const LIVE = 2;
const COMPLETED = 3;

/** A screen about a match. Gives how often it has asked for the lists after a step. */
function follow(matchStatus: 1 | 2, fromStart?: boolean) {
  // Never settles, so requests can be counted without an answer changing the lists in between.
  const getMatches = jest.fn(() => new Promise(() => {}));
  playApi({ getMatches });
  const { wrapper, happens } = lobbyPlace(createAppStore());
  // Handed to the hook directly and not read from the store, so its status stays the same through
  // all steps.
  const match = { ...sampleMatch(5, { matchStatus }), myMatch: false, matchStatusStr: '' };
  renderHook(() => useMatchFollowed(5, match, fromStart), { wrapper });
  const push = (sportsType = 1) => WebSocketEventWrapper.emit('refreshfixture', { sportsType });
  return {
    // The count runs on over the life of the screen: a later call includes the requests of the
    // earlier ones.
    requestsAfter(...steps: ('push' | 'push of another sport' | 'blur' | 'focus')[]) {
      act(() => {
        for (const step of steps) {
          if (step === 'push') push();
          else if (step === 'push of another sport') push(3);
          else happens(step);
        }
      });
      return getMatches.mock.calls.length;
    },
  };
}

test('the lists are asked for by a screen that shows a live match, and under another one when it is seen again', () => {
  expect(follow(UPCOMING).requestsAfter('push')).toBe(0);
  const live = follow(LIVE);
  expect(live.requestsAfter('push of another sport')).toBe(0);
  expect(live.requestsAfter('push')).toBe(1);
  // Two pushes under another screen leave a single reload owed, which the focus below pays: 2
  // requests in all, not 3.
  expect(live.requestsAfter('blur', 'push', 'push')).toBe(1);
  expect(live.requestsAfter('focus')).toBe(2);
  // No push came in between, so a return alone asks for nothing.
  expect(live.requestsAfter('blur', 'focus')).toBe(2);
});

test('a screen that is there before the match follows its start', () => {
  // The first test has the same upcoming match without `fromStart`, and there the push is ignored.
  expect(follow(UPCOMING, true).requestsAfter('push')).toBe(1);
});

test('a match that its lists have no room for any more tells its end all the same', async () => {
  const over = sampleMatch(5, { matchStatus: COMPLETED });
  const getMatchById = jest.fn(async () => over);
  playApi({ getMatchById });
  const store = createAppStore();
  const { wrapper, happens } = lobbyPlace(store);
  const load = (live: MatchRecord[]) => store.dispatch(getListSuccess({ 1: [], 2: live, 3: [] }, false));
  load([sampleMatch(5, { matchStatus: LIVE })]);
  const { result } = renderHook(
    () => {
      const match = useMatchStatus(5);
      // Gets the match that useMatchStatus gives, so a match found by id changes the status here
      // and ends the search.
      useMatchFollowed(5, match);
      return match.matchStatus;
    },
    { wrapper },
  );
  const statusAfter = async (step: () => void) => {
    await act(async () => step());
    return [result.current, getMatchById.mock.calls.length];
  };
  // Changes the sport and then loads empty lists, so that they count as the lists of the new
  // sport.
  const showSport = (sport: Sport) => {
    store.dispatch(setSportsType(sport));
    load([]);
  };
  // Empty lists of another sport say nothing about this match, so it isn't searched for.
  expect(await statusAfter(() => showSport(3))).toEqual([LIVE, 0]);
  expect(await statusAfter(() => happens('blur'))).toEqual([LIVE, 0]);
  // Now its own sport's lists lack the match, but the screen is out of sight: the search waits for
  // the focus in the next step.
  expect(await statusAfter(() => showSport(1))).toEqual([LIVE, 0]);
  expect(await statusAfter(() => happens('focus'))).toEqual([COMPLETED, 1]);
  // The status is completed by now, so a further load without the match starts no second search.
  expect(await statusAfter(() => load([]))).toEqual([COMPLETED, 1]);
});

test('a match ends once, and one that was over before has no end to tell of', () => {
  const endsOf = (...statuses: (number | undefined)[]) => {
    const onEnd = jest.fn();
    const { rerender } = renderHook((status: number | undefined) => useMatchEnd(status, onEnd), {
      initialProps: statuses[0],
    });
    // Renders the first status a second time, which changes nothing: the effect runs only when the
    // status differs.
    for (const status of statuses) rerender(status);
    return onEnd.mock.calls.length;
  };
  // Only the step away from LIVE counts; the repeated COMPLETED adds no second call.
  expect(endsOf(LIVE, COMPLETED, COMPLETED)).toBe(1);
  expect(endsOf(undefined, COMPLETED)).toBe(0);
  expect(endsOf(UPCOMING, LIVE)).toBe(0);
});
