/*
 * Feeds event texts to fresh handlers over one real store and compares the dispatched actions, the
 * analytics queue and the calls to other services. Before each test a user is signed in; the tests
 * about leaving take that user away again. The later tests cover broken input and the carrom
 * channel.
 */
import { Platform } from 'react-native';
import { setCheckLoginResponse } from '@/core/actions/rootActions';
import { playApi } from '@/core/api/testing/playApi';
import { HmsManager } from '@/core/featureData/HmsManager';
import { SplitTest } from '@/core/featureData/SplitTest';
import { createAppStore } from '@/core/store/appStore';
import { Taxonomy } from '../analytics/Taxonomy';
import { DeepLinkManager } from '../deeplinks/DeepLinkManager';
import { CarromNotificationCounterEmitter, NotificationCounterEmitter } from '../vendor/notificationCounter';
import { CarromNativeMessageHandler } from './CarromNativeMessageHandler';
import { NativeMessageHandler } from './NativeMessageHandler';

const store = createAppStore();
/**
 * The spy still runs the real store. The handlers take `dispatch` from this object at each event,
 * so it sees what they send.
 */
const dispatch = jest.spyOn(store, 'dispatch');
const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
/**
 * Holds only what was passed to `store.dispatch` since the last clearing, in order.
 */
const actions = () => dispatch.mock.calls.map(([action]) => action);

/** An object payload crosses the bridge as JSON text inside the event's own. */
const event = (key: string, payload: unknown) => JSON.stringify({ key, payload: JSON.stringify(payload) });
/**
 * A direct call skips the subscription, so no host channel is needed.
 */
const receive = (text: string) => new NativeMessageHandler(store).NativeToJSHandler(text);
const receiveFromCarrom = (message: object) =>
  new CarromNativeMessageHandler(store).NativeToJSHandlerCarrom(JSON.stringify(message));

beforeEach(() => {
  jest.clearAllMocks();
  playApi(undefined);
  // Signing in passes through the spy as well; without the clearing after it, `actions()` would
  // begin with this action.
  store.dispatch(setCheckLoginResponse({ userId: 5 } as never));
  dispatch.mockClear();
});

// The last two rows expect no action: `PN` only logs, and `toString` would find an inherited
// function if the effects were a plain object and not a `Map`.
test.each([
  ['NOTIFIER_CONNECT', true, { type: 'INIT_NOTIFIER', payload: true }],
  ['TQ_LOGOUT', true, { type: 'TQ_LOGOUT', payload: true }],
  ['DOWNLOAD_STATUS_UNITY_SO', 1, { type: 'SET_SO_LOADER_STATUS', payload: { isUnitySOFileLoaded: true } }],
  ['SO_FILE_LOADER', 1, { type: 'SET_SO_LOADER_STATUS', payload: { isTQSOFileLoaded: true } }],
  ['PN', {}, undefined],
  ['toString', {}, undefined],
])('%s reaches the store and analytics', (key, payload, action) => {
  receive(event(key, payload));
  expect(actions()).toEqual(action ? [action] : []);
  // Analytics gets the event as it came, with its payload still JSON text and not the parsed
  // value.
  expect(queue.mock.calls).toEqual([[expect.anything(), JSON.parse(event(key, payload))]]);
});

test('a sign-in result reaches the store, and nobody else', () => {
  receive(event('onAppleIDSignInAuthComplete', { token: 'secret' }));
  expect(actions()).toEqual([{ type: 'CALL_APPLE_AUTH_COMPLETE_FUNC', payload: { token: 'secret' } }]);
  // The payload is cut off, so the token cannot be parsed. Even then only the key may be reported,
  // hence the same entry twice.
  receive(JSON.stringify({ key: 'onAppleIDSignInAuthComplete', payload: '{"token":"secret' }));
  const reported = [expect.anything(), { key: 'onAppleIDSignInAuthComplete' }];
  expect(queue.mock.calls).toEqual([reported, reported]);
});

test('links and feature data go to their owners; a refusal of the host clears what the rules see', () => {
  const openLink = jest.spyOn(DeepLinkManager, 'takeHostLink').mockImplementation(() => {});
  const setHmsData = jest.spyOn(SplitTest, 'setHmsData');
  const fetchData = jest.spyOn(HmsManager, 'getAllHMSData').mockResolvedValue(undefined);
  receive(event('DL', { landingPageURL: 'x' }));
  // A link that does not parse never reaches `takeHostLink`, which is why one call is expected
  // from two events.
  receive(JSON.stringify({ key: 'DL', payload: '{"landing' }));
  receive(event('HMSDATA', { success: true, payload: { attributes: {} } }));
  // The refusal carries a payload too, but `success` decides: `null` is set, and the data are
  // fetched all the same, which makes two fetches.
  receive(event('HMSDATA', { success: false, payload: { attributes: {} } }));
  expect(openLink.mock.calls).toEqual([[{ landingPageURL: 'x' }]]);
  expect(setHmsData.mock.calls).toEqual([[{ attributes: {} }], [null]]);
  expect(fetchData).toHaveBeenCalledTimes(2);
});

