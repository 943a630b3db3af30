import { WebSocketBase } from './WebSocketBase';

/** Lobby and contest updates. */
export const WebSocketEventWrapper = new WebSocketBase();
/** Promotional zones; never opened in the store flavour. */
export const notifierEventWrapper = new WebSocketBase(true);

/** Neither connects again by itself. */
export function closeSockets() {
  notifierEventWrapper.disconnectSockets(true);
  WebSocketEventWrapper.disconnectSockets(true);
}

/** For a user who was about to leave, and stays. */
export function reopenSockets() {
  notifierEventWrapper.reopen();
  WebSocketEventWrapper.reopen();
}
