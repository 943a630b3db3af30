/*
 * Drives PexoContainer inside a real navigation stack and store, with the web view, the native
 * side and the API mocked. A test first calls open, which pushes the container on top of Contests.
 * Then ask hands over a message as the page would and returns what was posted back, and pressBack
 * calls the latest back handler. The results are read from the answers, the calls on the mocks and
 * the route in front; the money tests also record the order in which the join goes on.
 */
import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { type ComponentType, useEffect } from 'react';
import { BackHandler, Linking, Text } from 'react-native';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { setBundleType, setConfigData } from '@/core/actions/rootActions';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { REQUIRED_URL_KEYS, UrlRegistry } from '@/core/urls/UrlRegistry';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { hostRequest, tellHost } from '@/shell/services/native/hostRequest';
import { NativeCommunication, ZudNativeCommunication } from '@/shell/services/native/NativeCommunication';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { shareSheet } from '@/ui/common/shareSheet';
import type { AppWebViewProps, PageHandle } from '@/ui/web/AppWebViewProps';
import { PexoContainer, type PexoContainerParams } from './PexoContainer';

const mockPage: { props?: AppWebViewProps; handle: jest.Mocked<PageHandle> } = {
  handle: {
    postMessage: jest.fn(),
    runScript: jest.fn(),
    goBack: jest.fn(),
    reload: jest.fn(),
    stopLoading: jest.fn(),
  },
};
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));
// The factory is lifted above the imports, so it fetches React itself. useImperativeHandle puts
// the shared handle into the container's ref, where the tests can read what the container asks of
// the page.
jest.mock('@/ui/web/AppWebView', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  return {
    AppWebView(props: AppWebViewProps) {
      useImperativeHandle(props.ref, () => mockPage.handle);
      mockPage.props = props;
      return null;
    },
  };
});
jest.mock('@/core/platformName', () => ({
  isAndroid: () => true,
  isIOS: () => false,
  platformName: () => 'android',
}));
jest.mock('@/core/constants/flavour', () => ({
  ...jest.requireActual('@/core/constants/flavour'),
  isPlaystoreBuild: false,
}));
jest.mock('@/wallet/header/AddCashBtn', () => ({ AddCashBtn: () => null }));
jest.mock('@/shell/services/deeplinks/DeepLinkManager', () => ({
  DeepLinkManager: { processDeeplink: jest.fn() },
}));
jest.mock('@/shell/services/native/hostRequest', () => ({ hostRequest: jest.fn(), tellHost: jest.fn() }));
jest.mock('@/shell/services/native/NativeCommunication', () => {
  // Both ways of asking for the payment apps share this mock, which answers at once and with JSON
  // text, not a list.
  const apps = jest.fn((_settings, answer) => answer('["bhim"]', true));
  return {
    NativeCommunication: { fetchContacts: jest.fn((onOk) => onOk('[{"name":"Asha"}]')) },
    ZudNativeCommunication: {
      createUpiPresenters: jest.fn(),
      getSDKSupportedApps: apps,
      initJusPaySDK: apps,
      initiatePayment: jest.fn(),
      initiateJuspayPayment: jest.fn(),
      cancelPayment: jest.fn(),
      getGatewayCapabilities: () => '{"val":["cred"]}',
    },
  };
});

const SITE = 'https://pages.zorvani.example';
const PAGE = `${SITE}/addcash/payment/index.html`;
const Stack = createNativeStackNavigator();
/**
 * The components are made once, outside App, because a new function on each render would be a new
 * component to React and remount the screen.
 */
const Screen = (name: string) => () => <Text>{name}</Text>;
const [Home, Contests] = [Screen('home'), Screen('contests')];

/**
 * Contests starts on top of MainTabbar, so the route in front tells the ways out apart: one step
 * back from the container shows Contests, a return to the start shows MainTabbar.
 */
