import type { AddressInfo } from 'node:net';
import websocket from '@fastify/websocket';
import Fastify, { type FastifyError } from 'fastify';
import { serveClient } from './client/serveClient';
import { serveDev } from './dev/serveDev';
import { serveTeamsFiles } from './files/serveTeamsFiles';
import { addressed } from './http/addresses';
import { allowOwnPages } from './http/crossOrigin';
import { Line } from './http/Line';
import { Refusal, unfit } from './http/operation';
import { serveOperations } from './http/serveOperations';
import { operations } from './operations/all';
import { configuration } from './operations/configuration';
import { collector } from './operations/userData';
import { servePages } from './pages/servePages';
import { servePictures } from './pictures/servePictures';
import { serveNotifier } from './sockets/serveNotifier';
import { serveSockets } from './sockets/serveSockets';
import type { ScenarioName } from './world/scenarios';
import { World } from './world/World';

export type ServiceOptions = {
  /** 0 takes a free one. */
  port?: number;
  seed?: number;
  scenario?: ScenarioName;
  /** Which form of the contest screens everybody gets, from "1" to "5". */
  arm?: string;
  /** The folder with the client as built for the browser. */
  client?: string;
  log?: (line: string) => void;
};

const TICK = 1000;
/** An event may carry thousands of contests. */
const LONGEST_BODY = 30_000_000;

/** Far beyond what any client sends, and within what an answer can hold. */
const DEEPEST = 200;

const isTooDeep = (value: unknown, levels = DEEPEST): boolean =>
  typeof value === 'object' &&
  value !== null &&
  (!levels || Object.values(value).some((inner) => isTooDeep(inner, levels - 1)));

/** What isn't JSON, or is nested without end, stays text, which no operation takes. */
function parseJson(text: unknown) {
  try {
    const value = text === '' ? {} : JSON.parse(String(text));
    return isTooDeep(value) ? text : value;
  } catch {
    return text;
  }
}

/** One service with a world of its own. */
export async function startService(options: ServiceOptions = {}) {
  const { port = 0, seed = 1, scenario, arm, client, log = () => {} } = options;
  const world = new World(seed, scenario, arm);
  const collected: unknown[] = [];
  const app = Fastify({ forceCloseConnections: true, bodyLimit: LONGEST_BODY });
  app.removeAllContentTypeParsers();
  app.addContentTypeParser('*', { parseAs: 'string' }, (_request, text, done) => done(null, parseJson(text)));
  await app.register(websocket);
  allowOwnPages(app);
  app.setErrorHandler<FastifyError>((error, request, reply) => {
    // Before any route is asked: a content type that is none, for example.
    if (error.statusCode && error.statusCode < 500) {
      log(`${request.url}: refused, ${error.message}`);
      return reply.code(error.statusCode).send(unfit(error.message).body);
    }
    log(`${request.url}: ${error instanceof Error ? error.stack : error}`);
    return reply
      .code(500)
      .send(new Refusal(500, 'The development service has a fault; its log says more').body);
  });

  serveSockets(app, world, log);
  const notify = serveNotifier(app, world, log);
  const line = new Line(world.scenario.isNetworkFailing === true);
  const requests = serveOperations(app, world, { ...operations, ...collector(collected) }, line, log);
  serveDev(app, { world, notify, requests, line });
  app.get('/trackdata', async () => collected);
  for (const name of ['config', 'iosconfig']) {
    app.get(`/mobileapp/${name}.json`, async (request, reply) =>
      reply.type('application/json').send(addressed(configuration, request.host)),
    );
  }
  servePictures(app, world);
  serveTeamsFiles(app, world);
  servePages(app, world);
  await serveClient(app, world, client);

  await app.listen({ port, host: '0.0.0.0' });
  const ticker = setInterval(() => world.tick(), TICK);
  return {
    url: `http://localhost:${(app.server.address() as AddressInfo).port}`,
    world,
    requests,
    collected,
    settled: () => line.settled(),
    async stop() {
      clearInterval(ticker);
      await app.close();
    },
  };
}