// On Android a separate `NOTIFIER_CONNECT` does this work, so reconnecting here too would do it
// twice.
test.each([
  ['ios', 1],
  ['android', 0],
] as const)('who comes back to the client on %s gets the connections from it %i times', (os, times) => {
  const platform = jest.replaceProperty(Platform, 'OS', os);
  const reconnect = jest.spyOn(DeepLinkManager, 'returnFromTQApp').mockImplementation(() => {});
  receive(event('RESUME_VPX_LOBBY', {}));
  expect(reconnect).toHaveBeenCalledTimes(times);
  platform.restore();
});

// Of the three events, the first counts for the hub, the second has its zones the other way round
// and counts for nobody, and the third counts for carrom alone: one call each.
test('zones are counted for the hub only when its zone comes first; carrom has a counter of its own', () => {
  const [lobby, carrom] = [jest.fn(), jest.fn()];
  const stops = [
    NotificationCounterEmitter.listen('NOTIFICATION_COUNTER', lobby),
    CarromNotificationCounterEmitter.listen('NOTIFICATION_COUNTER', carrom),
  ];
  const zones = (...names: string[]) => ({ zoneDataList: names.map((zone) => ({ zone, dataList: [] })) });
  receive(event('EDS', zones('5000', '1')));
  receive(event('EDS', zones('1', '5000')));
  receiveFromCarrom({ eds: true, payload: JSON.stringify(zones('5000')) });
  expect([lobby.mock.calls.length, carrom.mock.calls.length]).toEqual([1, 1]);
  // The emitters outlive the test, so the listeners have to be taken off.
  for (const stop of stops) stop();
});

test('at the login neither a prize nor the end of a game meets the next user', () => {
  // A response without a `userId` leaves nobody signed in, which is the state the handlers check
  // for.
  store.dispatch(setCheckLoginResponse({} as never));
  dispatch.mockClear();
  receive(event('EDS', { zoneDataList: [{ zone: '1004', dataList: [{ id: 1, message: 'You won' }] }] }));
  receiveFromCarrom({ exitCode: 404 });
  expect(actions()).toEqual([]);
});

test('while a user leaves, nothing is asked that would be stored for the next one', async () => {
  store.dispatch(setCheckLoginResponse({} as never));
  // One function answers both requests, so a single expectation covers the balance and the feature
  // data. Its answer is a full success, so nothing but the missing user holds the requests back.
  const ask = jest.fn(async () => ({
    success: true,
    cashBalance: 7,
    payload: { attributes: {}, configData: {} },
  }));
  playApi({ getAllHMSData: ask, getAccountBalance: ask });
  receive(event('HMSDATA', { success: true, payload: {} }));
  receive(event('RESUME_VPX_LOBBY', {}));
  expect(ask).not.toHaveBeenCalled();
});

// The texts fail at different depths: `''` and `{` are not JSON, `null` and `7` are JSON but no
// objects, and the last two are events whose payload is broken or absent. `HMSDATA` without a
// payload counts as a refusal and touches no store.
test('what does not parse raises nothing', () => {
  for (const text of ['', '{', 'null', '7', '{"key":"EDS","payload":"{"}', '{"key":"HMSDATA"}'])
    receive(text);
  new CarromNativeMessageHandler(store).NativeToJSHandlerCarrom('{');
  receiveFromCarrom({ eds: true, payload: '{' });
  expect(actions()).toEqual([]);
});

// An exit code of 0 is stored only when the key names it; the bare `{ exitCode: 0 }` of the last
// row is no known message.
test.each([
  [{ exitCode: 3 }, { type: 'SET_UNITY_EXIT_CODE', payload: { carromExitCodeStatus: 3 } }],
  [
    { exitCode: 0, key: 'EXIT_CODE' },
    { type: 'SET_UNITY_EXIT_CODE', payload: { carromExitCodeStatus: 0 } },
  ],
  [{ unityLoaded: true }, { type: 'SET_UNITY_LOADED_GIF_STATUS', payload: { GIFLoaderStatus: true } }],
  [{ exitCode: 0 }, undefined],
])('carrom: %j', (message, action) => {
  receiveFromCarrom(message);
  expect(actions()).toEqual(action ? [action] : []);
});
