/*
 * Adds routes under /dev through which a running service can be steered: its clock moved, socket
 * messages sent, the line broken on order, a carrom game ended. The POST handlers check what they
 * need and answer 400 or 401 with a reason when it isn't there; otherwise they pass the work on to
 * the world, the notifier or the line they were given. The list of requests is held by reference,
 * so it is read as it stands at each call.
 */
import type { FastifyInstance } from 'fastify';
import { addressed } from '../http/addresses';
import { breaks, type Line, type Order } from '../http/Line';
import type { RequestRecord } from '../http/serveOperations';
import { sessionId } from '../http/sessionCookie';
import { carromConfiguration } from '../operations/configuration';
import type { ZoneMessage } from '../sockets/zoneMessages';
import type { Push, World } from '../world/World';

type Parts = {
  world: World;
  notify: (message: ZoneMessage) => void;
  requests: RequestRecord[];
  line: Line;
};

/** The last moment that a date can hold, less some years for the matches to come. */
const END_OF_TIME = 8.6e15;

/** What tests and developers do to the world from outside. */
export function serveDev(app: FastifyInstance, { world, notify, requests, line }: Parts) {
  const clock = () => ({ now: world.now(), time: new Date(world.now()).toISOString() });

  app.get('/dev/clock', async () => clock());
  app.post<{ Body: { by?: unknown } }>('/dev/clock', async (request, reply) => {
    const by = request.body?.by;
    // A negative "by" passes too, so the sum is bounded on both sides. JSON's 1e999 parses to
    // Infinity and is refused here; past the range of dates, toISOString in clock() would throw.
    if (typeof by !== 'number' || !(Math.abs(world.now() + by) < END_OF_TIME)) {
      return reply.code(400).send({ reason: '"by" must be milliseconds, to a date that there is' });
    }
    world.moveClock(by);
    return clock();
  });

  app.post<{ Body: ZoneMessage }>('/dev/notify', async (request, reply) => {
    if (!Array.isArray(request.body?.zoneDataList)) {
      return reply.code(400).send({ reason: '"zoneDataList" must be a list' });
    }
    notify(request.body);
    return {};
  });

  app.post<{ Body: Push; Querystring: { userId?: string; socket?: string } }>(
    '/dev/push',
    async (request, reply) => {
      const { userId, socket } = request.query;
      if (typeof request.body?.type !== 'string')
        return reply.code(400).send({ reason: '"type" must be text' });
      // "userId=7" becomes the number 7, and a missing or empty one is passed on as undefined. Any
      // socket other than "carrom", a misspelt one included, means the main one.
      world.send(request.body, userId ? Number(userId) : undefined, socket === 'carrom' ? 'carrom' : 'main');
      return {};
    },
  );

  app.post<{ Body: Partial<Order> }>('/dev/breaks', async (request, reply) => {
    const { path, at, times = 1 } = request.body ?? {};
    if (typeof path !== 'string' || !at || !breaks.includes(at)) {
      return reply.code(400).send({ reason: `"path" must be text, and "at" one of ${breaks.join(', ')}` });
    }
    // The line counts "times" down with each request that matches: left out, it breaks one
    // request, and 3 breaks the next three.
    line.order({ path, at, times });
    return {};
  });

  // The game itself runs in the host: it tells how it has ended, and a test can leave one unfinished.
  app.post<{ Body: { hasWon?: unknown; isLeft?: unknown; trnId?: unknown } }>(
    '/dev/carrom-game',
    async (request, reply) => {
      const user = world.users.ofSession(sessionId(request));
      if (!user) return reply.code(401).send({ reason: 'Log in first' });
      const { hasWon, isLeft, trnId } = request.body ?? {};
      // isLeft goes before hasWon when both are sent, and just a literal true counts as a win.
      if (isLeft) world.carrom.leaveBoard(user.id, typeof trnId === 'number' ? trnId : undefined);
      else world.carrom.getUp(user.id, hasWon === true);
      return {};
    },
  );

  app.get('/dev/requests', async () => requests);
  app.get('/dev/carrom-config.json', async (request, reply) =>
    reply.type('application/json').send(addressed(carromConfiguration, request.host)),
  );
}
