/*
 * Makes the native modules that the client calls out of one shared `SimulatedHost`. Most methods
 * become a `host.request` with a name and a payload of text or null; they differ in how the caller
 * hears the answer: not at all, through trailing callbacks, or by a promise. Events go the other
 * way, from the host to whoever has used `subscribe`. Carrom keeps state between calls: launching
 * sends the launch data that was last set.
 */
import type { HostModules, Reply } from '@/shell/services/native/modules';
import { usualAnswers } from './answers';
import { relayServiceEvents, stopRelay } from './relayServiceEvents';
import { SimulatedHost } from './SimulatedHost';

export const host = new SimulatedHost(usualAnswers);
// Browser journeys read the recorded requests through this global.
globalThis.simulatedHost = host;

/** A method that only tells the host something. */
const told =
  (name: string) =>
  (...values: unknown[]) =>
    void host.request(name, values.length ? String(values[0]) : null);

/** A method whose last arguments are its callbacks. */
const asked =
  (name: string, callbacks: 1 | 2) =>
  (...values: unknown[]) => {
    // The callbacks are cut off the end, so `callbacks` has to match the method's signature. For
    // `initiatePayment(data, 'upi', 'bank', reply)` with 1, `reply` is the callback and only
    // `data` is sent on; the arguments between them are dropped. A call with nothing but callbacks
    // sends null.
    const replies = values.slice(-callbacks) as Reply[];
    const [payload] = values.slice(0, -callbacks);
    void host.request(name, payload === undefined ? null : String(payload), replies[0], replies[1]);
  };

const promised = (name: string, payload: unknown = null) =>
  new Promise((resolve, reject) => {
    // The payload goes out as JSON here, not through `String` as above: objects keep their
    // content, and a string gains quotes.
    void host.request(name, payload === null ? null : JSON.stringify(payload), resolve, reject);
  });

function communicate(name: string, payload: string | null, onSuccess: Reply | null, onError: Reply | null) {
  // The client asks for a pending link as soon as somebody has logged in.
  if (name === 'PROCESS_DEEP_LINK') relayServiceEvents(host);
  // The relay is stopped before the caller hears of the success, so no event for the old user
  // arrives after it. When the request is refused the relay runs on.
  const succeed: Reply = (...values) => {
    if (name === 'REMOVE_LOGGED_IN_DATA') stopRelay();
    onSuccess?.(...values);
  };
  void host.request(name, payload, succeed, onError);
}

/** What the game was given to start with. */
let launched: string | null = null;
/**
 * This channel carries JSON text, such as `{"unityLoaded":true}`, hence `deliverText` and not
 * `deliver`.
 */
const tellCarrom = (event: object) => host.deliverText('NativeToJSHandlerForCarrom', JSON.stringify(event));
/** A game that fails while it loads ends with a code, too. */
const endCarrom: Reply = (exitCode) => tellCarrom({ exitCode });

export const simulatedModules: HostModules = {
  NativeCommunication: {
    communicate,
    validateGeoLocation: asked('validateGeoLocation', 2),
    refreshHMSData: told('refreshHMSData'),
    signalListenStart: told('signalListenStart'),
    getConfigData: asked('getConfigData', 2),
    sendAppUpdateData: asked('sendAppUpdateData', 1),
    startDownload: asked('startDownload', 1),
    shouldShowSwitchTOTQ: asked('shouldShowSwitchTOTQ', 1),
    getUnitySoDownloadStatus: asked('getUnitySoDownloadStatus', 1),
    updateToolTipFlags: told('updateToolTipFlags'),
    showAppRatingsDialog: told('showAppRatingsDialog'),
    openSettings: told('openSettings'),
    setAddCashInProgressFlag: told('setAddCashInProgressFlag'),
    sendSMS: told('sendSMS'),
    getUserContacts: asked('getUserContacts', 2),
    fetchContacts: asked('fetchContacts', 2),
    getAddressBookConsentStatus: asked('getAddressBookConsentStatus', 2),
    setAddressBookConsentStatus: asked('setAddressBookConsentStatus', 2),
    parseCookies: (cookies) => promised('parseCookies', cookies),
    getNAEData: () => promised('getNAEData') as Promise<string>,
    setUserInfo: told('setUserInfo'),
    showResetPassword: told('showResetPassword'),
    // The result comes back as an event, not to the caller, and no error reply is given.
    handleAppleIDSignInOnPress() {
      void host.request('handleAppleIDSignInOnPress', null, (result) =>
        host.deliver('onAppleIDSignInAuthComplete', result),
      );
    },
    doLogout: asked('doLogout', 2),
    switchToTQApp: asked('switchToTQApp', 2),
    handleDeeplink: told('handleDeeplink'),
  },
  ZudNativeCommunication: {
    createUpiPresenters: told('createUpiPresenters'),
    getSDKSupportedApps: asked('getSDKSupportedApps', 1),
    initJusPaySDK: asked('initJusPaySDK', 1),
    initiatePayment: asked('initiatePayment', 1),
    initiateJuspayPayment: asked('initiateJuspayPayment', 1),
    // The caller takes a plain return value, so this can't wait for the host: it is the text of an
    // empty list.
    getGatewayCapabilities: () => '[]',
    cancelPayment: told('cancelPayment'),
  },
  CarromReactNativeBridge: {
    getConfigData: asked('carromConfig', 2),
    communicate,
    setLaunchData(launchData) {
      // Kept before the host is asked, so it is there for `launchCarrom` however the loading ends.
      launched = launchData;
      void host.request('setLaunchData', launchData, () => tellCarrom({ unityLoaded: true }), endCarrom);
    },
    launchCarrom: () => void host.request('launchCarrom', launched, endCarrom),
    log: told('log'),
  },
  subscribe: (channel, handler) => host.subscribe(channel, handler),
};
