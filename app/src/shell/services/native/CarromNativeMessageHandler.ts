/*
 * Listens on the carrom channel and turns each event into a store action or a notification count,
 * then queues the whole message for analytics. `keyOf` settles what a message is about, because
 * carrom marks some kinds by a field and not by a key.
 */
import { setUnityExitCode, setUnityLoaderGIFstatus } from '@/core/actions/rootActions';
import { selectUserId } from '@/core/store/selectors/user';
import type { StoreAccess } from '@/core/store/storeAccess';
import { Taxonomy, TaxonomyEvents } from '../analytics/Taxonomy';
import { handleHVEdsMessageZonesCarrom } from '../vendor/notificationCounter';
import { hostModules } from './hostModules';
import { parseEvent } from './parseEvent';

/**
 * The fields are tested for truth, so a zero needs the key: `{ exitCode: 0, key: 'EXIT_CODE' }`
 * stores 0, while `{ exitCode: 0 }` alone matches nothing.
 */
function keyOf(message: Record<string, unknown>): unknown {
  if (message.exitCode) return 'EXIT_CODE';
  if (message.unityLoaded) return 'UNITY_LOADED';
  if (message.eds) return 'EDS';
  return message.key;
}

/** The channel of the native carrom game: its end, its engine's readiness, and its notifier zones. */
export class CarromNativeMessageHandler {
  private unsubscribe: (() => void) | null = null;

  constructor(private readonly store: StoreAccess) {}

  startListening() {
    // A second start replaces the first subscription; otherwise each event would be handled twice.
    this.unsubscribe?.();
    this.unsubscribe = hostModules.subscribe('NativeToJSHandlerForCarrom', (text) =>
      this.NativeToJSHandlerCarrom(text),
    );
  }

  stopListening() {
    this.unsubscribe?.();
    this.unsubscribe = null;
  }

  dispatchEvent(key: unknown, message: Record<string, unknown>) {
    const { dispatch, getState } = this.store;
    // At the login the game was that of whoever has left.
    if (key === 'EXIT_CODE' && selectUserId(getState()))
      dispatch(setUnityExitCode({ carromExitCodeStatus: Number(message.exitCode) || 0 }));
    if (key === 'UNITY_LOADED') dispatch(setUnityLoaderGIFstatus({ GIFLoaderStatus: message.unityLoaded }));
    if (key === 'EDS') handleHVEdsMessageZonesCarrom(parseEvent(message.payload));
  }

  NativeToJSHandlerCarrom(eventText: unknown) {
    const message = parseEvent(eventText);
    if (!message) return;
    this.dispatchEvent(keyOf(message), message);
    Taxonomy.queue(TaxonomyEvents.GENERIC.NATIVE_MESSAGE_RECEIVED, message);
  }
}
