/*
 * Checks which deep link operation each action leads to, and with what arguments. The manager is
 * replaced by mock functions, and a helper lists their calls as name and arguments, so a case also
 * fails when an extra operation is called. The last test leaves the action handler aside and
 * follows navigation events to the listeners that are attached for a user.
 */
import { attachDeepLinkListeners } from '@/components/Lobby/attachDeepLinkListeners';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { setKnownRoutes } from '@/shell/services/navigation/NavigationService';
import { handleAction } from './handleAction';

/**
 * Jest lifts the mock calls above this line, so it gets the same object that the handler reads.
 * Changing its flag therefore switches the flavour within a test.
 */
const flavour = jest.requireMock('@/core/constants/flavour');
jest.mock('@/core/constants/flavour', () => ({ isPlaystoreBuild: false }));
jest.mock('@/shell/services/deeplinks/DeepLinkManager', () => ({
  DeepLinkManager: {
    triggerAddCash: jest.fn(),
    switchToTQApp: jest.fn(),
    navigateToInviteContest: jest.fn(),
    navigateToContestScreen: jest.fn(),
    processDeeplink: jest.fn(),
  },
}));

/**
 * The list goes by operation, not by time. A contest opened once gives
 * [['navigateToContestScreen', { matchId: 41 }]].
 */
const called = () =>
  Object.entries(DeepLinkManager).flatMap(([name, operation]) =>
    (operation as jest.Mock).mock.calls.map((args) => [name, ...args]),
  );

beforeEach(() => {
  jest.clearAllMocks();
  // Clearing the mocks forgets their calls but not this plain field, which the flavour test leaves
  // true.
  flavour.isPlaystoreBuild = false;
});

const page = 'https://www.zorvani.example/promotions';
const contest = 'https://www.zorvani.example/lobby/contests/77';

// Each row holds the action, the entry, the address and the single call expected; an empty list
// means that nothing may be called. A payload replaces the address instead of joining it, an entry
// without an id counts as 0, and action names are case-sensitive.
test.each<[string, object | undefined, string | undefined, unknown[]]>([
  ['ADDCASH', {}, undefined, ['triggerAddCash']],
  ['GOTOTQ', {}, undefined, ['switchToTQApp']],
  ['INVITECONTEST', {}, undefined, ['navigateToInviteContest']],
  [
    'navigate-contests',
    { payload: { matchId: '41' } },
    undefined,
    ['navigateToContestScreen', { matchId: 41 }],
  ],
  ['navigate-contests', {}, undefined, []],
  ['navigate-contests', { payload: { matchId: 'next' } }, page, []],
  [
    'DEEPLINK',
    { id: 9 },
    page,
    ['processDeeplink', { landingPageURL: page, source: 'event-overlay', zoneType: 'Z', id: 9 }],
  ],
  [
    'DEEPLINK',
    { id: 9, payload: { source: 's' } },
    page,
    ['processDeeplink', { source: 's', zoneType: 'Z', id: 9 }],
  ],
  [
    'DEEPLINK',
    undefined,
    page,
    ['processDeeplink', { landingPageURL: page, source: 'event-overlay', zoneType: 'Z', id: 0 }],
  ],
  ['DEEPLINK', { id: 9 }, undefined, []],
  ['deeplink', { id: 9 }, page, []],
])('%s of %j with %s', (action, item, url, expected) => {
  handleAction(action, item, url, 'Z');
  expect(called()).toEqual(expected.length ? [expected] : []);
});

// The entry has no payload, so the 77 can only come from the path of the address.
test('a banner names its match by its address too', () => {
  handleAction('navigate-contests', {}, contest, 'Z');
  const [, target] = called()[0] ?? [];
  expect(target).toEqual({ matchId: 77 });
});

test('the store flavour opens nothing', () => {
  flavour.isPlaystoreBuild = true;
  handleAction('ADDCASH');
  handleAction('DEEPLINK', { id: 1 }, page, 'Z');
  expect(called()).toEqual([]);
});

// The first listeners are detached at once by the function that attaching returns, so only the
// second navigation may hear the events. The screen missing from the known routes must not be
// navigated to.
test('a link opens once, for the user who is there', () => {
  setKnownRoutes(['InviteCode', 'Contests']);
  const [gone, here] = [{ navigate: jest.fn() }, { navigate: jest.fn() }];
  attachDeepLinkListeners(gone)();
  attachDeepLinkListeners(here);
  Events.emit(EventNames.NAVIGATE_TO_INVITE_CODE, { invitecode: 5 });
  Events.emit(EventNames.NAVIGATETOCONTEST, { screenToShow: 'Contests', matchId: 1 });
  Events.emit(EventNames.NAVIGATETOCONTEST, { screenToShow: 'NotBuilt', matchId: 1 });
  expect(gone.navigate).not.toHaveBeenCalled();
  expect(here.navigate.mock.calls).toEqual([
    ['InviteCode', { data: { invitecode: 5 } }],
    ['Contests', { screenToShow: 'Contests', matchId: 1 }],
  ]);
});
