/*
 * Runs the match actions through a whole app store, made anew for each test under a fixed clock,
 * and reads the outcome from the state or through the selectors. `load` fills the lists of all
 * matches or, with `isMine`, those of the joined ones. Checks with `toBe` are about identity: what
 * has not changed must stay the very same object.
 */
import {
  getListStarted,
  getListSuccess,
  setInitialSportsTabsData,
  updateLiveMatchesListScore,
  updateLiveMatchScore,
  updateUpcomingMatchStatus,
} from '@/core/actions/homeActions';
import { updateRunningTimers } from '@/core/actions/timerActions';
import { setServiceTime } from '@/core/helpers/serviceClock';
import type { MatchMap, MatchRecord, SportsTabInfo } from '@/core/records/matches';
import { type AppStore, createAppStore } from '../appStore';
import { selectMatch, selectMatches, selectMatchPlaces, selectMatchStatusText } from '../selectors/matches';

const HOUR = 3_600_000;
/**
 * Noon on 5 January 2026, since months count from 0. Deadlines a few hours later still fall on
 * that day, hence '5 JAN 26' below.
 */
const NOW = new Date(2026, 0, 5, 12).getTime();

const match = (matchId: number, fields: Partial<MatchRecord> = {}) =>
  ({ matchId, isJoined: false, score: '', ...fields }) as MatchRecord;
/**
 * Keys 1, 2 and 3 stand for upcoming, live and completed.
 */
const map = (lists: Partial<MatchMap>): MatchMap => ({ 1: [], 2: [], 3: [], ...lists });

let store: AppStore;
beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  store = createAppStore();
});
afterEach(() => jest.useRealTimers());

const load = (matches: MatchMap, isMine = false) => store.dispatch(getListSuccess(matches, isMine));

describe('live scores', () => {
  const live = [match(1), match(2), match(3, { isJoined: true })];

  test('a push changes the record that it names, wherever that is listed, and no other', () => {
    load(map({ 2: live, 3: [match(9)] }));
    // The joined lists hold a record of their own for match 2, so the push has two objects to
    // change.
    load(map({ 2: [match(2)] }), true);
    const before = store.getState();
    store.dispatch(updateLiveMatchesListScore(2, '120/3', { message: 'Drinks' }));
    const after = store.getState();

    const changed = { score: '120/3', miniScore: { message: 'Drinks' } };
    expect(selectMatch(after, 2, 2)).toMatchObject(changed);
    expect(selectMatch(after, 2, 2, 'mymatches')).toMatchObject(changed);
    for (const id of [1, 3]) expect(selectMatch(after, 2, id)).toBe(selectMatch(before, 2, id));
    expect(selectMatches(after, 3)).toBe(selectMatches(before, 3));
    // A new score moves no match to another place.
    expect(selectMatchPlaces(after, 2)).toBe(selectMatchPlaces(before, 2));
  });

  test('a match that is in no live list changes only the map of scores', () => {
    load(map({ 2: live }));
    const { list } = store.getState().match;
    store.dispatch(updateLiveMatchScore(77, '1-0'));
    // Neither owner lists 77 as live, so the reducer finds no index and writes nothing. The text
    // checked below comes from the map that the action before it filled.
    store.dispatch(updateLiveMatchesListScore(77, '1-0', undefined));
    expect(store.getState().match.list).toBe(list);
    expect(selectMatchStatusText(store.getState(), 2, 77)).toBe('1-0');
  });

  test('a reload keeps what has not changed', () => {
    load(map({ 1: [match(5)], 2: live }));
    const before = store.getState();
    // These are new objects, some with the same content as before. Keeping the old ones therefore
    // takes a comparison by content, not by reference.
    load(map({ 1: [match(5)], 2: [match(1), match(2, { score: '9/0' }), match(3, { isJoined: true })] }));
    const after = store.getState();
    expect(selectMatches(after, 1)).toBe(selectMatches(before, 1));
    expect(selectMatch(after, 2, 1)).toBe(selectMatch(before, 2, 1));
    expect(selectMatch(after, 2, 2)?.score).toBe('9/0');
  });
});

