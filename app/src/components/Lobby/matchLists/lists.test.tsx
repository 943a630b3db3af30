/*
 * Renders the lobby's lists on a store of their own and checks what the user sees of taps,
 * countdowns, pushed scores, groups and a failed load. `setUp` fills the store and renders; the
 * tests then press, dispatch or let time pass, and find tiles by test id. Analytics and navigation
 * are replaced by empty spies, so calls are recorded without taking effect.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import {
  getListError,
  getListStarted,
  getListSuccess,
  updateLiveMatchScore,
} from '@/core/actions/homeActions';
import { setNavigation } from '@/core/actions/rootActions';
import type { MatchGroupInfo, MatchMap } from '@/core/records/matches';
import { createAppStore } from '@/core/store/appStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { lobbyPlace } from '../testing/lobbyPlace';
import { sampleMatch } from '../testing/sampleMatch';
import { useLobbyTicker } from '../useLobbyTicker';
import { LiveMatchList } from './StartedMatchList';
import { UpcomingMatchList } from './UpcomingMatchList';

jest.mock('@/shell/services/deeplinks/DeepLinkManager', () => ({ DeepLinkManager: {} }));
// Puts the web variant of the list in place of the one that the test platform would resolve.
jest.mock('@/ui/list/List', () => jest.requireActual('@/ui/list/List.web'));

const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
const push = jest.spyOn(NavigationService, 'push').mockImplementation(() => {});

const NOW = new Date(2026, 0, 5, 12).getTime();
const HOUR = 3_600_000;
const soon = { matchStartTime: NOW + HOUR, matchFreezeTime: NOW + HOUR, regHoursInMillis: 24 * HOUR };

beforeEach(() => {
  // The clock is faked before anything is rendered, so that the timers of the components belong to
  // it.
  jest.useFakeTimers({ now: NOW });
  // Forgets recorded calls but keeps the empty implementations of the spies.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

/**
 * Lists that a test doesn't name are empty, and `groups` belong to the upcoming list. `leave`
 * sends the `blur` that closes open groups.
 */
function setUp(list: ReactElement, lists: Partial<MatchMap>, groups?: MatchGroupInfo[]) {
  const store = createAppStore();
  store.dispatch(setNavigation('', 'MatchCenter'));
  store.dispatch(getListSuccess({ 1: [], 2: [], 3: [], ...lists }, false, { 1: groups }));
  const { wrapper, happens } = lobbyPlace(store);
  render(list, { wrapper });
  return { store, leave: () => act(() => happens('blur')) };
}

/**
 * `act` lets React apply what the timers have changed before the next check.
 */
const pass = (time: number) => act(() => void jest.advanceTimersByTime(time));
const tile = (matchId: number) => screen.getByTestId(`match-entry-${matchId}`);
const status = (matchId: number) => screen.getByTestId(`match-status${matchId}`);

test('the first tap of a burst opens the match, and each further one restarts the second', () => {
  setUp(<UpcomingMatchList />, { 1: [sampleMatch(5, soon)] });
  // The taps fall at 0, 600 and 1200 ms. The third is more than a second after the first, but only
  // 600 ms after the second, so it is ignored only if the second tap has restarted the wait.
  for (const wait of [0, 600, 600]) {
    pass(wait);
    fireEvent.press(tile(5));
  }
  expect(push.mock.calls).toEqual([['ContestListLoading', { matchId: 5 }]]);
  pass(1000);
  fireEvent.press(tile(5));
  expect(push).toHaveBeenCalledTimes(2);
});

/**
 * The list doesn't start the ticker itself, so it is mounted beside it here.
 */
function TickingList() {
  useLobbyTicker();
  return <UpcomingMatchList />;
}

test('one ticker moves the countdowns, whatever screen is open', () => {
  const { store } = setUp(<TickingList />, { 1: [sampleMatch(5, soon)] });
  pass(2000);
  expect(status(5)).toHaveTextContent('0h 59m 58s');
  act(() => void store.dispatch(setNavigation('MatchCenter', 'Contests')));
  pass(3000);
  // 2 and 3 seconds have passed, so 5 are gone from the hour: the change of screen has not stopped
  // the countdown.
  expect(status(5)).toHaveTextContent('0h 59m 55s');
});

test('a pushed score shows in its own tile', () => {
  const live = { matchStatus: 2, matchSubStatus: 16, score: 'ARV 1/0' } as const;
  const { store } = setUp(<LiveMatchList />, { 2: [sampleMatch(5, live), sampleMatch(6, live)] });
  act(() => void store.dispatch(updateLiveMatchScore(6, 'ARV 2/0')));
  expect(status(5)).toHaveTextContent('ARV 1/0');
  expect(status(6)).toHaveTextContent('ARV 2/0');
});

test('a group opens, reports it, and closes when the user leaves the lobby', () => {
  const member = { ...soon, groupId: 9 };
  const matches = [2, 3, 4, 5].map((id) => sampleMatch(id, member));
  // The parent carries the group's own id and becomes its main match, so it isn't counted among
  // the "2 More".
  const parent = sampleMatch(9, { ...member, isParent: true });
  const groups = [{ groupId: 9, groupName: 'Five', matchIdList: [2, 3, 4, 5, 9] }];
  const { leave } = setUp(<UpcomingMatchList />, { 1: [...matches, parent] }, groups);

  expect(screen.queryByTestId('match-entry-4')).toBeNull();
  fireEvent.press(screen.getByText('2 More Matches'));
  expect(tile(4)).toBeOnTheScreen();
  expect(queue).toHaveBeenCalledWith(TaxonomyEvents.MATCHCENTER.T_MATCH_VIEW_MORE_SELECTOR, {
    contestFlag: 1,
    matchIdList: [4, 5],
  });
  leave();
  expect(screen.queryByTestId('match-entry-4')).toBeNull();
});

test('a failed load ends the waiting with a list that can be pulled down', () => {
  const { store } = setUp(<LiveMatchList />, {});
  act(() => void store.dispatch(getListStarted()));
  // No match is there yet, but the skeleton has replaced the list together with its empty text.
  expect(screen.queryByText('No Match Available.')).toBeNull();
  act(() => void store.dispatch(getListError()));
  expect(screen.getByText('No Match Available.')).toBeOnTheScreen();
});
