/*
 * Checks in which order `takeConfiguration` starts its services, and what it does with a text it
 * can't use. The stubbed services and the fake store's `dispatch` write a word into the shared
 * `steps`, so direct calls and dispatched actions end up in one list that can be compared.
 */
import { Config } from '@/core/constants/Config';
import { HmsManager } from '@/core/featureData/HmsManager';
import { SplitTest } from '@/core/featureData/SplitTest';
import type { AppStore } from '@/core/store/appStore';
import { REQUIRED_URL_KEYS, UrlRegistry } from '@/core/urls/UrlRegistry';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { takeConfiguration } from './takeConfiguration';

// The action creators return plain words instead of actions, which the fake `dispatch` records as
// they are.
jest.mock('@/core/actions/rootActions', () => ({
  setConfigData: () => 'configuration',
  getExperimentData: () => 'experiments',
}));
jest.mock('@/core/actions/homeActions', () => ({ getInitialMatchList: () => 'matches' }));
jest.mock('@/core/actions/vipActions', () => ({ getVipInfo: () => 'vip' }));
jest.mock('@/core/actions/refreshCoins', () => ({ refreshCoins: () => 'coins' }));

const apiUrls = Object.fromEntries(REQUIRED_URL_KEYS.map((key) => [key, `at ${key}`]));
const text = (urls: object, appConfigs = {}) =>
  JSON.stringify({ ssid: 'session', zkData: { apiUrls: urls, appConfigs }, userParams: { userId: 5 } });

const steps: string[] = [];
const note = (step: string) => () => void steps.push(step);
const store = { dispatch: (step: string) => steps.push(step), getState: () => ({}) } as unknown as AppStore;
const take = (configuration: string) => takeConfiguration(configuration, store, note('features settled'));

beforeEach(() => {
  // Emptied in place, because the stubs and the store hold on to this same array.
  steps.length = 0;
  jest.spyOn(HmsManager, 'getAllHMSData').mockImplementation(async () => void steps.push('features'));
  jest
    .spyOn(WebSocketEventWrapper, 'init')
    .mockImplementation((address, session) => void steps.push(`socket ${address} ${session}`));
  jest.spyOn(SplitTest, 'initialize').mockImplementation(note('rules'));
  jest.spyOn(Taxonomy, 'initializeTaxonomy').mockImplementation(note('analytics'));
  jest.spyOn(Taxonomy, 'queue').mockImplementation(note('opened'));
  jest.spyOn(DeepLinkManager, 'initialize').mockImplementation(note('links'));
});

test('everything starts in the order in which it is needed', async () => {
  expect(take(text(apiUrls))).toBeNull();
  // The features' promise is already fulfilled, but its callback needs one more turn of the
  // microtask queue. Without this wait 'features settled' would be missing from the list.
  await Promise.resolve();
  expect(steps).toEqual([
    'features',
    'configuration',
    'socket at ws session',
    'experiments',
    'rules',
    'matches',
    'analytics',
    'opened',
    'vip',
    'coins',
    'links',
    'features settled',
  ]);
  expect(UrlRegistry.urls.kycWV).toBe('at kycWV');
});

// Half a text fails before anything has started. The empty address fails later, when the
// configuration is already in the store, so the test looks for sockets and links instead of
// expecting no steps at all.
test.each([
  ['half a text', '{"ssid":'],
  ['one without an address', text({ ...apiUrls, kycWV: '' })],
])('an unusable configuration, %s, says so to the user and opens no connection', (_, configuration) => {
  expect(take(configuration)).toBe('Something went wrong');
  expect(steps.filter((step) => /socket|links/.test(step))).toEqual([]);
});

test('the configuration overrides a constant only with a value', () => {
  // The 0 leaves the timeout at 3000, and 900 then replaces it. The second text doesn't mention
  // the badge, which stays true because `Config` outlives the call.
  take(text(apiUrls, { tooltipTimeout: 0, bte_show_badge: true }));
  expect([Config.TOOLTIP_TIMEOUT, Config.BTE_BADGE]).toEqual([3000, true]);
  take(text(apiUrls, { tooltipTimeout: 900 }));
  expect([Config.TOOLTIP_TIMEOUT, Config.BTE_BADGE]).toEqual([900, true]);
});
