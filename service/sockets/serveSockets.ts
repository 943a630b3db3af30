/*
 * Keeps the websocket clients of `/ws` and `/carrom` in one list per path and sends them the
 * world's pushes. A connection counts once its "ready" frame names a known session; until then it
 * gets heartbeat answers at most. Both joining and closing rebuild `world.online` from the two
 * lists.
 */
import type { FastifyInstance } from 'fastify';
import type { WebSocket } from 'ws';
import { addressed } from '../http/addresses';
import type { World } from '../world/World';

type Frame = Record<string, unknown>;
type Client = { socket: WebSocket; host: string; userId: number; ssid: string };

/**
 * Gives null for text that isn't JSON and for bare values such as `5`. An array passes, but has no
 * `type` and ends up in the log.
 */
function parsed(data: unknown): Frame | null {
  try {
    const frame: unknown = JSON.parse(String(data));
    return typeof frame === 'object' && frame !== null ? (frame as Frame) : null;
  } catch {
    return null;
  }
}

/** The two sockets that push what happens in the world; a session's newest connection gets it. */
export function serveSockets(app: FastifyInstance, world: World, log: (line: string) => void) {
  // The order matters: the client that was ready last stands last, and pushes rely on that.
  const clients: Record<'main' | 'carrom', Client[]> = { main: [], carrom: [] };
  let channels = 0;
  const noteWhoIsOnline = () => {
    // Built anew from both lists, so a user with two connections remains online when one closes.
    world.online = new Set(Object.values(clients).flatMap((list) => list.map(({ userId }) => userId)));
  };

  world.listen((push, { userId, socket: kind }) => {
    if (kind === 'notifier') return;
    // One push is turned into text once per host, however many clients share it.
    const texts = new Map<string, string>();
    // A later pair overwrites an earlier one with the same key: of two sockets with one `ssid`,
    // the second gets the push.
    const newest = new Map(clients[kind].map((client) => [client.ssid, client]));
    for (const client of newest.values()) {
      if (userId !== undefined && client.userId !== userId) continue;
      const text = texts.get(client.host) ?? addressed(push, client.host);
      texts.set(client.host, text);
      client.socket.send(text);
    }
  });

  for (const [path, kind] of [
    ['/ws', 'main'],
    ['/carrom', 'carrom'],
  ] as const) {
    app.get(path, { websocket: true }, (socket, request) => {
      const channelId = ++channels;
      const send = (frame: Frame) => socket.send(JSON.stringify(frame));
      socket.on('message', (data) => {
        const frame = parsed(data);
        if (frame?.type === 'heartbeat') return send({ type: 'heartbeatAck' });
        if (frame?.type !== 'ready') return log(`${path}: a frame of no known type: ${data}`);
        const ssid = typeof frame.sessionId === 'string' ? frame.sessionId : '';
        const user = world.users.ofSession(ssid);
        if (!user) return log(`${path}: "ready" without a session`);
        // Taking the socket out first prevents a double entry when "ready" is repeated, and makes
        // it the newest again.
        const others = clients[kind].filter((client) => client.socket !== socket);
        clients[kind] = [...others, { socket, host: request.host, userId: user.id, ssid }];
        noteWhoIsOnline();
        send({ type: 'readyResponse', userId: user.id, channelId });
      });
      socket.on('close', () => {
        // If a session's newest socket closes, its previous one, when still open, receives the
        // pushes again.
        clients[kind] = clients[kind].filter((client) => client.socket !== socket);
        noteWhoIsOnline();
      });
    });
  }
}
