import { Ws } from '@/core/constants/Ws';
import { EventBus } from '@/core/events';
import { parseRecord } from '@/core/helpers/parseRecord';
import { LOG_MODULES, Logger } from '@/core/logger';
import { RECONNECTED, type WsMessage } from './WsMessage';

type Listener = (message: WsMessage) => void;
type Timer = ReturnType<typeof setTimeout>;

const { COMMANDS, CONFIGS, EVENTS } = Ws;

/** A heartbeat later than this comes after a sleep. A hidden browser tab delays its timers by less. */
const SLEEP = 60_000;

/**
 * One long-lived connection: handshake, heartbeat, growing reconnect delay, and every push handed to the
 * listeners of its name. At most one socket counts at a time: events of a replaced one are ignored.
 */
export class WebSocketBase {
  wsUrl: string | null = null;
  socket: WebSocket | null = null;
  debounceInterval: number = CONFIGS.DEBOUNCE_START_INTERVAL;
  missedHearbeatCount = 0;
  sessionId: string | null = null;
  userId: number | string | null = null;
  channelId: number | string | null = null;
  isForceDisconnect = false;

  private heartbeatInterval: Timer | null = null;
  private connectTimeout: Timer | null = null;
  private silenceTimeout: Timer | null = null;
  private waitingToSend: Timer | null = null;
  private unsent: string[] = [];
  /** Since the last forced disconnect. */
  private hasBeenReady = false;
  /** The socket opened last. A close of it reconnects even after `socket` was let go. */
  private latest: WebSocket | null = null;
  private readonly listeners = new EventBus<Record<string, WsMessage>>();
  private readonly logger = Logger(LOG_MODULES.WEBSOCKET);

  constructor(readonly isNotifier = false) {}

  init(wsUrl: string, sessionId: string, userId?: number | string, channelId?: number | string) {
    // A session that comes back has missed pushes, so the listeners will hear `RECONNECTED`.
    if (this.isForceDisconnect && sessionId === this.sessionId) this.hasBeenReady = true;
    this.wsUrl = wsUrl;
    this.sessionId = sessionId;
    this.userId = userId ?? null;
    this.channelId = channelId ?? null;
    this.isForceDisconnect = false;
    this.connectWebsocket();
  }

  destroy() {
    this.disconnectWebsocket();
  }

  connectWebsocket() {
    this.cancelConnect();
    this.connectTimeout = setTimeout(() => this.connectNow(), this.debounceInterval);
  }

  private connectNow() {
    this.cancelConnect();
    if (this.wsUrl) this.openSocket(this.wsUrl);
    else this.logger.warn('no address to connect to');
  }

  disconnectWebsocket() {
    this.cancelSilenceWatch();
    const socket = this.socket;
    this.socket = null;
    socket?.close();
  }

  disconnectSockets(force: boolean) {
    this.isForceDisconnect = force;
    if (force) {
      this.hasBeenReady = false;
      this.cancelConnect();
      this.stopHeartbeat();
      this.dropUnsent();
    }
    this.disconnectWebsocket();
  }

  /** Takes a forced disconnect back. */
  reopen() {
    const { wsUrl, sessionId, userId, channelId } = this;
    if (!this.isForceDisconnect || !wsUrl || !sessionId) return;
    this.init(wsUrl, sessionId, userId ?? undefined, channelId ?? undefined);
  }

  sendReady(sessionId: string) {
    if (this.isNotifier) {
      const { userId, channelId: channel } = this;
      this.sendNow({ messageType: COMMANDS.NOTI_INIT, userId, channel, timestamp: this.getSendTime() });
      return;
    }
    this.sendNow({ type: COMMANDS.READY, sessionId, time: this.getSendTime() });
    this.watchForSilence();
  }

  getSendTime() {
    return Date.now();
  }

  /** Sends once the current socket is open; without a connection the message is dropped. */
  sendWSMessage(message: object) {
    if (!this.socket) return;
    this.unsent.push(JSON.stringify(message));
    this.sendWaiting();
  }

  listen(name: string, callback: Listener): () => void {
    const listener: Listener = (message) => callback(message);
    this.addListener(name, listener);
    return () => this.removeListener(name, listener);
  }

  addListener(name: string, callback: Listener) {
    this.listeners.addListener(name, callback);
  }

  removeListener(name: string, callback: Listener) {
    this.listeners.removeListener(name, callback);
  }

  emit(name: string, message: WsMessage) {
    this.listeners.emit(name, message);
  }

  private openSocket(url: string) {
    this.stopHeartbeat();
    this.cancelSilenceWatch();
    const former = this.socket;
    const socket = new WebSocket(url);
    this.latest = socket;
    this.socket = socket;
    former?.close();
    this.watchForSilence();
    socket.onopen = () => this.latest === socket && this.handleOpen();
    socket.onclose = () => this.latest === socket && this.handleClose();
    socket.onerror = () => this.logger.warn('socket error');
    socket.onmessage = (event) => this.socket === socket && this.processIncomingMessage(event.data);
  }

