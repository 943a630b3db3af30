/*
 * Runs useMatchBegins for match 5 on a fake clock, with a real store, a played service and a join
 * flow worked by hand. `open` sets all this up and returns the steps a test can take: let time
 * pass, change the service's answer, fill the lists, leave and return, pay. `counts` gives the
 * number of requests and the number of `onBegin` calls, in this order.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { getListSuccess } from '@/core/actions/homeActions';
import { setNavigation } from '@/core/actions/rootActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import type { MatchRecord } from '@/core/records/matches';
import { createAppStore } from '@/core/store/appStore';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import type { JoinFlow } from '../JoinContest/JoinFlow';
import { JoinFlowContext } from '../JoinContest/useJoin';
import { lobbyPlace } from '../Lobby/testing/lobbyPlace';
import { sampleMatch } from '../Lobby/testing/sampleMatch';
import { useMatchBegins } from './useMatchBegins';

const MINUTE = 60_000;
const NOON = Date.UTC(2030, 0, 1, 12);

// The clock must be fake before the hook mounts, since its countdown compares the freeze time with
// the current time.
beforeEach(() => jest.useFakeTimers({ now: NOON }));
afterEach(() => jest.useRealTimers());

const upcoming = (minutes: number) => sampleMatch(5, { matchFreezeTime: NOON + minutes * MINUTE });
const live = sampleMatch(5, { matchStatus: 2 });
/**
 * The computed key comes last, so the match's own list replaces the empty one.
 */
const mapOf = (match: MatchRecord) => ({ 1: [], 2: [], 3: [], [match.matchStatus]: [match] });

/** A screen for joining a match that begins in a minute. The service has `match`, or doesn't answer. */
function open(known = upcoming(1)) {
  // Apart from the lists: `known` fills the store, while the service starts with a match that
  // begins in a minute, whatever `known` is. getMatches reads this field at each call, so a test
  // can change the answer midway.
  const service: { match: MatchRecord | null } = { match: upcoming(1) };
  const getMatches = jest.fn(async () =>
    service.match ? { matches: mapOf(service.match) } : apiError(1, 'Time out'),
  );
  playApi({ getMatches });
  const store = createAppStore();
  const list = (match: MatchRecord) => store.dispatch(getListSuccess(mapOf(match), false));
  // Must come before the hook mounts, which takes from the lists its first deadline and whether
  // contests were open.
  list(known);
  const { wrapper: Place, happens } = lobbyPlace(store);

  let join: { isPaying: boolean; matchId: number } | null = null;
  const listeners = new Set<() => void>();
  // Only the two members that the hook uses, hence the cast below.
  const flow = {
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    current: () => join,
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Place>
      <JoinFlowContext value={flow as unknown as JoinFlow}>{children}</JoinFlowContext>
    </Place>
  );
  const onBegin = jest.fn();
  renderHook(() => useMatchBegins(5, onBegin), { wrapper });
  return {
    service,
    list: (match: MatchRecord) => act(async () => void list(match)),
    goTo: (from: string, to: string) => act(async () => void store.dispatch(setNavigation(from, to))),
    onBegin,
    // The async form lets promises settle between timers, so the service's answers arrive within
    // the wait.
    wait: (time: number) => act(() => jest.advanceTimersByTimeAsync(time)),
    look: (event: 'focus' | 'blur') => act(async () => happens(event)),
    pay: (isPaying: boolean) =>
      act(async () => {
        join = { isPaying, matchId: 5 };
        // The hook reads `current` again only when a listener is called, so `join` has to be set
        // first.
        for (const listener of listeners) listener();
      }),
    counts: () => [getMatches.mock.calls.length, onBegin.mock.calls.length],
  };
}

