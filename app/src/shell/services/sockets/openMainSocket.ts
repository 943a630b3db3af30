import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { WebSocketEventWrapper } from './sockets';

/** Opens the connection for lobby and contest updates anew, whatever it was used for before. */
export function openMainSocket(ssid: string | null | undefined, address = UrlRegistry.urls.ws) {
  if (address && ssid) WebSocketEventWrapper.init(address, ssid);
}

/** The same with a new session, at the address that the open screen uses: the carrom lobby has its own. */
export const renewSocket = (ssid: string | null | undefined) =>
  openMainSocket(ssid, WebSocketEventWrapper.wsUrl ?? undefined);
