/*
 * Tests when Launcher starts a sync and offers a restart, and what the text helpers of the update
 * page answer. Launcher runs against a real store, while the updater, the platform, the permission
 * and the analytics are mocks. `launch` fills the store, renders, and returns ways to report a
 * status or change the props, so a test plays the part of the update service. The helpers are
 * checked by plain tables.
 */
import { act, render } from '@testing-library/react-native';
import { updateOTASyncStatus } from '@/core/actions/otaActions';
import { setConfigData, setNavigation } from '@/core/actions/rootActions';
import { type AppStore, createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { hostUpdater } from './hostUpdater';
import { Launcher } from './Launcher';
import type { CodePushConfig } from './otaSelectors';
import { type SigningUpdateService, SYNC_STATUS } from './UpdateService';
import { downloadText, showsStatusLine, statusText, updatePagePart } from './updateTexts';

/**
 * An object, because the mock reads `value` at each call, so a test can change it later. Jest
 * moves `jest.mock` above the other code and lets its factories use outer names that begin with
 * "mock".
 */
const mockEnabled = { value: true };
jest.mock('@/core/helpers/isCodePushEnabled', () => ({ isCodePushEnabled: () => mockEnabled.value }));
// Only on Android do the upgrade props count in Launcher, so the tests run as Android.
jest.mock('@/core/platformName', () => ({
  isAndroid: () => true,
  isIOS: () => false,
  platformName: () => 'android',
}));
jest.mock('./hostUpdater', () => ({ hostUpdater: jest.fn() }));
// The proxy answers each event name with the name itself, so tests can compare plain strings.
jest.mock('@/shell/services/analytics/Taxonomy', () => ({
  Taxonomy: { queue: jest.fn() },
  TaxonomyEvents: { OTA: new Proxy({}, { get: (_, name) => name }) },
}));

const updater: jest.Mocked<SigningUpdateService> = {
  verifiesSignature: true,
  sync: jest.fn(),
  disallowRestart: jest.fn(),
  allowRestart: jest.fn(),
  restartApp: jest.fn(),
  getUpdateMetadata: jest.fn(async () => ({})),
};
const updateModal = { title: 'Restart?' };
const config: CodePushConfig = { codePushDeploymentKey: 'key', messages: { updateModal } };
const clear = { isAppUpgrade: false, isAppUpgradeApiCompleted: true };
const events = () => jest.mocked(Taxonomy.queue).mock.calls.map(([event]) => event);

beforeEach(() => {
  // This forgets the calls but keeps implementations and return values. So the permission and
  // `hostUpdater`, which the first test changes, are set again below.
  jest.clearAllMocks();
  mockEnabled.value = true;
  jest.mocked(hostUpdater).mockReturnValue(updater);
});

async function launch(codePush = config, props = clear, route = 'MatchCenter') {
  const store = createAppStore();
  // Config and route must be in the store before the render, as Launcher's first effect reads the
  // config on mount.
  store.dispatch(setConfigData({ zkData: { appConfigs: { codePush } } }));
  store.dispatch(setNavigation('', route));
  const { rerender } = render(<Launcher {...props} />, withStore(store));
  // Lets the promise of `getUpdateMetadata` settle inside `act`.
  await act(async () => {});
  const report = (status: number) => act(async () => void store.dispatch(updateOTASyncStatus(status)));
  return { store, report, redraw: (next: typeof clear) => act(async () => rerender(<Launcher {...next} />)) };
}

test('without permission, or without an updater that checks signatures, nothing is fetched', async () => {
  mockEnabled.value = false;
  await launch();
  mockEnabled.value = true;
  jest.mocked(hostUpdater).mockReturnValue(null);
  await launch();
  expect(updater.sync).not.toHaveBeenCalled();
  // One event for each launch and no other: Launcher returns before it reports a journey.
  expect(events()).toEqual(['T_OTA_CHECK_OVERRULED', 'T_OTA_CHECK_OVERRULED']);
});

test('restarts are forbidden before the first byte comes, until the user agrees', async () => {
  const { store, report } = await launch();
  // Jest numbers the calls of all mocks in one sequence, so the order of two different mocks can
  // be compared.
  expect(updater.disallowRestart.mock.invocationCallOrder[0]).toBeLessThan(
    updater.sync.mock.invocationCallOrder[0] as number,
  );
  await report(SYNC_STATUS.UPDATE_INSTALLED);
  const [entry] = store.getState().appModals.modals;
  expect(entry?.viewProps).toEqual({ updateModal });
  // Both answers are called on the same entry: turning it down must restart nothing, and only then
  // is it accepted.
  entry?.onClose?.();
  expect(updater.restartApp).not.toHaveBeenCalled();
  entry?.onSuccess?.();
  expect(updater.allowRestart).toHaveBeenCalledTimes(1);
  expect(updater.restartApp).toHaveBeenCalledTimes(1);
});

test('the restart is offered once, and never beside an upgrade, on the update page or silently', async () => {
  const offers = (store: AppStore) => store.getState().appModals.modals.length;
  const silent = await launch({ ...config, isSilentUpdate: true });
  await silent.report(SYNC_STATUS.UPDATE_INSTALLED);
  const onPage = await launch(config, clear, 'UpdatePage');
  await onPage.report(SYNC_STATUS.UPDATE_INSTALLED);
  // The host hasn't answered yet, so the offer has to wait.
  const waiting = await launch(config, { isAppUpgrade: false, isAppUpgradeApiCompleted: false });
  await waiting.report(SYNC_STATUS.UPDATE_INSTALLED);
  expect([silent, onPage, waiting].map(({ store }) => offers(store))).toEqual([0, 0, 0]);

  // The status is still UPDATE_INSTALLED, so leaving the page is enough to bring the offer.
  await act(async () => void onPage.store.dispatch(setNavigation('UpdatePage', 'MatchCenter')));
  // The answer has come, but it is an upgrade, so there is still no offer; the redraw with `clear`
  // takes the upgrade away and brings it.
  await waiting.redraw({ isAppUpgrade: true, isAppUpgradeApiCompleted: true });
  expect([onPage, waiting].map(({ store }) => offers(store))).toEqual([1, 0]);
  await waiting.redraw(clear);
  expect(offers(waiting.store)).toBe(1);
  await waiting.report(SYNC_STATUS.UP_TO_DATE);
  await waiting.report(SYNC_STATUS.UPDATE_INSTALLED);
  // The two are one from `onPage` and one from `waiting`; the status that went and came back added
  // none.
  expect(events().filter((event) => String(event) === 'T_OTA_RESTART_DIALOG_SHOWN')).toHaveLength(2);
});

// One decimal is kept, but not a zero: 0.4534 gives 45.3 and 0.45 gives 45. Zero, negative numbers
// and NaN leave the number out, while the space after the word stays.
test.each([
  [0.4534, 'Loading 45.3%'],
  [0.45, 'Loading 45%'],
  [1, 'Loading 100%'],
  [0, 'Loading '],
  [-1, 'Loading '],
  [Number.NaN, 'Loading '],
])('a download at %s', (progress, text) =>
  expect(downloadText(progress, { downloading: 'Loading' })).toBe(text),
);

// Each row holds the status, its text, whether the line shows, and the part below. Status -1, not
// yet reported, reads like UP_TO_DATE but offers no check. The unknown 99 gets the installing
// text, with no line and no part.
test.each([
  [-1, 'latest', true, null],
  [SYNC_STATUS.UP_TO_DATE, 'latest', true, 'check'],
  [SYNC_STATUS.UPDATE_IGNORED, 'installing', true, 'check'],
  [SYNC_STATUS.UNKNOWN_ERROR, '', true, 'check'],
  [SYNC_STATUS.CHECKING_FOR_UPDATE, '', false, 'busy'],
  [SYNC_STATUS.DOWNLOADING_PACKAGE, '', true, 'downloading'],
  [SYNC_STATUS.UPDATE_INSTALLED, '', true, 'restart'],
  [SYNC_STATUS.AWAITING_USER_ACTION, 'installing', false, null],
  [99, 'installing', false, null],
])('the update page at status %s', (status, text, hasLine, part) => {
  // Just two messages are given, so the rows with '' show that a missing one gives an empty text,
  // not undefined.
  const syncStatus = { UP_TO_DATE: 'latest', INSTALLING_UPDATE: 'installing' };
  expect([statusText(status, { syncStatus }), showsStatusLine(status), updatePagePart(status)]).toEqual([
    text,
    hasLine,
    part,
  ]);
});
