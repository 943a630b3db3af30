import type { FastifyInstance } from 'fastify';
import { addressed } from '../http/addresses';
import type { RequestRecord } from '../http/serveOperations';
import { carromConfiguration } from '../operations/configuration';
import type { ZoneMessage } from '../sockets/zoneMessages';
import type { Push, World } from '../world/World';

type Parts = {
  world: World;
  notify: (message: ZoneMessage) => void;
  requests: RequestRecord[];
};

/** What tests and developers do to the world from outside. */
export function serveDev(app: FastifyInstance, { world, notify, requests }: Parts) {
  const clock = () => ({ now: world.now(), time: new Date(world.now()).toISOString() });

  app.get('/dev/clock', async () => clock());
  app.post<{ Body: { by?: unknown } }>('/dev/clock', async (request, reply) => {
    const by = request.body?.by;
    if (typeof by !== 'number') return reply.code(400).send({ reason: '"by" must be milliseconds' });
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
      world.send(request.body, userId ? Number(userId) : undefined, socket === 'carrom' ? 'carrom' : 'main');
      return {};
    },
  );

  app.get('/dev/requests', async () => requests);
  app.get('/dev/carrom-config.json', async (request, reply) =>
    reply.type('application/json').send(addressed(carromConfiguration, request.host)),
  );
}
