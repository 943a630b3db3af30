/*
 * Drives `StartupController` from its first question to the host through login, logout and renewed
 * sessions, with a real store and scripted answers. Host, service, registration and sockets note
 * in the shared `steps` what they are asked, so tests can compare the order of events.
 * `beforeEach` resets steps and answers and sets fake timers; a test then changes the answers it
 * is about and advances the time itself, which is how limits of waiting are measured. `logIn`
 * brings a client into the lobby and empties `steps`, and `renew` leads on from there to an ended
 * session.
 */
import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { storedSecurely } from '@kestrinauth/testing/memoryStores';
import { AxiosError, type AxiosResponse } from 'axios';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { setBundleType, setInitNotifier } from '@/core/actions/rootActions';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { playApi } from '@/core/api/testing/playApi';
import { AsyncKeys } from '@/core/constants/AsyncKeys';
import { Events as EventNames } from '@/core/constants/Events';
import { Notifier } from '@/core/constants/Notifier';
import { Events } from '@/core/events';
import { handleNotifierMessage } from '@/core/notifier/handleNotifierMessage';
import type { CheckLoginResponse } from '@/core/records/login';
import { createAppStore } from '@/core/store/appStore';
import { ModalTypes } from '@/core/store/modalTypes';
import { selectSessionId } from '@/core/store/selectors/user';
import { REQUIRED_URL_KEYS } from '@/core/urls/UrlRegistry';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import type { HostAnswer } from '@/shell/services/native/hostRequest';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { notifierEventWrapper, WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import type { UIModalProps } from '@/ui/dialogs/UIModal';
import { StartupController } from './StartupController';

jest.mock('@/core/constants/flavour', () => ({ isPlaystoreBuild: false }));
jest.mock('@/core/platformName', () => ({
  isAndroid: () => true,
  isIOS: () => false,
  platformName: () => 'android',
}));
// The login package's secure storage becomes a map in memory, the same one that tests read as
// `storedSecurely`.
jest.mock('@kestrinauth/storage/secureStore', () => jest.requireActual('@kestrinauth/testing/memoryStores'));
jest.mock('./saveImage', () => ({ saveImage: async () => true }));
// Jest lifts this call above the declaration of `mockHost`. That works because the arrows look it
// up when they are called, and because Jest lets a factory use outer names that begin with "mock".
jest.mock('@/shell/services/native/hostRequest', () => ({
  hostRequest: (name: string) => mockHost(name),
  tellHost: (name: string) => void mockHost(name),
}));

const HOST = 'https://m.tavrelo.example/';
const USER = {
  userId: 5,
  ssid: 'session',
  loginId: 'Asha',
  cashBalance: 10,
  edsNotifierUrl: 'ws://eds',
} as CheckLoginResponse;
const LINK = { landingPageURL: 'https://www.zorvani.example/lobby/vipLanding', source: 'sms' };
/**
 * Built from the required keys themselves, so the document stays complete when a key is added to
 * that list.
 */
const apiUrls = Object.fromEntries(REQUIRED_URL_KEYS.map((key) => [key, `https://service/${key}`]));
const document = (urls: object = apiUrls) => ({ fantasyAppConfig: { apiUrls: urls } });

/** What has been asked of the host and of the service, in order. */
let steps: string[] = [];
/**
 * Keyed by the name of the host request. A name that isn't here is answered at once with success
 * and no values, so a test lists just what differs.
 */
let answers: Record<string, HostAnswer | Promise<HostAnswer>> = {};
/** The service says that nobody is logged in. */
let refuseUser = () => {};
/** Gives what happens when the service refuses that request. */
let askService: () => (() => void) | undefined = () => undefined;
const refused: HostAnswer = { ok: false, error: 'refused' };
/**
 * Never settles, so whoever awaits it gets on through a time limit of their own. `refused` is the
 * other bad case, an answer that comes at once.
 */
const silence = new Promise<HostAnswer>(() => {});
const saying = (...values: unknown[]): HostAnswer => ({ ok: true, values });
const mockHost = async (name: string) => {
  // Noted before the answer is awaited, so a request that stays unanswered appears in `steps` as
  // well.
  steps.push(name);
  return answers[name] ?? saying();
};

const service = {
  getZKConfig: jest.fn(),
  getVBEExperimentData: jest.fn(),
  logout: jest.fn(),
  // Leaves no entry in `steps`, so the expected lists don't mention it.
  getAccountBalance: async () => undefined,
};

/**
 * Store and controller are new for each client, but sockets, storage and `DeepLinkManager` belong
 * to their modules and are shared by the clients of this file.
 */
function setUp() {
  const store = createAppStore();
  const controller = new StartupController(store);
  return { store, controller, isKnown: () => store.getState().root.VBEExperimentDataFetched };
}

/**
 * The delay runs on the fake clock: without `advanceTimersByTimeAsync` the answer never comes.
 */
const answerAfter = <Answer>(time: number, answer: Answer) =>
  new Promise<Answer>((resolve) => setTimeout(() => resolve(answer), time));

/** Lets everything that has been answered take its course. */
const settle = () => jest.advanceTimersByTimeAsync(0);

async function logIn() {
  const client = setUp();
  await client.controller.start();
  await client.controller.navigateToLobby(USER);
  await settle();
  // What the login has asked for is forgotten here, so later lists begin with what the test itself
  // causes.
  steps = [];
  return client;
}

beforeEach(() => {
  jest.useFakeTimers();
  steps = [];
  // The values in order, as the tests below use them: user comes from the sibling, sibling has
  // ended the session, user agent, configuration as text, login as text, host address. Here both
  // flags are false, which is the usual start.
  answers = { DECIDE_SWITCH: saying(false, false, 'agent', '', '', HOST) };
  const asked =
    (name: string, reply: unknown) =>
    async (..._: unknown[]) => {
      steps.push(name);
      return reply;
    };
  service.getZKConfig.mockImplementation(asked('configuration', { data: document(), headers: {} }));
  service.getVBEExperimentData.mockImplementation(asked('experiments', { feature: {} }));
  service.logout.mockImplementation(asked('logout', {}));
  playApi(service);
  // `watchSession` is called when a request is sent and returns what to do if that request is
  // refused. `askService` therefore stands for sending and its result for the refusal, so a test
  // can let time or a new login pass between the two; `refuseUser` does both at once.
  jest.spyOn(ApiWrapper, 'registerApp').mockImplementation(({ hostName, watchSession }) => {
    steps.push(hostName);
    askService = () => watchSession?.();
    refuseUser = () => askService()?.();
  });
  jest.spyOn(Taxonomy, 'initializeTaxonomy').mockImplementation(() => {});
  for (const [name, socket] of [
    ['main', WebSocketEventWrapper],
    ['notifier', notifierEventWrapper],
  ] as const) {
    // Leaves entries such as 'main session' or 'notifier next', so a list shows which connection
    // opened and for which session.
    jest.spyOn(socket, 'init').mockImplementation((_, session) => void steps.push(`${name} ${session}`));
    jest.spyOn(socket, 'disconnectSockets').mockImplementation(() => void steps.push(`${name} closed`));
  }
});
afterEach(() => jest.useRealTimers());

test('the usual start asks for configuration and experiments side by side, then for the location', async () => {
  // A refused location doesn't hold up the start: 'INIT_ATTRIBUTION' still follows and the client
  // counts as loaded.
  answers.PERMISSION = refused;
  const { controller, isKnown } = setUp();
  await controller.start();
  await settle();
  expect(steps).toEqual([
    'DECIDE_SWITCH',
    'https://www.zorvani.example',
    'configuration',
    'experiments',
    'INIT_ZK_N_LOAD_SO',
    'PERMISSION',
    'INIT_ATTRIBUTION',
  ]);
  expect([isKnown(), controller.getState().isLoaded]).toEqual([true, true]);
});

test.each([
  ['refuses', refused],
  ['never answers', silence],
])('a host that %s leaves the usual road, with the address of the build', async (_, answer) => {
  answers.DECIDE_SWITCH = answer;
  const { controller } = setUp();
  const start = controller.start();
  // Longer than the controller waits for a silent host. For the refusing host the time makes no
  // difference.
  await jest.advanceTimersByTimeAsync(4_000);
  await start;
  expect(steps).toContain('configuration');
  // The user agent isn't the 'agent' of the scripted answer, since that answer never arrived.
  expect(controller.getState()).toMatchObject({ isLoaded: true, userAgent: 'lumbrel android' });
});

/**
 * One required address is taken out and the rest kept, which is enough to make the configuration
 * unusable.
 */
const { kycWV, ...incomplete } = apiUrls;
/**
 * Carries a response, unlike the two other errors in the table. That is the difference between a
 * service that said no, 'Something went wrong', and one that wasn't reached, 'Please connect to
 * the Internet and try again'.
 */
const refusal = (status: number) =>
  new AxiosError(`Request failed with status code ${status}`, undefined, undefined, undefined, {
    status,
  } as AxiosResponse);
test.each([
  ['lacks an address', { data: document(incomplete) }, 'Something went wrong'],
  ['has no fantasy part', { data: {} }, 'Something went wrong'],
  ['is a page of somebody else', { data: '<html>' }, 'Something went wrong'],
  ['cannot be fetched', new AxiosError('Network Error'), 'Please connect to the Internet and try again'],
  ['never comes', new AxiosError('timeout of 9ms exceeded'), 'Please connect to the Internet and try again'],
  ['is refused', refusal(503), 'Something went wrong'],
])('a configuration that %s says so, and trying again works', async (_, reply, failure) => {
  // Holds for one call: the retry further down gets the good configuration from `beforeEach`
  // again.
  service.getZKConfig.mockImplementationOnce(async () => {
    if (reply instanceof Error) throw reply;
    return reply;
  });
  const { controller } = setUp();
  await controller.start();
  await settle();
  expect(controller.getState()).toMatchObject({ failure, isLoaded: false });
  await controller.retry();
  await settle();
  expect(controller.getState()).toMatchObject({ failure: null, isLoaded: true });
});

test('a permission dialog that nobody answers delays the login, and no more', async () => {
  answers.PERMISSION = silence;
  const { controller } = setUp();
  await controller.start();
  // 14,900 ms is still too early and 15,100 ms is enough, so the wait for the dialog ends at about
  // fifteen seconds.
  await jest.advanceTimersByTimeAsync(14_900);
  expect(controller.getState().isLoaded).toBe(false);
  await jest.advanceTimersByTimeAsync(200);
  expect(controller.getState().isLoaded).toBe(true);
});

test('while the service is down only its host page shows', async () => {
  service.getZKConfig.mockResolvedValueOnce({ data: document(), headers: { downtime: 'is true now' } });
  const { controller } = setUp();
  await controller.start();
  expect(steps.at(-1)).toBe('DOWNTIME');
  // Downtime is no failure: `failure` stays null, so `StartupContainer` doesn't offer its page for
  // trying again.
  expect(controller.getState()).toMatchObject({ failure: null, isLoaded: false });
});

test('an empty answer about experiments counts at once, a missing one after eight seconds', async () => {
  // `{}` is an answer without features and settles the question. The promise further down never
  // settles, so there the limit has to: 7,900 ms isn't enough, 8,100 ms is.
  service.getVBEExperimentData.mockResolvedValueOnce({});
  const first = setUp();
  await first.controller.start();
  await settle();
  expect(first.isKnown()).toBe(true);

  service.getVBEExperimentData.mockReturnValueOnce(new Promise(() => {}));
  const second = setUp();
  await second.controller.start();
  await jest.advanceTimersByTimeAsync(7_900);
  expect(second.isKnown()).toBe(false);
  await jest.advanceTimersByTimeAsync(200);
  expect(second.isKnown()).toBe(true);
});

test('who comes from the sibling app is in the lobby without a configuration request', async () => {
  const config = JSON.stringify(document().fantasyAppConfig);
  // The first flag is true and both texts are filled, so configuration and login come from the
  // sibling and the service needn't be asked.
  answers.DECIDE_SWITCH = saying(true, false, 'agent', config, JSON.stringify(USER), HOST);
  const { controller } = setUp();
  await controller.start();
  expect(steps).not.toContain('configuration');
  expect(controller.getState()).toMatchObject({ session: 'inside', userAgent: 'agent' });
  expect(JSON.parse(controller.getState().configDataString)).toMatchObject({
    ssid: 'session',
    hmsData: null,
  });
});

test('who comes from the sibling app finds neither the login nor the texts of whoever was here before', async () => {
  // One entry from the ordinary storage and one from the secure one, because both have to be
  // cleared for a new user.
  const kept = async () => [
    await keyValueStore.getItem(AsyncKeys.ADDRESS_FORM_CACHE_DATA),
    storedSecurely.get(AsyncKeys.PASSWORD),
  ];
  const client = await logIn();
  // Tells whose data lies in the storage. The user 5 who comes over finds it untouched; for 6 both
  // entries are gone.
  await keyValueStore.setItem(AsyncKeys.USER_ID, '5');
  await keyValueStore.setItem(AsyncKeys.ADDRESS_FORM_CACHE_DATA, 'my street');
  storedSecurely.set(AsyncKeys.PASSWORD, 'secret');
  const config = JSON.stringify(document().fantasyAppConfig);
  const comeOver = async (userId: number) => {
    const login = JSON.stringify({ ...USER, userId });
    answers.DECIDE_SWITCH = saying(true, false, 'agent', config, login, HOST);
    // The same controller starts again, as when the sibling sends a user to a client that is
    // already running.
    await client.controller.start();
    await settle();
  };
  await comeOver(5);
  expect(await kept()).toEqual(['my street', 'secret']);
  await comeOver(6);
  expect(await kept()).toEqual([null, undefined]);
});

test.each([true, false])(
  'a sibling that ends the session leaves no credential (readable: %s)',
  async (readable) => {
    storedSecurely.set(AsyncKeys.PASSWORD, 'secret');
    // '{' can't be parsed. The credential has to go even then, though `isTQLogout` stays false and
    // the client loads only after a retry.
    const config = readable ? JSON.stringify(document().fantasyAppConfig) : '{';
    answers.DECIDE_SWITCH = saying(false, true, 'agent', config, '', HOST);
    const { controller } = setUp();
    await controller.start();
    await settle();
    expect(storedSecurely.size).toBe(0);
    expect(controller.getState()).toMatchObject({ session: 'login', isTQLogout: readable });
    if (readable) return;
    await controller.retry();
    await settle();
    expect(controller.getState().isLoaded).toBe(true);
  },
);

// Whatever is wrong with the link, the login gets `{}` in its place. The damaged one is cut off in
// the middle of its JSON.
test.each([
  ['no link', refused, {}],
  ['no answer', silence, {}],
  ['a damaged link', saying('{"payload', '', 'ftprimary'), {}],
  ['a link', saying('{"payload":1}', '', ''), { payload: 1 }],
])('a login goes on with %s', async (_, answer, deeplinkData) => {
  answers.PROCESS_DEEP_LINK = answer;
  const { controller, store } = setUp();
  await controller.start();
  const handOver = controller.navigateToLobby(USER);
  // Lets the wait for a silent host run out. The other rows have their answer already.
  await jest.advanceTimersByTimeAsync(4_000);
  await handOver;
  expect(JSON.parse(controller.getState().configDataString)).toMatchObject({ deeplinkData });
  expect(store.getState().root.checkLoginResp).toEqual(USER);
  // The connection for promotional zones is the last step of a hand-over, after the link has been
  // asked for.
  expect(steps.at(-1)).toBe('notifier session');
});

test('a hand-over that is overtaken by a logout does not open the lobby', async () => {
  let answer = (_: HostAnswer) => {};
  // The test keeps the resolver, so the host answers exactly when the logout is already over.
  answers.PROCESS_DEEP_LINK = new Promise((resolve) => {
    answer = resolve;
  });
  const { controller } = setUp();
  await controller.start();
  const handOver = controller.navigateToLobby(USER);
  // The hand-over still waits for its link here. When it wakes up it has to notice that its user
  // is gone, or it would set the session to 'inside'.
  await controller.logout();
  answer(saying());
  await handOver;
  expect(controller.getState().session).toBe('login');
});

test('a logout closes the connections, then ends the session on the phone and at the service', async () => {
  const { controller, store } = await logIn();
  // The store is reset before the logout, and still the service has to be told which session ends:
  // 'session', as checked below.
  store.dispatch({ type: ActionTypes.RESET_STORE });
  service.logout.mockImplementationOnce(() => {
    steps.push('logout');
    return new Promise(() => {});
  });
  const end = controller.logout();
  // The second call while the first is under way adds nothing: each name stands once in the list
  // below.
  void controller.logout();
  // The service never answers this logout. At 1,900 ms the session is still 'leaving'; by 2,100 ms
  // the client has stopped waiting and shows the login.
  await jest.advanceTimersByTimeAsync(1_900);
  expect(steps).toEqual(['notifier closed', 'main closed', 'REMOVE_LOGGED_IN_DATA', 'logout']);
  expect(controller.getState()).toMatchObject({ session: 'leaving' });
  await jest.advanceTimersByTimeAsync(200);
  await end;
  expect(service.logout).toHaveBeenLastCalledWith('session');
  // The experiments are asked for anew after the logout, for whoever logs in next.
  expect(steps.at(-1)).toBe('experiments');
  expect(controller.getState()).toMatchObject({ session: 'login', hasLoggedOutOnce: true });
});

test('a link that comes while the logout is under way does not reach the next user', async () => {
  const open = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
  const { controller, store } = await logIn();
  // Does what the lobby does for links when it opens: it takes up the manager, then lets it work
  // on whatever link is waiting.
  const enterLobby = async () => {
    DeepLinkManager.initialize({ store, errorToast: () => {} });
    DeepLinkManager.processDeeplink(null, {});
    await settle();
  };
  await enterLobby();
  let answer = (_: HostAnswer) => {};
  answers.REMOVE_LOGGED_IN_DATA = new Promise((resolve) => {
    answer = resolve;
  });
  const end = controller.logout();
  // The root is gone before the host has answered.
  DeepLinkManager.stop();
  // Arrives while no lobby is there to open it, so it would wait for the next one. The end of the
  // logout has to drop it.
  DeepLinkManager.takeHostLink(LINK);
  answer(saying());
  await end;
  await enterLobby();
  expect(open).not.toHaveBeenCalled();

  // The same steps without a logout do open the page. This shows that the silence before came from
  // the logout and not from an unusable link.
  DeepLinkManager.stop();
  DeepLinkManager.takeHostLink(LINK);
  await enterLobby();
  expect(open.mock.calls).toEqual([['VipLanding']]);
});

test('a host that finds its connection again during a logout opens none for the one who leaves', async () => {
  const { controller, store } = await logIn();
  store.dispatch(setInitNotifier(true));
  const end = controller.logout();
  controller.reconnect();
  await end;
  // The space before 'session' matters: it finds 'main session' and 'notifier session', the marks
  // of an opened connection.
  expect(steps.filter((step) => step.endsWith(' session'))).toEqual([]);
  expect(store.getState().root.initNotifier).toBeFalsy();
});

test.each([
  ['keeps the session', refused],
  ['never answers', silence],
])('when the host %s, its user stays, connected and known', async (_, answer) => {
  // This link has been used at the login. The user who stays gets `{}` afterwards, so that it
  // isn't opened a second time.
  answers.PROCESS_DEEP_LINK = saying(JSON.stringify({ payload: LINK }));
  const { controller, store, isKnown } = await logIn();
  answers.REMOVE_LOGGED_IN_DATA = answer;
  store.dispatch({ type: ActionTypes.RESET_STORE });
  const end = controller.logout();
  await jest.advanceTimersByTimeAsync(4_000);
  await end;
  // The connections close before the host is asked, so they have to be opened again when it
  // doesn't agree. 'logout' is absent: the service isn't told of a logout that didn't happen.
  expect(steps).toEqual([
    'notifier closed',
    'main closed',
    'REMOVE_LOGGED_IN_DATA',
    'main session',
    'notifier session',
    'experiments',
  ]);
  expect([controller.getState().session, isKnown()]).toEqual(['inside', true]);
  expect(JSON.parse(controller.getState().configDataString)).toMatchObject({
    ssid: 'session',
    deeplinkData: {},
  });
  expect(controller.getState().configDataString).not.toContain(LINK.landingPageURL);
  expect(store.getState().root.checkLoginResp).toEqual(USER);
});

test('after a logout that the host has ignored, the next user still gets in', async () => {
  answers.REMOVE_LOGGED_IN_DATA = silence;
  const { controller } = setUp();
  await controller.start();
  void controller.logout();
  // Time enough for the unanswered logout to be given up; were it still under way, it could
  // overtake the new login.
  await jest.advanceTimersByTimeAsync(5_000);
  await controller.navigateToLobby(USER);
  expect(controller.getState().session).toBe('inside');
});

test('a session that the sibling ends leaves nothing in the store, once the host has agreed', async () => {
  const { controller, store } = await logIn();
  const fill = () => {
    store.dispatch(setBundleType({ bundleType: 'of the user' }));
    store.dispatch({ type: ActionTypes.UPDATE_BUNDLE_DATA, payload: { bundleId: 1 } });
    store.dispatch({ type: ActionTypes.SET_ACCOUNT_BALANCE, payload: { cashBalance: 7 } });
  };
  const left = () => [store.getState().root.bundleType, store.getState().bundle];
  // Taken before `fill`, as the measure for an emptied store.
  const empty = left();
  fill();
  // First the host refuses, and the user's bundle and balance must survive. Then it agrees, and
  // the same call empties the store.
  answers.REMOVE_LOGGED_IN_DATA = refused;
  await controller.tqLogout();
  expect(left()).not.toEqual(empty);
  expect(store.getState().root.accountBalance?.cashBalance).toBe(7);
  answers.REMOVE_LOGGED_IN_DATA = saying();
  await controller.tqLogout();
  expect(left()).toEqual(empty);
  expect(controller.getState()).toMatchObject({ session: 'login', isTQLogout: true });
});

test('what the host hands over while a logout is under way does not meet the next user', async () => {
  const { controller, store } = await logIn();
  const { zones } = store.getState().notifier;
  const message = {
    zoneDataList: [{ zone: Notifier.android.challengeWon, dataList: [{ id: 1, message: '{"amount":66}' }] }],
  };
  // The message arrives while the service is being told, thus after the host has agreed. Its
  // challenge must not be left among the zones at the end.
  service.logout.mockImplementationOnce(async () =>
    handleNotifierMessage({ ...message, OS: 'android' }, store.dispatch),
  );
  await controller.logout();
  expect(service.logout).toHaveBeenCalled();
  expect(store.getState().notifier.zones).toEqual(zones);
});

describe('a window that has closed', () => {
  // In the first row the window closes during the wait for the host, in the second during the wait
  // for the configuration.
  test.each([
    ['the host', 1_000, 0],
    ['the configuration', 0, 1_000],
  ])('starts nothing more when %s answers late', async (_, hostTakes, serviceTakes) => {
    answers.DECIDE_SWITCH = answerAfter(hostTakes, saying(false, false, 'agent', '', '', HOST));
    service.getZKConfig.mockReturnValue(answerAfter(serviceTakes, { data: document(), headers: {} }));
    // Stays open so that just the eight-second limit could make the experiments known. The ten
    // seconds further down go past it, so `stop` has to call that limit off as well.
    service.getVBEExperimentData.mockReturnValue(new Promise(() => {}));
    const { controller, isKnown } = setUp();
    const starting = controller.start();
    await settle();
    controller.stop();
    steps = [];
    await jest.advanceTimersByTimeAsync(10_000);
    await starting;
    expect([steps, isKnown()]).toEqual([[], false]);
  });

  // `begin` runs before the window closes, and `end` gets its result afterwards. In the first row
  // that result is the refusal of a request sent earlier; in the others nothing is left to do but
  // let time pass.
  test.each([
    ['a refused request', () => askService(), (refuse: unknown) => (refuse as () => void)()],
    [
      'a logout that the host never answers',
      ({ controller }: ReturnType<typeof setUp>) => {
        answers.REMOVE_LOGGED_IN_DATA = silence;
        return controller.logout();
      },
      () => {},
    ],
    [
      'a logout that the service is slow to answer',
      ({ controller }: ReturnType<typeof setUp>) => {
        service.logout.mockReturnValueOnce(new Promise(() => {}));
        return controller.logout();
      },
      () => {},
    ],
  ])('leaves the next one alone: %s', async (_, begin, end) => {
    const client = await logIn();
    const { store } = client;
    const underWay = begin(client);
    await settle();
    client.controller.stop();
    // Written after `stop`, as a next window on the same store would do. Late work of the old
    // controller must neither clear it nor open a dialog.
    store.dispatch(setBundleType({ bundleType: 'of the next' }));
    steps = [];
    end(underWay);
    await jest.advanceTimersByTimeAsync(5_000);
    expect(steps).toEqual([]);
    expect(store.getState().appModals.modals).toEqual([]);
    expect(store.getState().root.bundleType).toBe('of the next');
  });
});

describe('when the session has ended', () => {
  /** "OK" below "Please log in again". */
  function readQuestion({ store }: ReturnType<typeof setUp>) {
    // Fails unless exactly one dialog is open, so it also shows that several refusals ask the user
    // once. Confirming it is what starts the renewal.
    const [question, ...others] = store.getState().appModals.modals;
    expect([question?.modalType, others]).toEqual([ModalTypes.LogInAgain, []]);
    (question?.viewProps as UIModalProps | undefined)?.modalData.confirmCallback?.();
  }

  /** The user has read the question, and the login package looks for them. */
  async function renew() {
    const client = await logIn();
    const { controller, store } = client;
    store.dispatch(setBundleType({ bundleType: 'of the user' }));
    refuseUser();
    // A second refused request, as when a screen has sent several at once. It must not bring a
    // second dialog.
    refuseUser();
    readQuestion(client);
    // Without a word to the host or the service: what is stored may open the door again.
    expect([steps, controller.getState().session]).toEqual([[], 'renewing']);
    // `kept` reads a value set before the session ended: 'of the user' as long as the user's store
    // is spared, undefined once it has been emptied.
    return { ...client, kept: () => store.getState().root.bundleType };
  }

  test('its user finds their screens again, and no dialog', async () => {
    const { controller, store, kept } = await renew();
    // Sent under the old session and refused after the new one has begun. Such a refusal says
    // nothing about the new session and must not raise the question again.
    const refuseLate = askService();
    await controller.navigateToLobby({ ...USER, ssid: 'next' });
    refuseLate?.();
    expect(steps).toEqual(['PROCESS_DEEP_LINK', 'main next', 'notifier next']);
    expect(controller.getState()).toMatchObject({ session: 'inside' });
    expect([kept(), selectSessionId(store.getState())]).toEqual(['of the user', 'next']);
    expect(store.getState().appModals.modals).toEqual([]);
  });

  test('a payment that still waits for the phone is called off before somebody is found', async () => {
    const leave = jest.fn();
    // Listens before `renew`, because the event goes out during it.
    const stop = Events.listen({ [EventNames.LINK_OPENS_SCREEN]: leave });
    const { controller } = await renew();
    expect(leave).toHaveBeenCalledTimes(1);
    stop();
    controller.giveUpRenewal();
  });

  // The number is the time in ms between the renewal and the request. 900 still counts as at once
  // and 1,100 doesn't, though both are refused five seconds later: the moment of sending decides.
  // Then come the user of the next login and how often the lobby has to open.
  test.each([
    ['repeats at once what is refused again, even late, gives way to the lobby', 900, 5, 1],
    ['is refused something that it asks for later stays', 1100, 5, 0],
    ['was in front of somebody else says nothing of theirs', 900, 6, 0],
  ])('a screen that %s', async (_, sentAfter, nextUser, lobbies) => {
    const toLobby = jest.spyOn(NavigationService, 'resetAndNavigate').mockImplementation(() => {});
    // Spying again on a method that is already spied on gives the same mock, so calls from earlier
    // rows could be counted here.
    toLobby.mockClear();
    const client = await renew();
    await client.controller.navigateToLobby({ ...USER, ssid: 'next' });
    await jest.advanceTimersByTimeAsync(sentAfter);
    const refuse = askService();
    await jest.advanceTimersByTimeAsync(5000);
    refuse?.();
    readQuestion(client);
    // Reading the question alone moves nobody; the lobby opens when the same user is back.
    expect(toLobby).not.toHaveBeenCalled();
    await client.controller.navigateToLobby({ ...USER, userId: nextUser });
    expect(toLobby).toHaveBeenCalledTimes(lobbies);
  });

  // Three ways in which the user in front of the hidden screens stops being the one they belong
  // to.
  test.each<[string, (controller: StartupController) => unknown]>([
    ['somebody else', (controller) => controller.navigateToLobby({ ...USER, userId: 6 })],
    ['whoever logs in by hand', (controller) => controller.giveUpRenewal()],
    ['whoever comes after a refusal', (controller) => controller.logout()],
  ])('%s finds nothing of them', async (_, come) => {
    const { controller, kept, isKnown } = await renew();
    const isOver = come(controller);
    // Checked before `isOver` is awaited: the old user's data has to be gone at once, not after an
    // answer from host or service.
    expect(kept()).toBeUndefined();
    expect(['login', 'leaving']).toContain(controller.getState().session);
    expect(steps.slice(0, 2)).toEqual(['notifier closed', 'main closed']);
    await isOver;
    await settle();
    // Emptying the store forgets the experiments as well. They have to be known again, or
    // `StartupContainer` would never count as settled.
    expect(isKnown()).toBe(true);
  });
});
