/*
 * Checks what `routeChanged` dispatches at once, what it dispatches from its timer, and which
 * analytics events it queues. `follow` prepares a real store, makes one route change and counts
 * the dispatches on both sides of the timer.
 */
import { Screen } from '@/core/constants/Screen';
import { createAppStore } from '@/core/store/appStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { routeChanged } from './routeChange';

const { GENERIC, MATCHCENTER } = TaxonomyEvents;
const { CONTESTS, CONTEST_SECTION, MATCH_CENTER, PEXOCONTAINER } = Screen;
const back = [MATCHCENTER.T_CLICK_OF_BACK_INITIATOR];
const lobby = [MATCHCENTER.T_LOAD_OF_LOBBY, {}];
const changed = (previous: string | undefined, current: string) => [
  GENERIC.E_SCREEN_CHANGED,
  { previous, current },
];

const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
beforeEach(() => {
  // With fake timers the delayed part runs when `follow` says so, which lets the two counts be
  // told apart.
  jest.useFakeTimers();
  queue.mockClear();
});
afterEach(() => jest.useRealTimers());

const follow = (previous: string, current: string, { app = '', isVerbose = false } = {}) => {
  const store = createAppStore();
  const appConfigs = { sendCompleteCreateTeamTaxonomy: isVerbose };
  store.dispatch({ type: 'SET_CONFIG_DATA', payload: { zkData: { appConfigs } } });
  store.dispatch({ type: 'UPDATE_CURRENT_PEXO_APP', payload: { pexoBlock: app } });
  // Spied on after the two preparing dispatches, so they aren't counted.
  const dispatch = jest.spyOn(store, 'dispatch');
  routeChanged(previous, current, store);
  const atOnce = dispatch.mock.calls.length;
  jest.runAllTimers();
  return { atOnce, later: dispatch.mock.calls.length - atOnce, nav: store.getState().root.nav };
};

// The 3 are the joined contests, the contests and the teams. Coming from `CONTESTS` also counts as
// a click on back; coming from `CONTEST_SECTION` doesn't.
test.each([
  [CONTESTS, MATCH_CENTER, 3, [back, lobby]],
  [CONTEST_SECTION, MATCH_CENTER, 3, [lobby]],
  ['MyTeam', MATCH_CENTER, 0, [lobby]],
  [CONTESTS, 'MyJoinedContests', 0, []],
])('from %s to %s, %i slices are emptied a tick later', (previous, current, emptied, events) => {
  expect(follow(previous, current)).toEqual({
    atOnce: 1,
    later: emptied,
    nav: { prevRoute: previous, currentRoute: current },
  });
  expect(queue.mock.calls).toEqual(events);
});

// Neither case expects the event for loading the lobby, although the user arrives there: leaving
// the container ends the report early.
test.each([
  [
    'the quizzer is reported under its own name',
    { app: 'pexoQuizzer' },
    [changed('pexoQuizzer', MATCH_CENTER)],
  ],
  ['another page is not reported', { app: 'pexoBAFWV' }, []],
])('%s when it is left', (_, situation, events) => {
  follow(PEXOCONTAINER, MATCH_CENTER, situation);
  expect(queue.mock.calls).toEqual(events);
});

test('on request every change is reported, even within a route', () => {
  // The route stays the same, so no navigation is dispatched, yet the event is queued.
  expect(follow('MyTeam', 'MyTeam', { isVerbose: true }).atOnce).toBe(0);
  expect(queue.mock.calls).toEqual([changed('MyTeam', 'MyTeam')]);
});
