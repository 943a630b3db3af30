import type { NotifierZoneMessage } from '@/core/notifier/zoneTypes';

export type WsMessage = {
  type?: string;
  messageType?: string;
  userId?: number | string;
  channelId?: number | string;
  zoneDataList?: NotifierZoneMessage['zoneDataList'];
  [field: string]: unknown;
};

/** A frame is one JSON object as text; anything else is no message. */
export function parseFrame(data: unknown): WsMessage | null {
  if (typeof data !== 'string') return null;
  try {
    const message: unknown = JSON.parse(data);
    return message && typeof message === 'object' && !Array.isArray(message) ? (message as WsMessage) : null;
  } catch {
    return null;
  }
}
