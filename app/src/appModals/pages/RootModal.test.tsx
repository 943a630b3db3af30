import { act, render, screen } from '@testing-library/react-native';
import { setConfigData } from '@/core/actions/rootActions';
import { handleNotifierMessage } from '@/core/notifier/handleNotifierMessage';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import type { AppWebViewProps } from '@/ui/web/AppWebViewProps';
import { RootModal } from './RootModal';

let mockPage: AppWebViewProps;
jest.mock('@/ui/web/AppWebView', () => ({
  AppWebView(props: AppWebViewProps) {
    mockPage = props;
    return null;
  },
}));
jest.mock('@/core/platformName', () => ({
  isAndroid: () => false,
  isIOS: () => true,
  platformName: () => 'ios',
}));
jest.mock('@/shell/services/deeplinks/DeepLinkManager', () => ({ DeepLinkManager: {} }));

const overlayWebviewPage = 'https://www.zorvani.example/appFantasyOverlay.html';
const moveTo = (url: string) => mockPage.onNavigation?.({ url, canGoBack: false });

function open(pageAddress: string, message: unknown = '<b>Offer</b>') {
  const store = createAppStore();
  const onClose = jest.fn();
  const offer = { id: 1, message, overlayParams: [{ name: 'CloseButton', value: 'false' }] };
  store.dispatch(setConfigData({ zkData: { apiUrls: { overlayWebviewPage: pageAddress } } }));
  handleNotifierMessage({ zoneDataList: [{ zone: '1004', dataList: [offer] }], OS: 'ios' }, store.dispatch);
  render(<RootModal modalVisible onClose={onClose} />, withStore(store));
  return { onClose };
}

beforeEach(() => {
  jest.useFakeTimers();
  UrlRegistry.urls = { ...UrlRegistry.urls, overlayWebviewPage };
});

test.each<[string, string, () => void, number]>([
  ['is there', overlayWebviewPage, () => mockPage.onLoad?.(), 0],
  ['takes its time', overlayWebviewPage, () => {}, 1],
  ['did not load', overlayWebviewPage, () => mockPage.onError?.(), 1],
  ['led to another site', overlayWebviewPage, () => moveTo('https://elsewhere.example/'), 1],
  ['has no address', '', () => {}, 1],
])('an offer without a close control whose page %s', (_case, address, happen, controls) => {
  open(address);
  act(happen);
  act(() => void jest.advanceTimersByTime(10_000));
  expect(screen.queryAllByTestId('close-overlay')).toHaveLength(controls);
});

test.each([[''], [' \n'], [{ title: 'Offer' }]])('an offer that says %j opens nothing', (message) => {
  const { onClose } = open(overlayWebviewPage, message);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.toJSON()).toBeNull();
});
