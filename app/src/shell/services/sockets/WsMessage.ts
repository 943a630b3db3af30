import type { NotifierZoneMessage } from '@/core/notifier/zoneTypes';

/**
 * The client's own message to the listeners of the main socket, after a new connection: pushes may have been
 * missed.
 */
export const RECONNECTED = 'reconnected';

/** One push of the service. */
export type WsMessage = {
  type?: string;
  messageType?: string;
  userId?: number | string;
  channelId?: number | string;
  zoneDataList?: NotifierZoneMessage['zoneDataList'];
  [field: string]: unknown;
};
