/*
 * Sends zone messages to two kinds of listeners: websocket clients at `/notifier` and event
 * streams at `/dev/host-events`. A socket joins with its "initMessage", a stream with its request,
 * and both are kept with their host, user and platform until they close. Messages start from the
 * returned `notify` or from a push of the world, and `tell` carries them to the listeners they are
 * meant for. `addressed` makes the text for the listener's own host just before it is sent.
 */
import type { FastifyInstance, FastifyReply } from 'fastify';
import type { WebSocket } from 'ws';
import { addressed } from '../http/addresses';
import { sessionId } from '../http/sessionCookie';
import type { World } from '../world/World';
import { lobbyBanners, nextMatch, type Platform, usualZones, type ZoneMessage } from './zoneMessages';

/**
 * In milliseconds. The client is told this interval, but no timer here measures it, so a silent
 * socket stays registered until it closes.
 */
const HEARTBEAT = 30_000;
const IOS_CHANNEL = '2004';

type Notify = (message: ZoneMessage, userId?: number) => void;
/**
 * Without a session `userId` is undefined, and such a listener gets just what is meant for
 * everybody. `hidesCash` is set for streams alone; for sockets it stays undefined, which
 * `lobbyBanners` takes as false.
 */
type Listener = { host: string; userId?: number; platform: Platform; hidesCash?: boolean };

/**
 * Zone messages, over the client's own socket and to the host app that surrounds it: the host's stand-in listens
 * at `/dev/host-events` and hands each event to the client as if the phone had received it.
 */
export function serveNotifier(app: FastifyInstance, world: World, log: (line: string) => void): Notify {
  // A socket is missing here until its "initMessage" arrives, so an open connection alone receives
  // nothing. A second "initMessage" replaces the entry rather than adding one.
  const sockets = new Map<WebSocket, Listener>();
  const hosts = new Map<FastifyReply, Listener>();

  app.get('/notifier', { websocket: true }, (socket, request) => {
    socket.on('message', (data) => {
      const text = String(data);
      // The text is searched, not parsed, and the order counts: a message holding both words is
      // taken as an "initMessage".
      if (text.includes('"initMessage"')) {
        const userId = world.users.ofSession(sessionId(request))?.id;
        const platform = text.includes(`"${IOS_CHANNEL}"`) ? 'ios' : 'android';
        sockets.set(socket, { host: request.host, userId, platform });
        socket.send(
          JSON.stringify({ messageType: 'heartBeatSetup', heartBeatIntervalInMilliSeconds: HEARTBEAT }),
        );
        socket.send(addressed(usualZones(platform, world), request.host));
      } else if (text.includes('"heartbeat"')) {
        socket.send(JSON.stringify({ messageType: 'heartbeatres' }));
      } else {
        log(`/notifier: a message of no known type: ${text}`);
      }
    });
    socket.on('close', () => sockets.delete(socket));
  });

  const tellHost = (reply: FastifyReply, host: string, message: ZoneMessage) =>
    reply.raw.write(`data: ${addressed({ key: 'EDS', payload: message }, host)}\n\n`);

  type App = { platform?: string; isNonCashAppVersion?: string };
  app.get<{ Querystring: App }>('/dev/host-events', (request, reply) => {
    // Fastify must not answer by itself, as the response stays open for later events. From here on
    // headers have to be written by hand, including those already set on the reply.
    reply.hijack();
    reply.raw.writeHead(200, {
      ...(reply.getHeaders() as Record<string, string>),
      'Content-Type': 'text/event-stream',
      'Cache-Control': 'no-cache',
    });
    // A line that begins with a colon is a comment in an event stream: it sends something at once
    // without raising an event.
    reply.raw.write(': listening\n\n');
    const user = world.users.ofSession(sessionId(request));
    const platform = request.query.platform === 'ios' ? 'ios' : 'android';
    const hidesCash = request.query.isNonCashAppVersion === 'true';
    hosts.set(reply, { host: request.host, userId: user?.id, platform, hidesCash });
    request.raw.on('close', () => hosts.delete(reply));
    if (user) tellHost(reply, request.host, usualZones(platform, world, hidesCash));
  });
  // Runs before the server closes, so that the open streams end and don't hold up the shutdown.
  app.addHook('preClose', async () => {
    for (const reply of hosts.keys()) reply.raw.end();
  });

  // Takes a function because the message may differ by listener, as the banners do by platform.
  // With `userId` 7, a listener of user 8 or without a session is skipped; with undefined nobody
  // is.
  const tell = (messageFor: (listener: Listener) => ZoneMessage, userId?: number) => {
    const isMeant = (listener: Listener) => userId === undefined || listener.userId === userId;
    for (const [socket, listener] of sockets) {
      if (isMeant(listener)) socket.send(addressed(messageFor(listener), listener.host));
    }
    for (const [reply, listener] of hosts) {
      if (isMeant(listener)) tellHost(reply, listener.host, messageFor(listener));
    }
  };
  const notify: Notify = (message, userId) => tell(() => message, userId);

  let announced = nextMatch(world);
  world.listen(({ type, zoneDataList }, { userId, socket }) => {
    if (socket === 'notifier') notify({ zoneDataList } as ZoneMessage, userId);
    // Fixtures are compared by identity, so banners go out again when another match, or none, has
    // become the next one. If A closes and B follows, the first "refreshfixture" after that sends
    // them, and later ones stay quiet while B is next.
    if (type !== 'refreshfixture' || announced === nextMatch(world)) return;
    announced = nextMatch(world);
    tell(({ platform, hidesCash }) => lobbyBanners(platform, world, hidesCash));
  });
  return notify;
}
