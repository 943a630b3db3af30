import { useEffect } from 'react';
import { Screen } from '@/core/constants/Screen';
import { useAppSelector } from '@/core/store/hooks';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';

/** The carrom lobby takes the connection to its own address; it comes back when the user leaves. */
export function useMainSocket() {
  const prevRoute = useAppSelector(({ root }) => root.nav.prevRoute);
  const ssid = useAppSelector(({ root }) => root.configData.ssid);
  useEffect(() => {
    if (prevRoute !== Screen.CARROM_LOBBY) return;
    WebSocketEventWrapper.disconnectWebsocket();
    WebSocketEventWrapper.init(UrlRegistry.urls.ws, ssid ?? '');
  }, [prevRoute]);
}
