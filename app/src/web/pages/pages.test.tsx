/*
 * Runs the real screens in a real navigator, with the web view, the native calls and the way home
 * replaced by mocks. The fake web view keeps the props it was last given, so a test can play the
 * page: it sends a message or a navigation through them and looks at what was posted back or
 * called. The URL table is filled once; call counts and the permission reply are reset before each
 * test.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { isIOS } from '@/core/platformName';
import { REQUIRED_URL_KEYS, UrlRegistry } from '@/core/urls/UrlRegistry';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { hostRequest } from '@/shell/services/native/hostRequest';
import { NativeCommunication } from '@/shell/services/native/NativeCommunication';
import type { AppWebViewProps, PageHandle } from '@/ui/web/AppWebViewProps';
import { goHome } from '@/ui/web/goHome';
import { ExpertAdviceWebView } from './ExpertAdviceWebView';
import { MoreMenuWebView } from './MoreMenuWebView';
import { ReferAndEarnWebView } from './ReferAndEarnWebView';
import { VideoLibraryWebView } from './VideoLibraryWebView';

/**
 * Shared by the mocked web view and the tests. Jest lifts mock factories above the imports and
 * lets them refer to outer variables only if their names begin with mock.
 */
const mockPage: { props?: AppWebViewProps; handle: jest.Mocked<PageHandle> } = {
  handle: {
    postMessage: jest.fn(),
    runScript: jest.fn(),
    goBack: jest.fn(),
    reload: jest.fn(),
    stopLoading: jest.fn(),
  },
};
jest.mock('@/ui/web/AppWebView', () => {
  // Required in here because the lifted factory cannot use the file's imports.
  const { useImperativeHandle } = jest.requireActual('react');
  const { Text: MockText } = jest.requireActual('react-native');
  return {
    AppWebView(props: AppWebViewProps) {
      // Fills the screen's ref with the shared handle, so calls such as reload or stopLoading can
      // be counted.
      useImperativeHandle(props.ref, () => mockPage.handle);
      mockPage.props = props;
      // The address as text lets a test find the page, or its absence, on the screen.
      return <MockText>{props.uri}</MockText>;
    },
  };
});
jest.mock('@/ui/common/HeaderBackButton', () => ({ HeaderBackButton: () => null }));
jest.mock('@/ui/web/goHome', () => ({ goHome: jest.fn() }));
// Android by default; isIOS is a mock function so that a single test can change its answer.
jest.mock('@/core/platformName', () => ({
  isAndroid: () => true,
  isIOS: jest.fn(() => false),
  platformName: () => 'android',
}));
jest.mock('@/shell/services/deeplinks/DeepLinkManager', () => ({
  DeepLinkManager: { refreshUserBalance: jest.fn(), clearAllDataAndLogout: jest.fn() },
}));
jest.mock('@/shell/services/native/hostRequest', () => ({ hostRequest: jest.fn() }));
jest.mock('@/shell/services/vendor/vendorApp', () => ({ sendVendorAckToNative: jest.fn() }));
// Replies come at once and cover the different branches: the no-contacts mark, a list to parse, a
// status other than true, and a failure.
jest.mock('@/shell/services/native/NativeCommunication', () => ({
  NativeCommunication: {
    getUserContacts: jest.fn((onOk) => onOk('-1')),
    fetchContacts: jest.fn((onOk) => onOk('[{"name":"Asha"}]')),
    getAddressBookConsentStatus: jest.fn((onOk) => onOk('no')),
    setAddressBookConsentStatus: jest.fn((_status, _onOk, onFail) => onFail('denied')),
  },
}));

/**
 * The two differ in their host alone, so a different outcome can only come from whose page it is.
 */
const OWN = 'https://www.zorvani.example/pages/help.html';
const FOREIGN = 'https://elsewhere.example/pages/help.html';

const Stack = createNativeStackNavigator();
let navigate: (name: string) => void;
function Lobby() {
  const navigation = useNavigation();
  // Bound to the lobby rendered last. The Other screen uses the same component, so it takes over
  // this variable when it opens.
  navigate = (name) => act(() => navigation.navigate(name as never));
  return <Text>lobby</Text>;
}

/**
 * Starts in the lobby and goes on to the page, so closing the page has somewhere to return to. The
 * empty awaited acts let pending promises and effects settle.
 */
async function open(Screen: ComponentType<never>, params: object = {}) {
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Lobby" component={Lobby} />
        <Stack.Screen name="Page" component={Screen as ComponentType} initialParams={params} />
        <Stack.Screen name="Other" component={Lobby} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {});
  navigate('Page');
  await act(async () => {});
}

/** Gives what the page hears back. */
async function ask(evtName: string, args: unknown[] = [], pageUrl = OWN) {
  // Earlier answers are cleared, so the result holds only those to this message; an empty list
  // means the page heard nothing.
  mockPage.handle.postMessage.mockClear();
  const text = JSON.stringify({ evtName, callbackId: 'c1', args });
  await act(async () => mockPage.props?.onMessage?.({ text, pageUrl, canGoBack: false }));
  return mockPage.handle.postMessage.mock.calls.map(([answer]) => JSON.parse(answer));
}

const answered = (result: object) => [{ evtName: 'callback', callbackId: 'c1', ...result }];