test('a start that is put off leaves the page open until the new time', async () => {
  // The first deadline is 12:01. Nothing is asked at 12:00:58; by 12:01:02 one answer has moved
  // the deadline to 12:03. At 12:02:02 the match is live at the service, but nobody asks before
  // 12:03. By 12:04:02 the second request has brought the start.
  const { service, wait, counts } = open();
  service.match = upcoming(3);
  await wait(MINUTE - 2000);
  expect(counts()).toEqual([0, 0]);
  await wait(4000);
  expect(counts()).toEqual([1, 0]);
  service.match = live;
  await wait(MINUTE);
  expect(counts()).toEqual([1, 0]);
  await wait(2 * MINUTE);
  expect(counts()).toEqual([2, 1]);
});

test('contests close at the deadline, even when the match itself has not begun', async () => {
  const { wait, counts } = open();
  // The service still answers with the same freeze time. That confirms the deadline, and one
  // request is enough to end the page.
  await wait(3 * MINUTE);
  expect(counts()).toEqual([1, 1]);
});

test('a start that is brought forward is learned of by the push', async () => {
  const { service, wait, counts } = open(upcoming(30));
  service.match = live;
  // With 30 minutes left on the countdown, only this push can cause the request. Its sport has to
  // be the one the store shows, or it is ignored.
  await act(async () => WebSocketEventWrapper.emit('refreshfixture', { sportsType: 1 }));
  await wait(0);
  expect(counts()).toEqual([1, 1]);
});

test('a screen below another asks nothing, and learns of the start when the user is back', async () => {
  const { service, look, wait, counts } = open();
  service.match = live;
  // Being out of focus holds back the request, though the deadline passes four minutes before the
  // return.
  await look('blur');
  await wait(5 * MINUTE);
  expect(counts()).toEqual([0, 0]);
  await look('focus');
  expect(counts()).toEqual([1, 1]);
});

test('contests that close early end the page; those that have yet to open do not', async () => {
  const { list, counts } = open();
  // Still upcoming with the same freeze time, so only the sub-status can end the page, and no
  // request is needed.
  const shut = sampleMatch(5, { ...upcoming(1), matchSubStatus: 11 });
  await list(shut);
  expect(counts()).toEqual([0, 1]);
  // This screen has never seen the contests open, so the same match doesn't end it.
  const early = open(shut);
  expect(early.counts()).toEqual([0, 0]);
});

test('a question that is lost is asked again', async () => {
  const { service, wait, counts } = open();
  service.match = null;
  // The first request fails just after 12:01. The pause of 10 seconds ends within the next 12, and
  // the second request gets the live match.
  await wait(MINUTE + 2000);
  expect(counts()).toEqual([1, 0]);
  service.match = live;
  await wait(12_000);
  expect(counts()).toEqual([2, 1]);
});

test('a payment ends first; a dialog that only waits closes with the page', async () => {
  const { service, pay, wait, counts } = open();
  const ended = jest.fn();
  Events.once(EventNames.JOINING_HAS_ENDED, ended);
  service.match = live;
  await pay(true);
  await wait(2 * MINUTE);
  // The request went out and the match has begun, yet neither the event nor `onBegin` comes while
  // the payment runs.
  expect([counts(), ended.mock.calls]).toEqual([[1, 0], []]);
  // The join is still there but no longer paying, which is enough to let the page end.
  await pay(false);
  expect([counts(), ended.mock.calls]).toEqual([[1, 1], [[{ matchId: 5 }]]]);
});

test.each([
  ['their contests, where the match began', 'MyJoinedContests', true],
  ['a team’s preview', 'TeamPreview', false],
])('the page knows who comes back from %s', async (_, from, hasSeen) => {
  const { service, look, wait, goTo, onBegin } = open();
  // The deadline passes while the screen is out of sight, so both rows come back to a match that
  // is over for joining, and only the previous route makes the difference. It has to be set before
  // the focus, which sets off the telling.
  await look('blur');
  service.match = live;
  await wait(2 * MINUTE);
  await goTo(from, 'Contests');
  await look('focus');
  expect(onBegin.mock.calls).toEqual([[hasSeen]]);
});
