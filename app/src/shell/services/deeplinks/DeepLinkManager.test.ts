/*
 * Feeds links to `DeepLinkManager` the way the host, the lobby and the end of a session do, and
 * checks which screen, dialog or toast comes out. The store and the link session are real, while
 * navigation, the service and the native side are replaced. Before each test a user is logged in
 * and stands in the lobby, so `open` leads straight to a target. Tests about waiting call `start`
 * again, which takes the lobby away. Targets open in a microtask and may wait for a reply, so
 * `open` lets pending work finish before it returns.
 */
import { showGenericError } from '@/core/actions/errorActions';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { showModal } from '@/core/actions/pexoModalActions';
import { setCheckLoginResponse } from '@/core/actions/rootActions';
import { apiError, unreadableReply } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { Events } from '@/core/events';
import { createAppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy } from '../analytics/Taxonomy';
import { NativeCommunication } from '../native/NativeCommunication';
import { NavigationService } from '../navigation/NavigationService';
import { notifierEventWrapper, WebSocketEventWrapper } from '../sockets/sockets';
import { DeepLinkManager } from './DeepLinkManager';

jest.mock('@/core/constants/flavour', () => ({ HALVORO_BUNDLE: 'HALVORO', isPlaystoreBuild: false }));
jest.mock('../native/hostModules', () => ({ hostModules: { NativeCommunication: {} } }));

/**
 * This is the same object that the code under test imports, so setting `isPlaystoreBuild` on it
 * switches the flavour for one test. `beforeEach` puts it back.
 */
const flavour = jest.requireMock('@/core/constants/flavour');

const match = (matchId: number, matchSubStatus = 14) =>
  ({ matchId, matchStatus: 1, matchSubStatus, sportsType: 2 }) as never;
/**
 * The matches go under key 1, which is where the tests look for them in the store.
 */
const listOf = (...matches: never[]) => ({
  matches: { 1: matches, 2: [], 3: [] },
  systemTime: 1,
  sportsType: 2,
});

const api = {
  getContests: jest.fn(),
  getMatches: jest.fn(),
  getMatchesByPeerMatch: jest.fn(),
  checkNetworkConnection: jest.fn(),
};
const errorToast = jest.fn();
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
/**
 * Watched but not replaced: the real listeners still run.
 */
const emit = jest.spyOn(Events, 'emit');
const handleDeeplink = jest.fn();
let store = createAppStore();

/**
 * Contests open through an event and not through `navigate`, so the tests read the requested
 * screens from the recorded events.
 */
const opened = () => emit.mock.calls.filter(([name]) => name === 'navigate-contests').map(([, data]) => data);
/**
 * Moves the clock by nothing, which still lets promise chains finish. The timer that closes the
 * root modal after 1500 ms does not fire here.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);
const open = async (path: string, more: object = {}) => {
  DeepLinkManager.processDeeplink({ landingPageURL: `https://www.zorvani.example/${path}`, ...more });
  await settle();
};
/**
 * Logs user 5 in with no lobby yet. A payload counts as a link only if it has both an address and
 * a `source`; without one the session starts with no link, unless one was tapped at the login.
 */
const start = (payload?: object) =>
  DeepLinkManager.initialize({ store, errorToast, userId: 5, deeplinkData: { payload } });

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets the recorded calls but keeps implementations: `navigate` and `queue` stay silent, and
  // a reply set with `mockResolvedValue` stays as well.
  jest.clearAllMocks();
  flavour.isPlaystoreBuild = false;
  NativeCommunication.handleDeeplink = handleDeeplink;
  NativeCommunication.switchToTQApp = () => {};
  playApi(api);
  store = createAppStore();
  start();
  // Any truthy navigation tells the manager that the lobby has mounted. No link is waiting at this
  // point, so nothing opens.
  DeepLinkManager.processDeeplink(null, {});
});

test('a link waits for the lobby, is opened once, and a newer one takes its place', async () => {
  // Logging in again sets `hasLobby` back to false, so neither this link nor the next one can open
  // yet.
  start({ landingPageURL: 'https://x/lobby/vipLanding', source: 'sms' });
  DeepLinkManager.processDeeplink();
  await settle();
  await open('lobby/new_wallet');
  expect(navigate).not.toHaveBeenCalled();

  DeepLinkManager.processDeeplink(null, {});
  await settle();
  // The second visit to the lobby finds no link, because reaching the target has cleared it.
  // Otherwise the screen would open again at each return.
  DeepLinkManager.processDeeplink(null, {});
  await settle();
  expect(navigate.mock.calls).toEqual([['PromoCashExpiry']]);
});

