/*
 * Drives `WebSocketBase` through whole connection lifetimes without a network. A fake socket
 * replaces the global `WebSocket` and records what is sent, while the tests play the service
 * through its `open`, `push` and `closed`. Jest's fake clock moves timers and `Date.now()`
 * together, so delays can be measured. The list of created sockets is shared and emptied before
 * each test; its length tells whether the client has connected again.
 */
import { WebSocketBase } from './WebSocketBase';
import { RECONNECTED } from './WsMessage';

class FakeSocket {
  /**
   * The client compares `readyState` with `WebSocket.OPEN`, which is this field once the global is
   * replaced.
   */
  static readonly OPEN = 1;
  static all: FakeSocket[] = [];
  readyState = 0;
  sent: { type?: string; messageType?: string }[] = [];
  onopen?: () => void;
  onclose?: () => void;
  onmessage?: (event: { data: unknown }) => void;

  constructor(readonly url: string) {
    FakeSocket.all.push(this);
  }
  send(text: string) {
    this.sent.push(JSON.parse(text));
  }
  /** As on a bad network, the close event comes when the test says so. */
  close() {
    this.readyState = 2;
  }
  open() {
    this.readyState = 1;
    this.onopen?.();
  }
  closed() {
    this.readyState = 3;
    this.onclose?.();
  }
  push(data: unknown) {
    // Strings go through unchanged, so that a test can push broken JSON.
    this.onmessage?.({ data: typeof data === 'string' ? data : JSON.stringify(data) });
  }
}

const { all } = FakeSocket;
const newest = () => all.at(-1) as FakeSocket;

/** Milliseconds until the next socket is opened. */
function delayOfNext() {
  const before = all.length;
  const start = Date.now();
  // The result is a multiple of 100, and 60,000 when no socket appears.
  while (all.length === before && Date.now() - start < 60_000) jest.advanceTimersByTime(100);
  return Date.now() - start;
}

/**
 * Brings a client through the main handshake: the ready response sets user 7 and channel 3 and
 * starts the heartbeat.
 */
function connected(client = new WebSocketBase(), session = 'session') {
  client.init('wss://service/ws', session);
  delayOfNext();
  newest().open();
  newest().push({ type: 'readyResponse', userId: 7, channelId: 3 });
  return client;
}

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, because `all` and the static field are the same array.
  all.length = 0;
  globalThis.WebSocket = FakeSocket as unknown as typeof WebSocket;
});
afterEach(() => jest.useRealTimers());

test('the delay before a reconnect grows, survives a new start, and ends with an open', () => {
  const client = new WebSocketBase();
  client.init('wss://service/ws', 'session');
  const delays = [delayOfNext()];
  for (let cut = 0; cut < 6; cut++) {
    newest().closed();
    // The interval is 9,100 by now. A new start restarts the timer but keeps the interval, so the
    // fourth delay is 9,100, not 100.
    if (cut === 2) client.init('wss://service/ws', 'session');
    delays.push(delayOfNext());
  }
  expect(delays).toEqual([100, 3100, 6100, 9100, 12100, 15100, 15100]);
  // The open sets the interval back to 100, and the close adds 3,000 before it schedules the next
  // connect.
  newest().open();
  newest().closed();
  expect(delayOfNext()).toBe(3100);
});

test('after a forced disconnect nothing connects until the next start', () => {
  const client = connected();
  const socket = newest();
  client.disconnectSockets(true);
  socket.closed();
  jest.advanceTimersByTime(60_000);
  expect(all).toHaveLength(1);

  // Here the disconnect comes while the connect timer is still running, and has to cancel it.
  client.init('wss://service/ws', 'session');
  client.disconnectSockets(true);
  jest.advanceTimersByTime(60_000);
  expect(all).toHaveLength(1);

  client.init('wss://service/ws', 'session');
  // Not 3,100: a close that was wanted doesn't lengthen the delay.
  expect(delayOfNext()).toBe(100);
  expect(all).toHaveLength(2);
});

