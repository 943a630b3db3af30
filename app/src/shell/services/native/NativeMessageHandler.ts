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
import { LOG_MODULES, Logger } from '@/core/logger';
import { handleNotifierMessage } from '@/core/notifier/handleNotifierMessage';
import { isIOS, platformName } from '@/core/platformName';
import type { StoreAccess } from '@/core/store/storeAccess';
import { Taxonomy, TaxonomyEvents } from '../analytics/Taxonomy';
import { DeepLinkManager } from '../deeplinks/DeepLinkManager';
import { handleHVEdsMessageZones } from '../vendor/notificationCounter';
import { handleVendorData } from '../vendor/vendorJourneys';
import { hostModules } from './hostModules';
import { NativeCommunication } from './NativeCommunication';
import { parseEvent } from './parseEvent';

const APPLE_SIGN_IN = 'onAppleIDSignInAuthComplete';

// biome-ignore lint/suspicious/noExplicitAny: each key has a payload of its own form, checked where it is used
type Effect = (payload: any, store: StoreAccess) => void;

const effects: Record<string, Effect | undefined> = {
  EDS: (message, { dispatch }) => {
    handleHVEdsMessageZones(message);
    if (message) handleNotifierMessage({ ...message, OS: platformName() }, dispatch);
  },
  DOWNLOAD_STATUS_UNITY_SO: (_, { dispatch }) => dispatch(setSOLoaderStatus({ isUnitySOFileLoaded: true })),
  SO_FILE_LOADER: (_, { dispatch }) => dispatch(setSOLoaderStatus({ isTQSOFileLoaded: true })),
  [APPLE_SIGN_IN]: (result, { dispatch }) => dispatch(callAppleAuthCompleteFunc(result)),
  LAUNCH_VENDOR_JOURNEYS: (journey) => void handleVendorData(journey),
  RESUME_VPX_LOBBY: (_, { dispatch }) => void dispatch(getAccountBalance()),
  NOTIFIER_CONNECT: (flag, { dispatch }) => dispatch(setInitNotifier(flag)),
  TQ_LOGOUT: (flag, { dispatch }) => dispatch(setTQLogout(flag)),
  DL: (link) => DeepLinkManager.processDeeplink({ ...link }),
  HMSDATA: (data) => {
    SplitTest.setHmsData(data?.success === true ? data.payload : null);
    void HmsManager.getAllHMSData();
  },
};

/** Turns the host's events into store actions, links and journeys. */
export class NativeMessageHandler {
  private readonly logger = Logger(LOG_MODULES.NATIVE_BRIDGE_INCOMING);
  private unsubscribe: (() => void) | null = null;

  constructor(private readonly store: StoreAccess) {}

  startListening() {
    this.unsubscribe?.();
    this.unsubscribe = hostModules.subscribe('NativeToJSHandler', (text) => this.NativeToJSHandler(text));
    if (isIOS()) NativeCommunication.signalListenStart();
  }

  stopListening() {
    this.unsubscribe?.();
    this.unsubscribe = null;
  }

  dispatchEvent(key: string, payload: unknown) {
    const effect = effects[key];
    if (effect) effect(typeof payload === 'string' ? JSONParse(payload) : payload, this.store);
    else this.logger.warn('Notifier Key not Found');
  }

  NativeToJSHandler(eventText: unknown) {
    const message = parseEvent(eventText);
    if (!message) return;
    this.dispatchEvent(String(message.key), message.payload);
    // A sign-in result is a credential: that it came may be counted, what it says may not.
    const reported = message.key === APPLE_SIGN_IN ? { key: message.key } : message;
    Taxonomy.queue(TaxonomyEvents.GENERIC.NATIVE_MESSAGE_RECEIVED, reported);
  }
}
