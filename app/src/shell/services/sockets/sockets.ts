import { WebSocketBase } from './WebSocketBase';

/** Lobby and contest updates. */
export const WebSocketEventWrapper = new WebSocketBase();
/** Promotional zones; never opened in the store flavour. */
export const notifierEventWrapper = new WebSocketBase(true);

/** They stay closed until somebody opens them again. */
export function closeSockets() {
  notifierEventWrapper.disconnectSockets(true);
  WebSocketEventWrapper.disconnectSockets(true);
}

/** Takes `closeSockets` back, for a user who hasn't left after all. */
export function reopenSockets() {
  notifierEventWrapper.reopen();
  WebSocketEventWrapper.reopen();
}
