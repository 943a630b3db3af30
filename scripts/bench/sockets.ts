/*
 * Runs the client's own WebSocketBase in Node against a small local socket server, and reports how
 * it copes with cut connections, a silent server and a stream of scores. The three trials use the
 * same client one after the other, and each needs the open connection that the one before it left.
 * Server and client share one process, so the trials can steer the server through plain variables
 * and read its counts directly.
 */
import { monitorEventLoopDelay } from 'node:perf_hooks';
import { setTimeout as wait } from 'node:timers/promises';
import websocket from '@fastify/websocket';
import fastify from 'fastify';
import NodeSocket from 'ws';
import {
  getListSuccess,
  updateLiveMatchesListScore,
  updateLiveMatchScore,
} from '@/core/actions/matchListActions';
import { Ws } from '@/core/constants/Ws';
import type { MatchRecord } from '@/core/records/matches';
import { createAppStore } from '@/core/store/appStore';
import { WebSocketBase } from '@/shell/services/sockets/WebSocketBase';
import { ms, report } from './figure';

const CUTS = 50;
const PUSHES = 1000;
const HEARTBEAT = 40;
const LIVE_MATCHES = 1000;
/** A tap that waits no longer than this feels answered at once. */
const PATIENCE = 100;

// Browser code looks for a global WebSocket; the one of the ws package takes that place before a
// client connects.
globalThis.WebSocket = NodeSocket as unknown as typeof WebSocket;
// The client's own rules, with the waiting between them cut short.
Object.assign(Ws.CONFIGS, {
  HEARTBEAT_INTERVAL: HEARTBEAT,
  DEBOUNCE_START_INTERVAL: 1,
  DEBOUNCE_INTERVAL_INCREASE: 10,
  MAX_DEBOUNCE_INTERVAL: 50,
});

/**
 * While this is true the server takes messages but answers none, and adds the heartbeats among
 * them to `missed`.
 */
let isSilent = false;
let missed = 0;
/**
 * Connections opened so far. It never goes down, so waiting for one more than before also works
 * while an old connection still stands.
 */
let connections = 0;
const app = fastify();
app.register(websocket);
// The route sits in a plugin of its own, so that the websocket plugin registered above is loaded
// before the route is added.
app.register(async (routes) => {
  routes.get('/ws', { websocket: true }, (socket) => {
    connections += 1;
    socket.on('message', (data) => {
      const { type } = JSON.parse(String(data));
      if (isSilent && type === 'heartbeat') missed += 1;
      if (isSilent) return;
      socket.send(JSON.stringify({ type: type === 'ready' ? 'readyResponse' : 'heartbeatAck' }));
    });
  });
});
const clients = () => [...app.websocketServer.clients];
const push = (message: object) => {
  for (const socket of clients()) socket.send(JSON.stringify(message));
};

/**
 * Asks again each millisecond until enough connections were made and one is open. The count alone
 * would not do, as the newest connection may already be closing.
 */
async function connected(count: number) {
  while (connections < count || !clients().some(({ readyState }) => readyState === NodeSocket.OPEN)) {
    await wait(1);
  }
}

/** Every connection gets every push, so that a second open socket shows as a push handled twice. */
async function cutAgainAndAgain(client: WebSocketBase, address: string) {
  // How often each number was handled. Fifty cuts with six numbers each make 300, and a value
  // above 1 gives a doubled listener or socket away.
  const handled = new Map<number, number>();
  const stop = client.listen('numbered', ({ number }) => {
    handled.set(Number(number), (handled.get(Number(number)) ?? 0) + 1);
  });
  let number = 0;
  for (let cut = 0; cut < CUTS; cut++) {
    for (let each = 0; each < 5; each++) push({ type: 'numbered', number: number++ });
    await wait(5);
    // Read before the cut, since the wait below is for one connection more than this.
    const before = connections;
    // Each third time the host reports a new connection while the old one still stands.
    if (cut % 3 === 0) client.init(address, 'session');
    else for (const socket of clients()) socket.terminate();
    // Sent while the connection is changing. A number that reaches nobody does no harm here: only
    // those handled more than once are counted.
    push({ type: 'numbered', number: number++ });
    await connected(before + 1);
    await wait(5);
  }
  stop();
  return {
    pushesHandledTwice: [...handled.values()].filter((times) => times > 1).length,
    openConnections: clients().length,
  };
}

/**
 * Leaves the client without answers until it connects anew, and only then answers again. The
 * result is the number of heartbeats it sent in vain, counted from zero because the server was not
 * silent before.
 */
async function fallSilent() {
  const before = connections;
  isSilent = true;
  await connected(before + 1);
  isSilent = false;
  return missed;
}

/** Scores for a thousand live matches, each into the store. The pushing side shares the measured thread. */
async function pushManyScores(client: WebSocketBase) {
  const store = createAppStore();
  const live = Array.from({ length: LIVE_MATCHES }, (_, matchId) => ({ matchId }) as MatchRecord);
  store.dispatch(getListSuccess({ 1: [], 2: live, 3: [] }, false));
  let handled = 0;
  const stop = client.listen('liveMatchUpdate', ({ matchId, score }) => {
    store.dispatch(updateLiveMatchScore(Number(matchId), String(score)));
    store.dispatch(updateLiveMatchesListScore(Number(matchId), String(score), undefined));
    handled += 1;
  });
  const blocks = monitorEventLoopDelay({ resolution: 1 });
  // The list is in the store and this wait is over before measuring starts, so the filling does
  // not count as a block.
  await wait(100);
  blocks.enable();
  for (let sent = 0; sent < PUSHES; sent++) {
    push({ type: 'liveMatchUpdate', matchId: sent % LIVE_MATCHES, score: `${sent}/3` });
    // Ten pushes, then 10 ms of rest: a thousand pushes take a hundred rests, which makes about a
    // second.
    if (sent % 10 === 9) await wait(10);
  }
  // Gives the last pushes time to arrive, or `handled` would fall short of PUSHES.
  await wait(50);
  blocks.disable();
  stop();
  // The histogram counts in nanoseconds: 25,000,000 becomes 25 ms.
  return { handled, longestBlock: blocks.max / 1e6 };
}

async function measure() {
  const address = `${(await app.listen({ port: 0, host: '127.0.0.1' })).replace('http', 'ws')}/ws`;
  const client = new WebSocketBase();
  client.init(address, 'session');
  await connected(1);
  const { pushesHandledTwice, openConnections } = await cutAgainAndAgain(client, address);
  const heartbeats = await fallSilent();
  const { handled, longestBlock } = await pushManyScores(client);
  report([
    {
      figure: `Pushes handled twice after ${CUTS} cuts`,
      value: String(pushesHandledTwice),
      aim: '0',
      isOk: pushesHandledTwice === 0,
    },
    {
      figure: '  Connections left open',
      value: String(openConnections),
      aim: '1',
      isOk: openConnections === 1,
    },
    {
      figure: 'Missed heartbeats until a dead connection is left',
      value: String(heartbeats),
      aim: '2',
      isOk: heartbeats <= 2,
    },
    {
      figure: `${handled} scores in a second: longest block`,
      value: ms(longestBlock),
      aim: `≤ ${PATIENCE} ms`,
      isOk: handled === PUSHES && longestBlock <= PATIENCE,
    },
  ]);
  // The server and the client's socket are still open and would keep the process alive.
  process.exit();
}

void measure();
