/*
 * Two separate emitters and the handlers that feed them. A message passes through `countsForHub`,
 * and if it counts, the listeners of that handler's emitter are called without being told what
 * came.
 */
import { EventBus } from '@/core/events';

const HV_EDS_ZONE = '5000';
export const EVENT_LISTENER_KEYS = {
  NOTIFICATION_COUNTER: 'NOTIFICATION_COUNTER',
  NOTIFICATION_COUNTER_CARROM: 'NOTIFICATION_COUNTER_CARROM',
};

/** The hub app listens here for new notifications; nothing of this client does. */
class NotificationCounter {
  private readonly listeners = new EventBus();

  listen(name: string, callback: () => void): () => void {
    // A new function for each call: the callback gets no arguments, and the returned function
    // names exactly this registration.
    const listener = () => callback();
    this.listeners.addListener(name, listener);
    return () => this.listeners.removeListener(name, listener);
  }

  emit(name: string) {
    this.listeners.emit(name);
  }
}

export const NotificationCounterEmitter = new NotificationCounter();
export const CarromNotificationCounterEmitter = new NotificationCounter();

type ZoneMessage = { zoneDataList?: unknown; [field: string]: unknown } | null | undefined;

function countsForHub(message: ZoneMessage) {
  const zones = message?.zoneDataList;
  // The first zone alone decides: `[{ zone: '1' }, { zone: '5000' }]` doesn't count, nor does an
  // empty list or the number 5000.
  return Array.isArray(zones) && zones[0]?.zone === HV_EDS_ZONE;
}

export function handleHVEdsMessageZones(message: ZoneMessage) {
  if (countsForHub(message)) NotificationCounterEmitter.emit(EVENT_LISTENER_KEYS.NOTIFICATION_COUNTER);
}

export function handleHVEdsMessageZonesCarrom(message: ZoneMessage) {
  if (countsForHub(message)) CarromNotificationCounterEmitter.emit(EVENT_LISTENER_KEYS.NOTIFICATION_COUNTER);
}