test('a start on an open client replaces the socket, and the old one is heard no more', () => {
  const client = connected();
  const old = newest();
  const handler = jest.fn();
  client.addListener('joinCounts', handler);
  client.init('wss://service/other', 'session');
  delayOfNext();
  expect(old.readyState).toBe(2);
  newest().open();
  newest().push({ type: 'readyResponse' });
  old.push({ type: 'joinCounts' });
  newest().push({ type: 'joinCounts' });
  // A late close of the replaced socket must not schedule a third one.
  old.closed();
  jest.advanceTimersByTime(30_000);
  expect([all.length, handler.mock.calls.length]).toEqual([2, 1]);
  expect(newest().sent.map(({ type }) => type)).toEqual(['ready', 'heartbeat']);
});

test('a connection let go is opened again, by its close or by the next start', () => {
  const client = connected();
  // The client drops `socket` but remembers it as the latest one, so its close event still leads
  // to a reconnect.
  client.disconnectWebsocket();
  newest().closed();
  expect(delayOfNext()).toBe(3100);
  expect(all).toHaveLength(2);
});

test('two heartbeats without an answer end a connection that never says it is closed', () => {
  connected();
  const dead = newest();
  jest.advanceTimersByTime(30_000);
  dead.push({ type: 'heartbeatAck' });
  // The count of missed answers is already 0 here. If it fell to -1, the dead connection would get
  // one more heartbeat.
  dead.push({ type: 'heartbeatAck' });
  jest.advanceTimersByTime(60_000);
  // The ready message and the heartbeats at 30, 60 and 90 s.
  expect(dead.sent).toHaveLength(4);
  expect(dead.sent.at(-1)).toEqual({
    type: 'heartbeat',
    time: expect.any(Number),
    userId: 7,
    channelId: 3,
  });
  // Two heartbeats are unanswered now, so the next beat gives up instead of sending.
  jest.advanceTimersByTime(30_000);
  expect(dead.readyState).toBe(2);
  expect(delayOfNext()).toBe(3100);
  newest().open();
  dead.closed();
  // Longer than the 3.1 s after which a wrongly scheduled reconnect would show, but short of the
  // 10 s limit for the handshake, which isn't answered here.
  jest.advanceTimersByTime(9_900);
  expect(all).toHaveLength(2);
});

/** The phone's timers stand still, its clock does not. */
const sleep = (time: number) => jest.setSystemTime(Date.now() + time);

const HOUR = 3_600_000;

test.each([
  ['a sleep the main', HOUR, false, { type: 'readyResponse' }],
  ['its clock was set back the main', -HOUR, false, { type: 'readyResponse' }],
  [
    'a sleep the notifier',
    HOUR,
    true,
    { messageType: 'heartBeatSetup', heartBeatIntervalInMilliSeconds: 30_000 },
  ],
])('after %s connection is opened anew at once, and then left alone', (_, time, isNotifier, ready) => {
  const client = new WebSocketBase(isNotifier);
  const missed = jest.fn();
  client.listen(RECONNECTED, missed);
  client.init('wss://service/ws', 'session');
  delayOfNext();
  const old = newest();
  old.open();
  old.push(ready);
  sleep(time);
  // The heartbeat timer fires after its usual 30 s and finds the clock an hour off. That is beyond
  // 60 s, in either direction, so it connects without the reconnect delay.
  jest.advanceTimersByTime(30_000);
  expect([all.length, old.readyState]).toEqual([2, 2]);
  old.closed();
  newest().open();
  newest().push(ready);
  jest.advanceTimersByTime(60_000);
  // The notifier gets no ready response, the one message that leads to `RECONNECTED`.
  expect([all.length, missed.mock.calls.length]).toEqual([2, isNotifier ? 0 : 1]);
});

test('the slow timers of a hidden browser tab are no sleep', () => {
  connected();
  for (let minute = 0; minute < 10; minute++) {
    // Each beat comes 30 s late, which is under the limit of 60 s. The due time is set anew at
    // each beat, so the delays don't add up.
    sleep(30_000);
    jest.advanceTimersByTime(30_000);
    newest().push({ type: 'heartbeatAck' });
  }
  expect(all).toHaveLength(1);
});

test('a service that does not answer the handshake within 10 s is left', () => {
  new WebSocketBase().init('wss://service/ws', 'session');
  delayOfNext();
  newest().open();
  // The open ended the wait for the socket and began a new one of 10 s for the ready response.
  jest.advanceTimersByTime(9_900);
  expect(newest().readyState).toBe(1);
  jest.advanceTimersByTime(100);
  expect(newest().readyState).toBe(2);
  expect(delayOfNext()).toBe(3100);
});

