import { useEffect } from 'react';
import { Screen } from '@/core/constants/Screen';
import { useAppSelector } from '@/core/store/hooks';
import { selectSessionId } from '@/core/store/selectors/user';
import { openMainSocket } from '@/shell/services/sockets/openMainSocket';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';

/** The carrom lobby takes the connection to its own address; it comes back when the user leaves. */
export function useMainSocket() {
  const prevRoute = useAppSelector(({ root }) => root.nav.prevRoute);
  const ssid = useAppSelector(selectSessionId);
  useEffect(() => {
    if (prevRoute !== Screen.CARROM_LOBBY) return;
    WebSocketEventWrapper.disconnectWebsocket();
    openMainSocket(ssid);
  }, [prevRoute]);
}