describe('what an upcoming match shows', () => {
  // `freeze` and `start` are distances from NOW in ms, and `window` is how long before the match
  // the countdown begins. Play starts at the deadline unless a test says otherwise.
  const upcoming = (freeze: number, window: number, start = freeze) =>
    match(1, { matchFreezeTime: NOW + freeze, matchStartTime: NOW + start, regHoursInMillis: window });
  const text = () => selectMatchStatusText(store.getState(), 1, 1);

  // Three hours lie within a window of four, so the countdown runs; they exceed a window of two,
  // so the date shows. A server clock 60,000 ms ahead takes a minute off the countdown, and a
  // deadline 1 ms ago gives 'Preparing'.
  test.each([
    { freeze: 3 * HOUR, window: 4 * HOUR, serverAhead: 0, shown: 'Starts in: 3h 0m 0s' },
    { freeze: 3 * HOUR, window: 2 * HOUR, serverAhead: 0, shown: '5 JAN 26' },
    { freeze: 3 * HOUR, window: 4 * HOUR, serverAhead: 60_000, shown: 'Starts in: 2h 59m 0s' },
    { freeze: -1, window: HOUR, serverAhead: 0, shown: 'Preparing' },
  ])('$shown', ({ freeze, window, serverAhead, shown }) => {
    // Has to come before the load, which brings the first text with it.
    setServiceTime(NOW + serverAhead);
    load(map({ 1: [upcoming(freeze, window)] }));
    expect(text()).toBe(shown);
    // Deadline and start are the same here, so the tick must not change the text.
    store.dispatch(updateUpcomingMatchStatus());
    expect(text()).toBe(shown);
  });

  // The service clock is not part of the store: a new store would not set it right for later
  // tests.
  afterAll(() => setServiceTime(Date.now()));

  test('a tick goes by the start of play, not by the deadline', () => {
    // The deadline in 1h is inside the window of 1.25h and gives a countdown. The start in 1.5h is
    // outside it, so the tick falls back to the date.
    load(map({ 1: [upcoming(HOUR, 1.25 * HOUR, 1.5 * HOUR)] }));
    expect(text()).toBe('Starts in: 1h 0m 0s');
    store.dispatch(updateUpcomingMatchStatus());
    expect(text()).toBe('5 JAN 26');
  });
});

test('an empty record means three empty lists', () => {
  load({} as MatchMap);
  expect(store.getState().match).toMatchObject({
    list: { matches: map({}) },
    matchesLoading: false,
    error: null,
  });
});

test('a load that shows its loader empties both kinds of list', () => {
  // Loaded as joined matches, to show that the start clears these as well.
  load(map({ 1: [match(1)] }), true);
  store.dispatch(getListStarted());
  expect(store.getState().match).toMatchObject({
    list: { matches: map({}), mymatches: map({}) },
    matchesLoading: true,
    myMatchesLoading: true,
  });
});

test('only tabs that are to be shown become tabs', () => {
  const tabs = [
    { sportsType: 3, displayOption: true },
    { sportsType: 2, displayOption: false },
  ] as SportsTabInfo[];
  store.dispatch(setInitialSportsTabsData(tabs, 3));
  expect(store.getState().match).toMatchObject({
    sportsTabsInfo: [tabs[0]],
    sportsType: 3,
    defaultSportsType: 3,
  });
});

test('every tick turns the ticker over', () => {
  // A flag, not a number: two ticks in a row never leave the same value.
  const seen = [1, 2, 3].map(() => {
    store.dispatch(updateRunningTimers());
    return store.getState().timer.tickerCount;
  });
  expect(seen).toEqual([true, false, true]);
});