test.each([false, true])('a socket that does not open within 10 s is left (notifier: %s)', (isNotifier) => {
  new WebSocketBase(isNotifier).init('wss://service/ws', 'session');
  delayOfNext();
  jest.advanceTimersByTime(9_900);
  expect(newest().readyState).toBe(0);
  jest.advanceTimersByTime(100);
  expect(newest().readyState).toBe(2);
  expect(delayOfNext()).toBe(3100);
  newest().open();
  // For the notifier the open alone ends the wait. The main connection would be given up after 10
  // s without this response.
  newest().push(isNotifier ? {} : { type: 'readyResponse' });
  jest.advanceTimersByTime(20_000);
  expect(newest().readyState).toBe(1);
});

test('who may have missed a push hears of each new connection, but not of the first of a session', () => {
  const client = new WebSocketBase();
  const heard = jest.fn();
  client.listen(RECONNECTED, heard);
  connected(client);
  expect(heard).not.toHaveBeenCalled();
  newest().closed();
  delayOfNext();
  newest().open();
  expect(heard).not.toHaveBeenCalled();
  newest().push({ type: 'readyResponse' });
  expect(heard).toHaveBeenCalledTimes(1);
  // Forgets that the client was ever ready. As the next session id differs, its first handshake
  // counts as a first one.
  client.disconnectSockets(true);
  connected(client, 'that of the next user');
  expect(heard).toHaveBeenCalledTimes(1);
});

test('pushes reach the listeners of their name in order; what is no message is dropped', () => {
  const client = connected();
  const heard: string[] = [];
  client.listen('bonusReleased', () => heard.push('first'));
  const stop = client.listen('bonusReleased', () => heard.push('second'));
  for (const frame of ['{"type":', 'null', '[1]', '"text"', '', { type: 'unheard' }]) newest().push(frame);
  newest().push({ type: 'bonusReleased' });
  // Takes away the second listener only, so the last push reaches just the first.
  stop();
  newest().push({ type: 'bonusReleased' });
  expect(heard).toEqual(['first', 'second', 'first']);
});

test('messages wait for the connection; without one they are dropped', () => {
  const client = new WebSocketBase();
  client.sendWSMessage({ type: 'early' });
  client.init('wss://service/ws', 'session');
  delayOfNext();
  client.sendWSMessage({ type: 'waiting' });
  newest().open();
  // The ready message leaves within the open event, the waiting one at the next retry, hence their
  // order.
  jest.advanceTimersByTime(2_000);
  expect(newest().sent.map(({ type }) => type)).toEqual(['ready', 'waiting']);
});

test('the notifier has a handshake, a heartbeat and zones of its own', () => {
  const client = new WebSocketBase(true);
  const onZones = jest.fn();
  client.listen('notifierZones', onZones);
  client.init('wss://notifier', 'session', 7, '2003');
  delayOfNext();
  newest().open();
  newest().push({ messageType: 'heartBeatSetup', heartBeatIntervalInMilliSeconds: 5000 });
  // Without a `messageType`, the list itself marks this as a zones message, even when it is empty.
  newest().push({ zoneDataList: [] });
  jest.advanceTimersByTime(5000);
  const from = { timestamp: expect.any(Number), userId: 7, channel: '2003' };
  expect(newest().sent).toEqual([
    { messageType: 'initMessage', ...from },
    { messageType: 'heartbeat', ...from },
  ]);
  expect(onZones).toHaveBeenCalledTimes(1);
});

test.each([
  ['taken back', (client: WebSocketBase) => client.reopen()],
  ['followed by the same session', (client: WebSocketBase) => client.init('wss://service/ws', 'session')],
])(
  'after a forced disconnect that is %s the screens learn that they have missed something',
  (_, comeBack) => {
    const client = connected();
    const missed = jest.fn();
    client.listen(RECONNECTED, missed);
    const before = newest();
    client.disconnectSockets(true);
    before.closed();
    jest.advanceTimersByTime(60_000);
    comeBack(client);
    // The wanted close left the interval at its start value.
    expect(delayOfNext()).toBe(100);
    newest().open();
    newest().push({ type: 'readyResponse' });
    expect(missed).toHaveBeenCalledTimes(1);
  },
);