  private handleOpen() {
    this.debounceInterval = CONFIGS.DEBOUNCE_START_INTERVAL;
    this.cancelSilenceWatch();
    if (this.sessionId) this.sendReady(this.sessionId);
  }

  private handleClose() {
    this.socket = null;
    // After a close that was wanted the service has not failed, and the next user need not wait.
    if (!this.isForceDisconnect && this.debounceInterval < CONFIGS.MAX_DEBOUNCE_INTERVAL) {
      this.debounceInterval += CONFIGS.DEBOUNCE_INTERVAL_INCREASE;
    }
    this.stopHeartbeat();
    this.cancelSilenceWatch();
    if (!this.isForceDisconnect) this.connectWebsocket();
  }

  /** The other side is silent. Its close event may take minutes to come, so it counts as closed at once. */
  private giveUp() {
    this.latest = null;
    this.disconnectWebsocket();
    this.handleClose();
  }

  private processIncomingMessage(data: unknown) {
    const message: WsMessage | null = parseRecord(data);
    if (!message) return;
    const name = (this.isNotifier ? message.messageType : message.type) ?? '';
    switch (name) {
      case EVENTS.READY_RESPONSE:
        this.userId = message.userId ?? null;
        this.channelId = message.channelId ?? null;
        this.cancelSilenceWatch();
        this.startHeartbeating(CONFIGS.HEARTBEAT_INTERVAL);
        if (this.hasBeenReady) this.emit(RECONNECTED, message);
        this.hasBeenReady = true;
        return;
      case EVENTS.NOTI_HEART_BEAT_SETUP:
        this.startHeartbeating(Number(message.heartBeatIntervalInMilliSeconds) || CONFIGS.HEARTBEAT_INTERVAL);
        return;
      case EVENTS.HEART_BEAT_ACK:
      case EVENTS.NOTI_HEART_BEAT_ACK:
        this.missedHearbeatCount = Math.max(0, this.missedHearbeatCount - 1);
        return;
      default:
        this.emit(this.isNotifier && message.zoneDataList ? EVENTS.NOTI_ZONES : name, message);
    }
  }

  private startHeartbeating(interval: number) {
    this.stopHeartbeat();
    this.missedHearbeatCount = 0;
    let due = Date.now() + interval;
    this.heartbeatInterval = setInterval(() => {
      const delay = Date.now() - due;
      due = Date.now() + interval;
      // The connection may have died meanwhile without a word. A clock that was set back needs a new one as
      // well: then the lists are fetched again, and with them the service's time.
      if (Math.abs(delay) > SLEEP) return this.connectNow();
      if (this.missedHearbeatCount >= CONFIGS.HEARTBEAT_MISSES_ALLOWED) {
        this.giveUp();
        return;
      }
      this.missedHearbeatCount += 1;
      this.sendHeartBeat();
    }, interval);
  }

  private sendHeartBeat() {
    const { userId, channelId } = this;
    const now = this.getSendTime();
    this.sendNow(
      this.isNotifier
        ? { messageType: COMMANDS.HEART_BEAT, timestamp: now, userId, channel: channelId }
        : { type: COMMANDS.HEART_BEAT, time: now, userId, channelId },
    );
  }

  private stopHeartbeat() {
    if (this.heartbeatInterval) clearInterval(this.heartbeatInterval);
    this.heartbeatInterval = null;
  }

  /** Gives up when the socket doesn't open in time, or the service doesn't say in time that it is ready. */
  private watchForSilence() {
    this.cancelSilenceWatch();
    this.silenceTimeout = setTimeout(() => this.giveUp(), CONFIGS.WAIT_FOR_READY_RESPONSE);
  }

  private cancelSilenceWatch() {
    if (this.silenceTimeout) clearTimeout(this.silenceTimeout);
    this.silenceTimeout = null;
  }

  private cancelConnect() {
    if (this.connectTimeout) clearTimeout(this.connectTimeout);
    this.connectTimeout = null;
  }

  /** For messages that belong to this connection: they don't wait for the next one. */
  private sendNow(message: object) {
    if (this.socket?.readyState === WebSocket.OPEN) this.socket.send(JSON.stringify(message));
  }

  private sendWaiting() {
    if (this.waitingToSend) clearTimeout(this.waitingToSend);
    this.waitingToSend = null;
    if (this.socket?.readyState === WebSocket.OPEN) {
      for (const text of this.unsent.splice(0)) this.socket.send(text);
    } else if (this.unsent.length) {
      this.waitingToSend = setTimeout(() => this.sendWaiting(), CONFIGS.WAIT_FOR_CONNECTION_INTERVAL);
    }
  }

  private dropUnsent() {
    this.unsent = [];
    if (this.waitingToSend) clearTimeout(this.waitingToSend);
    this.waitingToSend = null;
  }
}