test.each(['lobby/videoLibrary', 'lobby/gotorummy'])(
  '%s is followed once, not at each return to the lobby',
  async (path) => {
    start({ landingPageURL: `https://x/${path}`, source: 'sms' });
    DeepLinkManager.processDeeplink(null, {});
    await settle();
    queue.mockClear();
    DeepLinkManager.processDeeplink(null, {});
    await settle();
    // Even the report of a link is absent, since `processDeeplink` returns before it when no
    // address is waiting.
    expect(queue).not.toHaveBeenCalled();
  },
);

test('a link that comes when nobody is logged in opens nothing', async () => {
  DeepLinkManager.stop();
  await open('lobby/smartWin');
  await open('lobby/contests/8');
  expect([api.checkNetworkConnection.mock.calls, api.getMatchesByPeerMatch.mock.calls]).toEqual([[], []]);
});

describe('who logs in after somebody else', () => {
  const linkTo = (path: string) => ({ landingPageURL: `https://www.zorvani.example/${path}`, source: 'sms' });
  // Follows the order of a real login: the session first, then the lobby that sets waiting links
  // going.
  const enterLobby = async (handedOver?: object) => {
    start(handedOver);
    DeepLinkManager.processDeeplink(null, {});
    await settle();
  };

  /** Each leaves a link behind when the user goes. */
  test.each<[string, () => unknown]>([
    [
      'was handed over to them',
      () => {
        start(linkTo('lobby/vipLanding'));
        DeepLinkManager.stop();
      },
    ],
    [
      'has waited for their lobby',
      () => {
        start();
        DeepLinkManager.takeHostLink(linkTo('lobby/vipLanding'));
        DeepLinkManager.stop();
      },
    ],
    [
      'waits for the service',
      async () => {
        // This reply never comes, so the user leaves while the target is still waiting for the
        // service.
        api.getMatchesByPeerMatch.mockReturnValueOnce(new Promise(() => {}));
        await open('lobby/contests/8');
        DeepLinkManager.stop();
      },
    ],
    [
      'comes from a banner that they have just pressed',
      async () => {
        // `processDeeplink` stores a banner's link even after `stop`, but only `takeHostLink` also
        // keeps it as `tappedAtLogin`. The next `initialize` therefore overwrites it with null.
        DeepLinkManager.stop();
        await open('lobby/vipLanding');
      },
    ],
  ])('meets no link that %s', async (_, leave) => {
    await leave();
    // Some of the steps above report their own link, so only what is queued for the next user may
    // count. `navigate` is not cleared: nothing may have opened before either.
    queue.mockClear();
    await enterLobby();
    expect([navigate.mock.calls, opened(), queue.mock.calls]).toEqual([[], [], []]);
  });

  test.each([
    ['what has been tapped at the login, once', undefined, 'VipLanding'],
    ['what the host hands over, in its place', linkTo('lobby/new_wallet'), 'PromoCashExpiry'],
  ])('sees %s', async (_, handedOver, screen) => {
    DeepLinkManager.stop();
    // Nobody is logged in, so the link is kept as `tappedAtLogin`. The next `initialize` takes it
    // unless the host hands over a usable link, which goes first, and clears it in both cases.
    DeepLinkManager.takeHostLink(linkTo('lobby/vipLanding'));
    expect(navigate).not.toHaveBeenCalled();
    await enterLobby(handedOver);
    expect(navigate.mock.calls).toEqual([[screen]]);
    DeepLinkManager.stop();
    await enterLobby();
    expect(navigate).toHaveBeenCalledTimes(1);
  });
});

test.each([
  ['lobby/myAccount', { appUrl: 'pexoMyAccountWV', source: 'sms' }],
  ['lobby/requestWithdrawal', { appUrl: 'pexoWithdrawWV', source: 'sms' }],
  ['lobby/addcash', { appUrl: 'pexoAddCash', comingFromAddCash: true }],
  ['lobby/quizzer', { appUrl: 'pexoQuizzer', queryParams: { initiationPoint: 'deeplink' } }],
])('%s opens its page', async (path, page) => {
  await open(path, { source: 'sms' });
  expect(navigate.mock.calls).toEqual([['PexoContainer', expect.objectContaining(page)]]);
});

test('a link to poker hands over the cash that can be played with', async () => {
  // Answers at once with an empty text, so a caller that waits for success can go on. The second
  // argument is the payload as JSON, which is parsed below.
  const communicate = jest.fn((_name, _payload, onSuccess) => onSuccess?.(''));
  NativeCommunication.communicate = communicate;
  store.dispatch(setCheckLoginResponse({ userId: 5, cashBalance: 250 }));
  await open('lobby/gotopoker');
  expect(JSON.parse(communicate.mock.calls.at(-1)?.[1])).toMatchObject({ balance: 250, gameId: 'poker' });
});

