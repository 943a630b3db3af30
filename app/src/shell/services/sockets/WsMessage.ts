import type { NotifierZoneMessage } from '@/core/notifier/zoneTypes';

/** One push of the service. */
export type WsMessage = {
  type?: string;
  messageType?: string;
  userId?: number | string;
  channelId?: number | string;
  zoneDataList?: NotifierZoneMessage['zoneDataList'];
  [field: string]: unknown;
};
