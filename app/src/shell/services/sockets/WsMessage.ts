import type { NotifierZoneMessage } from '@/core/notifier/zoneTypes';

/** Heard on the main socket, but never sent: pushes may have been missed. */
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