test('a link closes what lies over the screen that it opens, and may come damaged', async () => {
  store.dispatch(showModal({ pexoAppUrl: 'pexoSmartWin' }));
  store.dispatch(showGenericError('Match closed'));
  // Neither `toString` nor `valueOf` can be called on this record, so turning it into a text or
  // number would throw. `readLink` drops such values from the plain fields before a target sees
  // them.
  const damaged = JSON.parse('{"toString":1,"valueOf":1}');
  await open('lobby/ticketStore/3', { source: damaged, referrerSource: damaged });
  expect(navigate.mock.calls).toEqual([
    ['PromotionsWebView', { data: { ticketId: 3, loadPromotionsView: false } }],
  ]);
  expect([store.getState().pexoModal.visible, store.getState().error.showGenericError]).toEqual([
    false,
    false,
  ]);
});

// The last column is the number of dialogs left. `footer` and `cancelButton` count as true when
// absent, so the bare question can be closed. Without a footer only a close icon makes that
// possible, and a footer without a cancel button does not.
test.each([
  ['a question', { modalData: {} }, 0],
  ['a message with a close icon', { modalData: {}, footer: false, closeIcon: true }, 0],
  ['an upgrade that must be made', { modalData: {}, footer: false }, 1],
  ['the question for a new login', { modalData: {}, cancelButton: false }, 1],
])('a link closes what the user could turn away from: %s', async (_, viewProps, left) => {
  const onClose = jest.fn();
  // With `VERY_HIGH` the dialog would stay whatever its props say, and the cases would prove
  // nothing about them.
  const { HIGH: priority } = ModalPriority;
  store.dispatch(showModalWithQueue({ modalType: ModalTypes.UIModal, priority, viewProps, onClose }));
  await open('lobby/vipLanding');
  // A dialog that is closed must also have its `onClose` called once, and one that stays must not:
  // 0 left means 1 call, 1 left means 0.
  expect([store.getState().appModals.modals.length, onClose.mock.calls.length]).toEqual([left, 1 - left]);
});

test('who comes back from rummy, or cannot go there, has the live connections again', async () => {
  const sockets = [WebSocketEventWrapper, notifierEventWrapper];
  const reopened = sockets.map((socket) => jest.spyOn(socket, 'reopen').mockImplementation(() => {}));
  const times = () => reopened.map((each) => each.mock.calls.length);
  store.dispatch(setCheckLoginResponse({ userId: 5 } as never));
  NativeCommunication.switchToTQApp = (_, onSuccess) => onSuccess();
  DeepLinkManager.switchToTQApp();
  await jest.advanceTimersByTimeAsync(1);
  // A switch that succeeds leaves both connections alone; they are reopened on the return. A
  // switch that fails reopens them without waiting for a return.
  expect(times()).toEqual([0, 0]);
  DeepLinkManager.returnFromTQApp();
  expect(times()).toEqual([1, 1]);
  NativeCommunication.switchToTQApp = (_, __, onFailure) => onFailure('not installed');
  DeepLinkManager.switchToTQApp();
  await jest.advanceTimersByTimeAsync(1);
  expect(times()).toEqual([2, 2]);
  store.dispatch(setCheckLoginResponse({ userId: 6 } as never));
  DeepLinkManager.returnFromTQApp();
  expect(times()).toEqual([2, 2]);
});

// The last two parts of the address are read as format and game: `100/7` gives game 7, while `5/7`
// gives null because 5 is not the format that names a game.
test.each([
  ['lobby/carrom/100/7', {}, { gameId: '7', isComingFromHVDeeplink: false }],
  ['lobby/carrom/5/7', { bundleType: 'HALVORO' }, { gameId: null, isComingFromHVDeeplink: true }],
  ['lobby/carrom/tournament/T1', {}, { trnId: 'T1', tab: 1 }],
])('%s opens carrom', async (path, more, params) => {
  await open(path, more);
  expect(navigate.mock.calls).toEqual([['CarromLobby', params]]);
});

