import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { FastifyInstance, FastifyReply } from 'fastify';
import type { World } from '../world/World';
import { loginHints } from './loginHints';
import { serveMetro } from './serveMetro';

const notBuilt =
  '<!doctype html><title>Not built yet</title><p>The client is not built yet: run <code>npm start</code>.';

/** The built client (or, given the bundler's address, the one that it makes) under `/app/`, and a first page that puts it into the frame of a phone where there is room. */
export async function serveClient(app: FastifyInstance, world: World, folder?: string) {
  const page = (reply: FastifyReply, html: string) => reply.type('text/html; charset=utf-8').send(html);
  const start = folder && path.join(folder, 'index.html');
  // Read each time: a new build may have come.
  const client = () => (start && existsSync(start) ? readFileSync(start, 'utf8') : notBuilt);
  const hints = loginHints(world).map(([about, fact]) => `<dt>${about}</dt><dd>${fact}</dd>`);
  const frame = readFileSync(path.join(__dirname, 'frame.html'), 'utf8').replace('{HINTS}', hints.join(''));
  app.get('/', async (_request, reply) => page(reply, frame));
  if (folder?.startsWith('http')) return serveMetro(app, folder);

  if (start && existsSync(start)) {
    const { default: files } = await import('@fastify/static');
    await app.register(files, {
      root: path.resolve(folder),
      index: false,
      wildcard: true,
      maxAge: '1h',
      preCompressed: true,
    });
  }
  app.get('/app', async (_request, reply) => page(reply, client()));
  app.get('/app/*', async (_request, reply) => page(reply, client()));
}
