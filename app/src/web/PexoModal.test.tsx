/*
 * Runs PexoModal and KycPrompt against a mocked web view that draws nothing and keeps its latest
 * props. The tests play the page's part by calling those props with a message, an error or a
 * navigation. Owner lets a test change the modal's props between renders, and fake timers skip the
 * wait before the close control appears.
 */
import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Animated } from 'react-native';
import { setConfigData, setNavigation } from '@/core/actions/rootActions';
import { handleNotifierMessage } from '@/core/notifier/handleNotifierMessage';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { sendVendorAckToNative } from '@/shell/services/vendor/vendorApp';
import type { AppWebViewProps } from '@/ui/web/AppWebViewProps';
import { KycPrompt } from './KycPrompt';
import { PexoModal, type PexoModalProps } from './PexoModal';

const mockPage: { current?: AppWebViewProps } = {};
// Jest lifts this call above the imports, and its factory may refer to outer variables only when
// their names begin with mock.
jest.mock('@/ui/web/AppWebView', () => ({
  AppWebView: (props: AppWebViewProps) => {
    mockPage.current = props;
    return null;
  },
}));
// PexoModal acknowledges to the vendor on Android alone, so the vendor test depends on this.
jest.mock('@/core/platformName', () => ({
  isAndroid: () => true,
  isIOS: () => false,
  platformName: () => 'android',
}));
jest.mock('@/shell/services/deeplinks/DeepLinkManager', () => ({ DeepLinkManager: {} }));
jest.mock('@/shell/services/native/hostRequest', () => ({ hostRequest: jest.fn() }));
jest.mock('@/shell/services/vendor/vendorApp', () => ({ sendVendorAckToNative: jest.fn() }));

const baseUrl = 'https://www.zorvani.example/page';
const say = (type: number) =>
  act(async () =>
    mockPage.current?.onMessage?.({ text: `{"type":${type}}`, pageUrl: baseUrl, canGoBack: false }),
  );

/**
 * Filled in when Owner renders, so openOwner must run before a test calls it.
 */
let setProps: (props: Partial<PexoModalProps>) => void;
const onClose = jest.fn();
function Owner() {
  const [props, set] = useState<Partial<PexoModalProps>>({});
  // Each call replaces the earlier props as a whole: a baseUrl or channelId left out goes back to
  // its default.
  setProps = (next) => act(() => set(next));
  return <PexoModal show={false} baseUrl={baseUrl} onClose={onClose} {...props} />;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockPage.current = undefined;
  // There is no native side to run it.
  jest.spyOn(Animated, 'timing').mockReturnValue({ start() {} } as Animated.CompositeAnimation);
});
afterEach(() => jest.useRealTimers());

const openOwner = () => render(<Owner />, withStore(createAppStore()));

test('the user gets a way out when the page fails, keeps silent or leads elsewhere, and only then', async () => {
  openOwner();
  expect(mockPage.current).toBeUndefined();
  setProps({ show: true });
  expect(screen.queryByTestId('close-overlay')).toBeNull();
  act(() => jest.advanceTimersByTime(10_000));
  fireEvent.press(screen.getByTestId('close-overlay'));
  expect(onClose).toHaveBeenCalledTimes(1);

  setProps({ show: false });
  setProps({ show: true });
  expect(screen.queryByTestId('close-overlay')).toBeNull();
  act(() => mockPage.current?.onError?.());
  screen.getByTestId('close-overlay');
  screen.getByText('This page could not be loaded.');
  // After this message the page counts as ready, so 20 more seconds of silence bring no close
  // control.
  await say(35);
  act(() => jest.advanceTimersByTime(20_000));
  expect(screen.queryByTestId('close-overlay')).toBeNull();

  act(() => mockPage.current?.onNavigation?.({ url: 'https://evil.example/', canGoBack: true }));
  screen.getByTestId('close-overlay');

  setProps({ show: false });
  // No base address means failure at once, so the control is there without moving the clock.
  setProps({ show: true, baseUrl: undefined });
  screen.getByTestId('close-overlay');
});

test('the vendor hears of the closing, with the channel that the page was opened for', () => {
  openOwner();
  setProps({ show: true, channelId: 1003004 });
  expect(sendVendorAckToNative).not.toHaveBeenCalled();
  // The owner drops the channel in the same render that closes the modal; the acknowledgement must
  // carry the one from the render before.
  setProps({ show: false, channelId: null });
  expect(sendVendorAckToNative).toHaveBeenCalledTimes(1);
  expect(sendVendorAckToNative).toHaveBeenCalledWith({ channelId: 1003004 });
});

/**
 * Each call has a new store and a new prompt, while keyValueStore is shared, so an id shown in one
 * call is known in the next.
 */
async function askForIdentity(id: number, { route = 'MatchCenter', path = '/kyc' } = {}) {
  const store = createAppStore();
  const apiUrls = { apis: 'https://www.zorvani.example' };
  store.dispatch(setConfigData({ zkData: { apiUrls, kycDeeplinks: { default: path } } }));
  store.dispatch(setNavigation('', route));
  const { unmount } = render(<KycPrompt />, withStore(store));
  const zoneDataList = [{ zone: '101', dataList: [{ id, message: 'x' }] }];
  await act(async () => handleNotifierMessage({ zoneDataList, OS: 'android' }, store.dispatch));
  const address = mockPage.current?.uri;
  unmount();
  mockPage.current = undefined;
  return address;
}

test('the identity page opens once for a message, and a prompt that could not be seen does not count', async () => {
  // Neither of these two prompts can be seen, the first for its route, the second for its empty
  // path. If they left a mark, message 7 would not open below.
  expect(await askForIdentity(7, { route: 'Contests' })).toBeUndefined();
  expect(await askForIdentity(7, { path: '' })).toBeUndefined();
  expect(await keyValueStore.getItem('@Zorvani:kycModalShown')).toBeNull();
  expect(await askForIdentity(7)).toBe('https://www.zorvani.example/kyc');
  expect(await askForIdentity(7)).toBeUndefined();
  expect(await askForIdentity(8)).toBe('https://www.zorvani.example/kyc');
});