test('the contests of a match in another list are loaded once and opened', async () => {
  api.getMatchesByPeerMatch.mockResolvedValue(listOf(match(8)));
  const reply = { matchId: 8, contests: [], userTeams: [] };
  api.getContests.mockResolvedValue(reply);
  await open('lobby/contests/8', { referrerSource: '1' });
  expect(api.getMatchesByPeerMatch).toHaveBeenCalledTimes(1);
  expect(opened()).toEqual([
    expect.objectContaining({ matchId: 8, screenToShow: 'ContestListLoading', sportsType: 2 }),
  ]);
  expect([store.getState().contests.referrerSource, errorToast.mock.calls]).toEqual([1, []]);

  // Match 8 is in the store by now, so the next link finds it there and the list is not loaded a
  // second time.
  store.dispatch({
    type: 'SET_EXPERIMENT_DATA',
    payload: { cre_exp_1: { data: { cre_experiment_1: '2' } } },
  });
  await open('lobby/private-contest/8');
  expect(api.getMatchesByPeerMatch).toHaveBeenCalledTimes(1);
  expect(opened()[1]).toMatchObject({ showPrivateContestScreen: true, screenToShow: 'ContestSectionView' });
});

// A refusal by the service is shown in its own words, an unreadable reply with a general text.
// Either way the contests stay closed and there is one toast.
test.each([
  [apiError(5, 'Match closed'), 'Match closed'],
  [unreadableReply(), 'Something went wrong! Our Team is looking into it.'],
])('contests that cannot be shown are explained: %#', async (reply, text) => {
  api.getMatchesByPeerMatch.mockResolvedValueOnce(listOf(match(8)));
  api.getContests.mockResolvedValueOnce(reply);
  await open('lobby/contests/8');
  expect([opened(), errorToast.mock.calls]).toEqual([[], [[text]]]);
});

test('a link whose match cannot be loaded is dropped, and no later list opens it', async () => {
  api.getMatchesByPeerMatch.mockResolvedValueOnce({ ErrorCode: 1, ErrorMessage: 'down' });
  // After the failed load the lobby's own list is fetched again, and match 3 shows that it has
  // arrived in the store.
  api.getMatches.mockResolvedValueOnce(listOf(match(3)));
  await open('lobby/contests/8');
  expect(store.getState().match.list.matches[1]).toEqual([match(3)]);
  // This list does hold match 8, which the dropped link had asked for, yet only the new link to
  // match 9 may be considered, and that opens nothing either.
  api.getMatchesByPeerMatch.mockResolvedValueOnce(listOf(match(8), match(9, 13)));
  await open('lobby/create-team/9');
  expect([opened(), navigate.mock.calls, errorToast.mock.calls]).toEqual([[], [], []]);

  // Match 10 is missing from a list that did load, so the user is told, in words that fit contests
  // or teams.
  api.getMatchesByPeerMatch.mockResolvedValue(listOf(match(8)));
  await open('lobby/contests/10');
  await open('lobby/create-team/10');
  expect(errorToast.mock.calls).toEqual([
    ['Deadline for this match is passed to join any contest.'],
    ['Deadline for this match is passed to create any team.'],
  ]);
});

test('the lobby gets its list back also when the user has gone on before the load fails', async () => {
  const front = jest.spyOn(NavigationService, 'frontKey').mockReturnValue('lobby');
  api.getMatches.mockResolvedValueOnce(listOf(match(3)));
  // The promise runs its callback at once, which swaps this empty function for the resolver. The
  // test then decides when the reply arrives.
  let answer = (_reply: object) => {};
  api.getMatchesByPeerMatch.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await open('lobby/contests/8');
  // The front screen differs from the one noted when the link was followed, so the target is off,
  // but the list must still be restored.
  front.mockReturnValue('wallet');
  answer(apiError(1, 'down'));
  await settle();
  expect(store.getState().match.list.matches[1]).toEqual([match(3)]);
  front.mockRestore();
});

test('contests that arrive after another link was followed stay closed', async () => {
  api.getMatchesByPeerMatch.mockResolvedValue(listOf(match(8)));
  let answer = (_reply: object) => {};
  api.getContests.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await open('lobby/contests/8');
  // Following a second link raises `lastTarget`, and the check that the first one holds fails when
  // its contests arrive.
  await open('lobby/vipLanding');
  answer({ matchId: 8, contests: [] });
  await settle();
  expect([opened(), navigate.mock.calls]).toEqual([[], [['VipLanding']]]);
});

