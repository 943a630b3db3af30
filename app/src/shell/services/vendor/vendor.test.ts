/*
 * Checks the journeys and the launch of the poker game against a scripted host: `communicate`
 * records a call and answers it at once, through the success or the error callback. Navigation is
 * stubbed, so a page that opens shows as a recorded call, while events are watched and still go
 * out. `beforeEach` brings back the answer of success, which single tests replace.
 */
import { setCheckLoginResponse } from '@/core/actions/rootActions';
import { Events } from '@/core/events';
import { createAppStore } from '@/core/store/appStore';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { checkLocationPermission } from '../native/checkLocationPermission';
import { NativeCommunication } from '../native/NativeCommunication';
import { askBeforeLeaving } from '../navigation/leaving';
import { NavigationService } from '../navigation/NavigationService';
import { launchVendorApp, openPoker, sendVendorAckToNative } from './vendorApp';
import { handleVendorData, startVendorJourneys } from './vendorJourneys';

type Communicate = typeof NativeCommunication.communicate;
const communicate = jest.fn<void, Parameters<Communicate>>();
// Jest lifts this above the imports, so the modules under test load with an empty host module.
jest.mock('../native/hostModules', () => ({ hostModules: { NativeCommunication: {} } }));

const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
const emit = jest.spyOn(Events, 'emit');

beforeEach(() => {
  jest.clearAllMocks();
  NativeCommunication.communicate = communicate;
  // `clearAllMocks` forgets calls but keeps implementations, so the refusal of one test would last
  // into the next without this line.
  communicate.mockImplementation((_name, _payload, onSuccess) => onSuccess?.(''));
  startVendorJourneys(createAppStore());
  UrlRegistry.urls = { ...UrlRegistry.urls, contactUsWVPS: 'https://contact', tncWVPS: 'https://terms' };
});

const from = { initiationPoint: 'poker', channelId: 9 };
const queryParams = { initiationPoint: 'poker' };

test.each([
  ['REQUEST_WITHDRAWALS', 'PexoContainer', { appUrl: 'pexoWithdrawWV', queryParams, ...from }],
  ['ADD_CASH', 'PexoContainer', { appUrl: 'pexoAddCash', comingFromAddCash: true, queryParams, ...from }],
  ['CONTACT', 'MoreMenuWebView', { url: 'https://contact', ...from }],
  ['TOS', 'MoreMenuWebView', { url: 'https://terms', ...from }],
  ['BAF', 'BAF', from],
])('%s opens %s', async (journey, route, params) => {
  await handleVendorData({ journey, ...from });
  // The whole list is compared, so a second navigation would fail too. `toEqual` skips undefined
  // fields, which is why the `header: undefined` of plain pages needn't be listed.
  expect(navigate.mock.calls).toEqual([[route, params]]);
});

test('only the page that closes all screens waits for the word of whoever is building a team', async () => {
  // The one who is asked never lets the user go, so BAF stays waiting, while MY_ACCOUNT opens
  // without asking.
  const stop = askBeforeLeaving(() => {});
  for (const journey of ['BAF', 'MY_ACCOUNT']) await handleVendorData({ journey, ...from });
  stop();
  expect(navigate.mock.calls.map(([route]) => route)).toEqual(['PexoContainer']);
});

test('other journeys emit their event or do nothing; a refused permission opens no add-cash page', async () => {
  communicate.mockImplementation((_name, _payload, _onSuccess, onError) => onError?.('refused'));
  // 'constructor' would be found on a plain object used as a table; a `Map` doesn't know it.
  // `undefined` becomes the empty journey.
  for (const journey of ['VENDOR_CRASH_ALERT', 'ADDRESS_FORM', 'ADD_CASH', 'constructor', undefined]) {
    await handleVendorData({ journey, ...from });
  }
  await handleVendorData(null);
  expect(navigate).not.toHaveBeenCalled();
  expect(emit.mock.calls).toEqual([
    ['TRIGGER_POKER_MODALS', { status: 'VENDOR_CRASH_ALERT' }],
    ['GO_TO_ADDRESS_FORM', { channelId: 9, queryParams }],
  ]);
});

test('the poker game is launched under its own name once the location is allowed', async () => {
  const onResult = jest.fn();
  communicate.mockImplementation((name, _payload, onSuccess) =>
    onSuccess?.(name === 'PERMISSION' ? '' : '{"status":"USER_BLOCKED"}'),
  );
  await launchVendorApp({ balance: 250, gameId: 'x' }, onResult);
  // The caller's `gameId: 'x'` loses, because the launch writes its own after spreading the data.
  expect(communicate.mock.calls.map(([name, payload]) => [name, JSON.parse(payload ?? '')])).toEqual([
    ['PERMISSION', { permissionType: 0, originId: 15 }],
    ['LAUNCH_VENDOR_APP', { balance: 250, gameId: 'poker' }],
  ]);
  communicate.mockImplementation((_name, _payload, onSuccess) => onSuccess?.('no JSON'));
  await launchVendorApp({}, onResult);
  communicate.mockImplementation((_name, _payload, _onSuccess, onError) => onError?.('refused'));
  await launchVendorApp({}, onResult);
  // Three launches, two results: the unreadable answer arrives as `undefined`, and the refusal
  // never reaches the callback.
  expect(onResult.mock.calls).toEqual([[{ status: 'USER_BLOCKED' }], [undefined]]);
});

test('an answer of the poker game is shown to the user who asked, and to nobody after them', async () => {
  const store = createAppStore();
  const logIn = (userId: number) => store.dispatch(setCheckLoginResponse({ userId }));
  const blocked = '{"status":"USER_BLOCKED"}';
  communicate.mockImplementation((_name, _payload, onSuccess) => onSuccess?.(blocked));
  logIn(1);
  // `openPoker` notes the user before its first wait, so the login on the next line already counts
  // as a change when the answer comes.
  const launch = openPoker(store, {});
  logIn(2);
  await launch;
  expect(store.getState().root.pokerModalsData).toBeFalsy();
  await openPoker(store, {});
  expect(store.getState().root.pokerModalsData).toEqual(JSON.parse(blocked));
});

test('the host is not asked without a permission to ask for, nor told of other channels', async () => {
  await expect(checkLocationPermission()).rejects.toThrow('Invalid Permission Enums');
  sendVendorAckToNative({ channelId: '2003' });
  expect(communicate).not.toHaveBeenCalled();
});