function App() {
  const ref = useNavigationContainerRef<Record<string, object | undefined>>();
  useEffect(() => NavigationService.setTopLevelNavigator(ref), [ref]);
  return (
    <NavigationContainer
      ref={ref}
      initialState={{ index: 1, routes: [{ name: 'MainTabbar' }, { name: 'Contests' }] }}
    >
      <Stack.Navigator>
        <Stack.Screen name="MainTabbar" component={Home} />
        <Stack.Screen name="Contests" component={Contests} />
        <Stack.Screen name="PexoContainer" component={PexoContainer as unknown as ComponentType} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const getAccountBalance = jest.fn(async () => ({ errorCode: 1 }));

async function open(params: Partial<PexoContainerParams> = {}) {
  const store = createAppStore();
  const apiUrls = { pexoAddCash: PAGE };
  store.dispatch(setConfigData({ ssid: 'secret', zkData: { apiUrls } } as never));
  // The spy must be in place before the render, since the components take dispatch from the store
  // then. Its calls are cleared after the push, so a test counts just what happens once the page
  // is open.
  const dispatch = jest.spyOn(store, 'dispatch');
  render(<App />, withStore(store));
  await act(async () => NavigationService.push('PexoContainer', { appUrl: 'pexoAddCash', ...params }));
  dispatch.mockClear();
  return { store, dispatch };
}

/** Gives what the page hears back. */
async function ask(type: unknown, data?: unknown, pageUrl = PAGE, canGoBack = false) {
  mockPage.handle.postMessage.mockClear();
  // The data is often JSON text inside the JSON message, so tests pass json(...) to encode it
  // twice, while message 203 gets a plain object.
  const text = JSON.stringify({ type, data });
  await act(async () => mockPage.props?.onMessage?.({ text, pageUrl, canGoBack }));
  // A second, empty round lets answers that wait for another promise arrive before they are read.
  await act(async () => {});
  return mockPage.handle.postMessage.mock.calls.map(([answer]) => JSON.parse(answer));
}
const json = JSON.stringify;

const keys = jest.spyOn(BackHandler, 'addEventListener');
const pressBack = () => {
  // The handler registered last stands for the one on top; beforeEach empties the list of calls,
  // so it belongs to the current test.
  const handler = keys.mock.calls.at(-1)?.[1] as (() => boolean) | undefined;
  act(() => void handler?.());
};

const front = () => NavigationService.getCurrentRoute(NavigationService.getNavigator()?.getRootState());

/**
 * clearAllMocks forgets calls but keeps these results, so they are set once for the whole file.
 */
const share = jest.spyOn(shareSheet, 'open').mockResolvedValue({ action: 'sharedAction' });
const copy = jest.mocked(setStringAsync);
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);

beforeAll(() =>
  UrlRegistry.setUrls(Object.fromEntries(REQUIRED_URL_KEYS.map((key) => [key, `${SITE}/x.html`]))),
);
beforeEach(() => {
  jest.clearAllMocks();
  playApi({ getAccountBalance });
  jest.mocked(hostRequest).mockResolvedValue({ ok: true, values: ['{"pinCode":"560001"}'] });
});

const card = { title: 'Play', message: 'Join me', url: 'https://a.example' };
const granted = { success: true, permission: 2, originId: 7 };

// The type of the number counts: '5' as text gets no answer where 5 does. Data that is not JSON,
// such as 'g' for 13, gets none either. In the permission answers origin 7 comes back as it was,
// while 101 comes back as 5.
test.each<[number | string, unknown, object[]]>([
  [3, undefined, [{ type: 4, data: { zoneDataList: expect.any(Array) } }]],
  [5, undefined, [{ type: 6, data: {} }]],
  [11, undefined, []],
  [12, undefined, []],
  ['5', undefined, []],
  [13, json({ gateway: 'g' }), [{ type: 14, data: { shouldShowNewUpi: true, upiApps: ['bhim'] } }]],
  [13, 'g', []],
  [41, json({ id: 1 }), [{ type: 14, data: { shouldShowNewUpi: true, upiApps: ['bhim'] } }]],
  [101, json({ permission: 2, originId: 7 }), [{ type: 102, data: granted }]],
  [101, json({ permission: 2, originId: 101 }), [{ type: 102, data: { ...granted, originId: 5 } }]],
  [209, json(card), [{ type: 210, data: {} }]],
  [213, undefined, [{ type: 214, data: [{ name: 'Asha' }] }]],
  [305, undefined, []],
])('message %s with %j', async (type, data, answer) => {
  await open();
  expect(await ask(type, data)).toEqual(answer);
});

test('the page learns what it needs of the phone, and nobody else does', async () => {
  await open();
  const [answer] = await ask(1);
  expect(answer).toMatchObject({
    type: 2,
    data: { ssid: 'secret', gatewayCapabilities: ['cred'], showNewAddressForm: false },
  });
});

test('none of the messages of a foreign page acts', async () => {
  const { dispatch } = await open({ comingFromAddCash: true, joinCallbackForAddCash: jest.fn() });
  // One object carries the fields of many messages, so that a message is refused for its sender
  // and not for lack of data.
  const data = json({ ...card, text: 'x', deepLinkUrl: 'https://a.example', gateway: 'g', permission: 1 });
  const types = [1, 3, 5, 7, 13, 15, 17, 29, 31, 41, 43, 101, 203, 207, 209, 211, 213, 301, 303, 305, 309];
  // In turn: another host, a host that merely begins with the right one, the right host over plain
  // http, the text that browsers give for an opaque origin, and nothing.
  const strangers = [
    'https://bank.example/pay',
    `${SITE}.evil.example/addcash`,
    'http://pages.zorvani.example/',
    'null',
    '',
  ];
  for (const stranger of strangers) {
    for (const type of types) expect(await ask(type, data, stranger)).toEqual([]);
  }
  const { initiatePayment, initiateJuspayPayment, cancelPayment } = ZudNativeCommunication;
  const acts = [dispatch, hostRequest, tellHost, share, copy, openURL, mockPage.handle.goBack];
  for (const deed of [
    ...acts,
    initiatePayment,
    initiateJuspayPayment,
    cancelPayment,
    NativeCommunication.fetchContacts,
  ]) {
    expect(deed).not.toHaveBeenCalled();
  }
  expect(front()).toBe('PexoContainer');
});

test.each([
  ['tavrelo://invite', true],
  ['javascript:alert(1)', false],
  [' JavaScript:alert(1)', false],
  ['intent://x#Intent;end', false],
  ['file:///data/x', false],
  ['no address', false],
])('%s is opened: %s; otherwise the link is shared', async (deepLinkUrl, isOpened) => {
  await open();
  await ask(211, json({ ...card, deepLinkUrl }));
  // The pair of counts shows that exactly one of the two happened: [1, 0] is opened, [0, 1] is
  // shared.
  expect([openURL.mock.calls.length, share.mock.calls.length]).toEqual(isOpened ? [1, 0] : [0, 1]);
});

// processDeeplink is mocked and moves nowhere, so the last column is the container's own doing.
// The first row leaves the page and follows the link, the second follows it with the page still
// open, and the third just leaves.
test.each([
  ['https://m.tavrelo.example/', 1, 'MainTabbar'],
  ['https://www.zorvani.example/lobby/', 1, 'PexoContainer'],
  ['https://other.example/', 0, 'MainTabbar'],
])('the link %s', async (url, followed, route) => {
  await open();
  await ask(203, { url });
  expect(DeepLinkManager.processDeeplink).toHaveBeenCalledTimes(followed);
  expect(front()).toBe(route);
});

describe('money for a join', () => {
  const receipt = (firstDepositor: boolean) => ({ amount: 100, firstDepositor });
  /** The payment app answers; hosts differ in the order of the first two. */
  const payByApp = async (answer: unknown[]) => {
    await ask(15, json({ gateway: 'g', paymentType: 'UPI', paymentData: { amount: 100 } }));
    // The fourth argument is the callback through which the payment app answers; the test takes it
    // from the mock and calls it with its own values.
    const reply = jest.mocked(ZudNativeCommunication.initiatePayment).mock.calls[0]?.[3];
    mockPage.handle.postMessage.mockClear();
    await act(async () => reply?.(...answer));
    return mockPage.handle.postMessage.mock.calls.map(([text]) => JSON.parse(text));
  };
  const openForJoin = async () => {
    const order: string[] = [];
    const joinCallbackForAddCash = jest.fn(() => void order.push('callback'));
    const { dispatch } = await open({ comingFromAddCash: true, joinCallbackForAddCash });
    // From here on dispatch carries nothing out; it just notes the action that tells the join flow
    // of the money. The balance is therefore not fetched in these tests.
    dispatch.mockImplementation((action) => {
      if ((action as { type?: string }).type === ActionTypes.JOIN_FLOW_CASH_ADDED) order.push('added');
      return action as never;
    });
    return order;
  };
  // Deposits calls the join callback before it dispatches addCashSuccess. Going on twice would
  // double the list and fail the comparison.
  const RESUMED = ['callback', 'added'];

  // With firstDepositor false, comeOnPage closes the page and goes on at once. With true it waits,
  // and pageGone goes on when message 7 closes the page.
  test.each([
    ['a later deposit, taken by the page', receipt(false), RESUMED, 'Contests', RESUMED],
    ['the first deposit waits for the user', receipt(true), [], 'PexoContainer', RESUMED],
  ])('%s', async (_name, data, atOnce, route, atTheEnd) => {
    const order = await openForJoin();
    await ask(29, json(data));
    expect([order, front()]).toEqual([atOnce, route]);
    expect(tellHost).toHaveBeenCalledWith('ADD_CASH_SUCCESS', {
      value: 100,
      currency: 'INR',
      ftd: data.firstDepositor,
    });
    if (route === 'PexoContainer') expect(await ask(7)).toEqual([{ type: 8, data: {} }]);
    expect([order, front()]).toEqual([atTheEnd, 'Contests']);
  });

  // For a first deposit comeByApp returns before goOn, so the join waits until the page is left.
  // An unreadable reply has no firstDepositor and counts as a later deposit, which goes on at once
  // with the page still open. After a refusal nothing goes on, and leaving leads to MainTabbar.
  test.each([
    ['first, with the outcome first', [true, 'o1', 'Paid', json(receipt(true))], [], RESUMED],
    ['later, with the order first', ['o1', true, 'Paid', json(receipt(false))], RESUMED, RESUMED],
    ['without a readable reply', [true, 'o1', 'Paid', 'User paid'], RESUMED, RESUMED],
    ['refused', [false, 'o1', 'No', json(receipt(true))], [], []],
    ['refused, with the order first', ['o1', false, 'User cancelled', 'User cancelled'], [], []],
  ])('paid in an app: %s', async (_name, answer, atOnce, atTheEnd) => {
    const order = await openForJoin();
    const success = answer.includes(true);
    expect(await payByApp(answer)).toMatchObject([{ type: 16, data: { success, orderId: 'o1' } }]);
    expect([order, front()]).toEqual([atOnce, 'PexoContainer']);
    await ask(7);
    expect(order).toEqual(atTheEnd);
    expect(front()).toBe(success ? 'Contests' : 'MainTabbar');
  });

  test('the back key leads back to the join, too', async () => {
    jest.useFakeTimers();
    const order = await openForJoin();
    await ask(29, json(receipt(true)));
    pressBack();
    expect(mockPage.handle.runScript).toHaveBeenCalledWith(expect.stringContaining('beforeunload'));
    // The route is read after one millisecond of the fake clock, so the way back may not wait
    // longer than that for the page.
    await act(() => jest.advanceTimersByTimeAsync(1));
    jest.useRealTimers();
    expect([order, front()]).toEqual([RESUMED, 'Contests']);
  });

  test('a page that reports its money and then closes, at once, takes only itself away', async () => {
    const order = await openForJoin();
    const messages = [json({ type: 29, data: json(receipt(false)) }), json({ type: 7 }), json({ type: 7 })];
    // All three messages fall into one act, with no wait between them for the closing to settle.
    // The second 7 must not take Contests away as well.
    await act(async () => {
      for (const text of messages) mockPage.props?.onMessage?.({ text, pageUrl: PAGE, canGoBack: false });
    });
    expect([order, front()]).toEqual([RESUMED, 'Contests']);
  });

  test('money that comes after the user has left goes on as well', async () => {
    const order = await openForJoin();
    await ask(15, json({ gateway: 'g' }));
    const reply = jest.mocked(ZudNativeCommunication.initiatePayment).mock.calls[0]?.[3];
    await act(async () => NavigationService.goBack());
    expect(order).toEqual([]);
    // Once the page is gone, firstDepositor no longer matters: comeByApp hands over to
    // goOnAfterPage, which needs a callback and a screen that still waits.
    await act(async () => reply?.(true, 'o1', 'Paid', json(receipt(true))));
    expect(order).toEqual(RESUMED);
  });
});

// The page is asked on the address without a query; the same path with ?src=1 gets a plain step
// back in the web view's history.
test.each([
  [`${SITE}/pages/addcash`, true],
  [`${SITE}/pages/addcash?src=1`, false],
  [`${SITE}/pages/account.html`, false],
  ['https://bank.example/kyc/step', false],
])('back on %s: the page decides: %s', async (url, decides) => {
  await open();
  await act(async () => mockPage.props?.onNavigation?.({ url, canGoBack: true }));
  mockPage.handle.postMessage.mockClear();
  pressBack();
  expect(mockPage.handle.postMessage.mock.calls).toEqual(decides ? [['{"type":6,"data":{}}']] : []);
  expect(mockPage.handle.goBack).toHaveBeenCalledTimes(decides ? 0 : 1);
});

test('in the hub, too, the payment leads one step back', async () => {
  const { store } = await open({ comingFromAddCash: true });
  act(() => void store.dispatch(setBundleType({ bundleType: 'HALVORO', app: 'VPX' })));
  await act(async () => mockPage.props?.onNavigation?.({ url: PAGE, canGoBack: true }));
  expect(await ask(5, undefined, PAGE, true)).toEqual([{ type: 6, data: {} }]);
  expect(mockPage.handle.goBack).toHaveBeenCalledTimes(1);
});

test('a page that did not load decides nothing', async () => {
  await open();
  await act(async () => mockPage.props?.onNavigation?.({ url: `${SITE}/pages/kyc`, canGoBack: true }));
  // The address is reported before the error, so the test shows that the failure outweighs it.
  await act(async () => mockPage.props?.onError?.());
  pressBack();
  expect(mockPage.handle.postMessage).not.toHaveBeenCalled();
  expect(mockPage.handle.goBack).toHaveBeenCalledTimes(1);
});

test('the balance is asked for after any page: it may have moved money without a word', async () => {
  // No deposit is reported here, so hasCome is still false when the page goes, and pageGone asks
  // for the balance itself. After a reported deposit, note has already asked.
  await open({ appUrl: 'pexoAddCash', comingFromAddCash: false });
  expect(getAccountBalance).not.toHaveBeenCalled();
  await act(async () => NavigationService.goBack());
  expect(getAccountBalance).toHaveBeenCalledTimes(1);
});

test('a page that has no address says so and lets the user go', async () => {
  // The config that open sets has no entry for this key, so no address is found.
  await open({ appUrl: 'pexoNowhere', comingFromAddCash: true });
  screen.getByText('This page could not be loaded.');
  screen.getByTestId('close-overlay');
});
