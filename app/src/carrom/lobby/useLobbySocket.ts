import { useAppStore } from '@/core/store/hooks';
import { selectSessionId } from '@/core/store/selectors/user';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';

/** Takes the main connection to the carrom lobby's own address; it comes back when the user leaves the lobby. */
export function useLobbySocket() {
  const { getState } = useAppStore();
  return () => {
    const { wsLobby } = getState().root.configData.carromZkData?.appConfig_v2?.urls ?? {};
    const session = selectSessionId(getState());
    const { socket, wsUrl } = WebSocketEventWrapper;
    if (!wsLobby || !session || (socket && wsUrl === wsLobby)) return;
    WebSocketEventWrapper.disconnectWebsocket();
    WebSocketEventWrapper.init(wsLobby, session);
  };
}