beforeAll(() =>
  UrlRegistry.setUrls(
    Object.fromEntries([...REQUIRED_URL_KEYS, 'videoLibraryWVLite'].map((key) => [key, OWN])),
  ),
);
// Clearing mocks forgets calls but keeps implementations, so a refusal set by one test would reach
// the next if the granted reply were not set again.
beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(hostRequest).mockResolvedValue({ ok: true, values: [] });
});

test('an account page is answered, sends home, and closes itself', async () => {
  await open(MoreMenuWebView, { url: OWN });
  expect(await ask('isKYCFromNativeBanner')).toEqual(answered({ data: true }));
  expect(await ask('checkForPermission', [3, 4])).toEqual(answered({ data: { success: true } }));
  // With fewer than two arguments the row returns before it asks for the permission.
  expect(await ask('checkForPermission', [3])).toEqual([]);
  jest.mocked(hostRequest).mockResolvedValue({ ok: false, error: 'refused' });
  expect(await ask('checkForPermission', [3, 4])).toEqual([]);

  await ask('closeKYCJourneyOnNative', [{ reload: true }]);
  expect([mockPage.handle.reload.mock.calls.length, jest.mocked(goHome).mock.calls.length]).toEqual([1, 0]);
  // No argument means no reload, so this goes home; together with the logo event below it makes
  // two calls.
  await ask('closeKYCJourneyOnNative');
  await ask('TQLogoClick');
  expect(goHome).toHaveBeenCalledTimes(2);
  await ask('refreshBalance');
  expect(DeepLinkManager.refreshUserBalance).toHaveBeenCalledTimes(1);
  await ask('closeWebView');
  expect(screen.getByText('lobby')).toBeTruthy();
  expect(screen.queryByText(OWN)).toBeNull();
});

// The third address contains the logout text but belongs to another host, so it is just a page to
// load.
test.each([
  [`${OWN}?back=lobby.html`, 'home'],
  ['https://www.zorvani.example/logout?x', 'logout'],
  ['https://elsewhere.example/?next=logout-offer', 'stays'],
  [OWN, 'stays'],
])('%s: %s', async (url, outcome) => {
  await open(MoreMenuWebView, { url: OWN });
  const go = () => act(() => mockPage.props?.onNavigation?.({ url, canGoBack: true }));
  go();
  // Phones report the start and the end.
  go();
  // The same address is reported twice: the exit is taken once, yet loading is stopped both times.
  expect(goHome).toHaveBeenCalledTimes(outcome === 'home' ? 1 : 0);
  expect(DeepLinkManager.clearAllDataAndLogout).toHaveBeenCalledTimes(outcome === 'logout' ? 1 : 0);
  expect(mockPage.handle.stopLoading).toHaveBeenCalledTimes(outcome === 'stays' ? 0 : 2);
});

test('the address book is for our own page only', async () => {
  await open(ReferAndEarnWebView);
  expect(await ask('getContacts')).toEqual(answered({ data: '-1' }));
  expect(await ask('fetchContacts')).toEqual(answered({ data: [{ name: 'Asha' }] }));
  expect(await ask('getAddressBookConsentStatus')).toEqual(answered({ data: false }));
  expect(await ask('setAddressBookConsentStatus')).toEqual(
    answered({ error: 'Could not set Address book Consent Status' }),
  );
  // The calls made for our own page would otherwise count against the checks below.
  jest.clearAllMocks();
  for (const event of ['getContacts', 'fetchContacts', 'setAddressBookConsentStatus', 'TQLogoClick']) {
    expect(await ask(event, [], FOREIGN)).toEqual([]);
  }
  const { getUserContacts, fetchContacts, setAddressBookConsentStatus } = NativeCommunication;
  for (const call of [getUserContacts, fetchContacts, setAddressBookConsentStatus, goHome]) {
    expect(call).not.toHaveBeenCalled();
  }
});

test('an article may send the user home and nothing else, on iPhones too', async () => {
  await open(ExpertAdviceWebView, { url: OWN });
  await ask('refreshBalance');
  await ask('TQLogoClick', [], FOREIGN);
  expect(
    [DeepLinkManager.refreshUserBalance, goHome].map((call) => jest.mocked(call).mock.calls.length),
  ).toEqual([0, 0]);
  await ask('TQLogoClick');
  expect(goHome).toHaveBeenCalledTimes(1);

  // Holds for one call only, so the message must be the next thing to ask for the platform. On iOS
  // the text has to be decoded twice before it is parsed.
  jest.mocked(isIOS).mockReturnValueOnce(true);
  const text = encodeURIComponent(encodeURIComponent('{"evtName":"TQLogoClick"}'));
  await act(async () => mockPage.props?.onMessage?.({ text, pageUrl: OWN, canGoBack: false }));
  expect(goHome).toHaveBeenCalledTimes(2);
});

test('the video library is gone while another screen is in front', async () => {
  await open(VideoLibraryWebView);
  expect(screen.getByText(OWN)).toBeTruthy();
  navigate('Other');
  await act(async () => {});
  // Hidden elements are included because a page that is merely covered would otherwise pass as
  // gone.
  expect(screen.queryByText(OWN, { includeHiddenElements: true })).toBeNull();
});
