import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { WebSocketEventWrapper } from './sockets';

/** Opens the connection for lobby and contest updates anew, whatever it was used for before. */
export function openMainSocket(ssid: string | null | undefined, address = UrlRegistry.urls.ws) {
  if (address && ssid) WebSocketEventWrapper.init(address, ssid);
}
