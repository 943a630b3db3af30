/*
 * Receives the text events of the host's general channel, parses them and runs the effect
 * registered for their key. An effect dispatches to the store or hands the payload to the owner of
 * links, journeys, feature data or notifications. After the effect the event is queued for
 * analytics, the sign-in result with its key alone. Effects that concern a user check the store
 * for one when the event arrives.
 */
import {
  callAppleAuthCompleteFunc,
  getAccountBalance,
  setInitNotifier,
  setSOLoaderStatus,
  setTQLogout,
} from '@/core/actions/rootActions';
import { HmsManager } from '@/core/featureData/HmsManager';
import { SplitTest } from '@/core/featureData/SplitTest';
import { JSONParse } from '@/core/helpers/CommonUtils';
import { parseSecretJSON } from '@/core/helpers/parseSecretJSON';
import { LOG_MODULES, Logger } from '@/core/logger';
import { handleNotifierMessage } from '@/core/notifier/handleNotifierMessage';
import { isIOS, platformName } from '@/core/platformName';
import { selectUserId } from '@/core/store/selectors/user';
import type { StoreAccess } from '@/core/store/storeAccess';
import { Taxonomy, TaxonomyEvents } from '../analytics/Taxonomy';
import { DeepLinkManager } from '../deeplinks/DeepLinkManager';
import { handleHVEdsMessageZones } from '../vendor/notificationCounter';
import { handleVendorData } from '../vendor/vendorJourneys';
import { hostModules } from './hostModules';
import { NativeCommunication } from './NativeCommunication';
import { parseEvent } from './parseEvent';

/** Carries a credential, which neither analytics nor the log may see. */
const APPLE_SIGN_IN = 'onAppleIDSignInAuthComplete';

/**
 * The payload is unchecked host data, already parsed if it was text; each effect has to narrow it
 * itself.
 */
type Effect = (payload: unknown, store: StoreAccess) => void;

/** For what asks the service about its user. While one leaves, the answer would be theirs and meet the next one. */
const ofUser =
  (effect: Effect): Effect =>
  (payload, store) => {
    // Asked at each event and not when the table is built, because users come and go while the
    // handler listens.
    if (selectUserId(store.getState())) effect(payload, store);
  };

/**
 * A `Map` finds only the keys set here, so a host key such as `toString` has no effect.
 */
const effects = new Map<string, Effect>([
  [
    'EDS',
    (payload, { dispatch, getState }) => {
      const message = parseEvent(payload);
      handleHVEdsMessageZones(message);
      // At the login it is still for whoever has left.
      if (message && selectUserId(getState()))
        handleNotifierMessage({ ...message, OS: platformName() }, dispatch);
    },
  ],
  [
    'DOWNLOAD_STATUS_UNITY_SO',
    (_, { dispatch }) => dispatch(setSOLoaderStatus({ isUnitySOFileLoaded: true })),
  ],
  ['SO_FILE_LOADER', (_, { dispatch }) => dispatch(setSOLoaderStatus({ isTQSOFileLoaded: true }))],
  [APPLE_SIGN_IN, (result, { dispatch }) => dispatch(callAppleAuthCompleteFunc(parseEvent(result) ?? {}))],
  ['LAUNCH_VENDOR_JOURNEYS', (journey) => void handleVendorData(parseEvent(journey))],
  [
    'RESUME_VPX_LOBBY',
    ofUser((_, { dispatch }) => {
      // The balance may have changed while the user was away from the client.
      void dispatch(getAccountBalance());
      // Android sends a NOTIFIER_CONNECT for this.
      if (isIOS()) DeepLinkManager.returnFromTQApp();
    }),
  ],
  ['NOTIFIER_CONNECT', (flag, { dispatch }) => dispatch(setInitNotifier(flag === true))],
  ['TQ_LOGOUT', (flag, { dispatch }) => dispatch(setTQLogout(flag === true))],
  [
    'DL',
    (payload) => {
      // `parseEvent` gives nothing usable for broken text, and such a link is dropped.
      const link = parseEvent(payload);
      if (link) DeepLinkManager.takeHostLink(link);
    },
  ],
  [
    'HMSDATA',
    ofUser((payload) => {
      const data = parseEvent(payload);
      // Anything but a clear success, an unreadable payload included, sets `null`, so that no
      // earlier attributes stay in force.
      SplitTest.setHmsData(data?.success === true ? data.payload : null);
      void HmsManager.getAllHMSData();
    }),
  ],
  ['PN', () => Logger(LOG_MODULES.NATIVE_BRIDGE_INCOMING).warn('Notifier Key not Found')],
]);

/** Turns the host's events into store actions, links and journeys. */
export class NativeMessageHandler {
  private unsubscribe: (() => void) | null = null;

  constructor(private readonly store: StoreAccess) {}

  startListening() {
    // Ends an earlier subscription first, so that starting twice does not handle each event twice.
    this.unsubscribe?.();
    this.unsubscribe = hostModules.subscribe('NativeToJSHandler', (text) => this.NativeToJSHandler(text));
    // Sent after subscribing, so that whatever the host sends in response finds a listener.
    if (isIOS()) NativeCommunication.signalListenStart();
  }

  stopListening() {
    this.unsubscribe?.();
    this.unsubscribe = null;
  }

  /** An object payload crosses the bridge as JSON text inside the event's own. */
  dispatchEvent(key: string, payload: unknown) {
    const parse = key === APPLE_SIGN_IN ? parseSecretJSON : JSONParse;
    // Text is parsed once more: the payload `"true"` becomes `true`, which `TQ_LOGOUT` accepts,
    // while `"1"` becomes `1` and counts as false there. An unknown key does nothing.
    effects.get(key)?.(typeof payload === 'string' ? parse(payload) : payload, this.store);
  }

  NativeToJSHandler(eventText: unknown) {
    const message = parseEvent(eventText);
    if (!message) return;
    this.dispatchEvent(String(message.key), message.payload);
    // Leaves the payload out whether or not it could be parsed.
    const reported = message.key === APPLE_SIGN_IN ? { key: message.key } : message;
    Taxonomy.queue(TaxonomyEvents.GENERIC.NATIVE_MESSAGE_RECEIVED, reported);
  }
}