test.each(['contests', 'create-team'])(
  'a link to %s that the end of a session has interrupted opens with the next one',
  async (path) => {
    const refusal = apiError(401, 'Please log in again');
    api.getMatchesByPeerMatch.mockImplementationOnce(async () => {
      // `pause` calls the target off but keeps the link, unlike `stop`. That is why `goOn(null)`
      // can open it again later.
      DeepLinkManager.pause();
      return refusal;
    });
    api.getMatches.mockResolvedValueOnce(refusal);
    await open(`lobby/${path}/8`);
    expect(errorToast).not.toHaveBeenCalled();
    api.getMatchesByPeerMatch.mockResolvedValue(listOf(match(8)));
    api.getContests.mockResolvedValue({ matchId: 8, contests: [], userTeams: [] });
    DeepLinkManager.goOn(null);
    await settle();
    // Counts both ways of opening, by event and by `navigate`, so that one assertion serves both
    // paths.
    expect(opened().length + navigate.mock.calls.length).toBe(1);

    DeepLinkManager.pause();
    // This link is stored during the pause, and the one handed to `goOn` then replaces it.
    await open('lobby/vipLanding');
    DeepLinkManager.goOn({ payload: { landingPageURL: 'https://x/lobby/new_wallet', source: 'sms' } });
    await settle();
    expect(navigate.mock.calls.at(-1)).toEqual(['PromoCashExpiry']);
  },
);

test('whoever has gone on to another screen is not taken away from there', async () => {
  const front = jest.spyOn(NavigationService, 'frontKey').mockReturnValue('lobby');
  api.getMatchesByPeerMatch.mockResolvedValue(listOf(match(8)));
  let answer = (_reply: object) => {};
  api.getContests.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await open('lobby/contests/8');
  front.mockReturnValue('my teams');
  answer({ matchId: 8, contests: [] });
  await settle();
  // Back in the lobby, a link that was still stored would load its contests again. One call in all
  // shows that it was dropped.
  DeepLinkManager.processDeeplink(null, {});
  await settle();
  expect([opened(), api.getContests.mock.calls.length]).toEqual([[], 1]);

  api.checkNetworkConnection.mockResolvedValueOnce({});
  DeepLinkManager.navigateToScratchCard('BAR', 3);
  // The card was asked for from another screen, so the return to the lobby before the reply keeps
  // it closed.
  front.mockReturnValue('lobby');
  await settle();
  expect(store.getState().pexoModal.visible).toBe(false);
  front.mockRestore();
});

// What counts is the real host of a secure address: text before an `@` is not part of the host,
// and a known name followed by further labels belongs to another one.
test.each([
  ['https://m.tavrelo.example/play?x=1', 1],
  ['http://m.tavrelo.example/play', 0],
  ['https://evil.example/tavrelo', 0],
  ['https://m.tavrelo.example@evil.example/', 0],
  ['https://m.tavrelo.example.evil.example/', 0],
  ['intent://tavrelo', 0],
])('%s reaches the host %s times', async (landingPageURL, times) => {
  DeepLinkManager.processDeeplink({ landingPageURL, zoneType: 'TOP' });
  // No waiting is needed, as such a link goes to the host directly and not through the microtask.
  // Lacking a `source`, it is passed on with its `zoneType`.
  expect(handleDeeplink.mock.calls).toEqual(
    times ? [[JSON.stringify({ url: landingPageURL, source: 'TOP' })]] : [],
  );
});

test('the scratch card opens only while the service can be reached', async () => {
  // The error has an empty message, so a fixed text about the network is shown in its place.
  api.checkNetworkConnection.mockResolvedValueOnce({ errorCode: 1, errorMessage: '' });
  DeepLinkManager.navigateToScratchCard('BAR', 3);
  await settle();
  expect([store.getState().pexoModal.visible, store.getState().error.errorMsg]).toEqual([
    false,
    'Network Error! Please check your internet connection',
  ]);
  api.checkNetworkConnection.mockResolvedValueOnce({});
  DeepLinkManager.navigateToScratchCard('BAR', 3);
  await settle();
  expect(store.getState().pexoModal).toMatchObject({
    pexoAppUrl: 'pexoSmartWin',
    queryParams: { initiationPoint: 'BAR', cpto: 3 },
  });
});

test('the store flavour opens no link, and still its leaderboards', async () => {
  flavour.isPlaystoreBuild = true;
  queue.mockClear();
  await open('lobby/vipLanding');
  expect([navigate.mock.calls, queue.mock.calls]).toEqual([[], []]);
  // These calls come from within the client and skip `processDeeplink`, the place where the store
  // flavour turns links away.
  DeepLinkManager.navigateToLeaderboardPage({ lbId: 4, initPoint: 'lobby', sportsType: 1 });
  DeepLinkManager.navigateToLeaderboardPage({ seriesId: 6 });
  expect(navigate.mock.calls).toEqual([
    ['LeaderboardPage', { lbId: 4, initPoint: 'lobby', sportsType: 1 }],
    ['SeriesLeaderboard', { seriesId: 6 }],
  ]);
});
