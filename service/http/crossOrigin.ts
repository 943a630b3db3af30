import type { FastifyInstance } from 'fastify';

const headers =
  'Content-Type, User-Agent, geoLocState, X-FT-Initiation-Point, X-FT-Initiation-UUID, cs_avail, cs_num';

function hostNameOf(address: string) {
  try {
    return new URL(address).hostname;
  } catch {
    return null;
  }
}

/** Lets in the page of the bundler, which runs on another port of the same machine, and no other. */
export function allowOwnPages(app: FastifyInstance) {
  app.addHook('onRequest', async (request, reply) => {
    const { origin } = request.headers;
    if (!origin || hostNameOf(origin) !== request.hostname) return;
    reply.headers({
      'Access-Control-Allow-Origin': origin,
      'Access-Control-Allow-Credentials': 'true',
      'Access-Control-Allow-Headers': headers,
      'Access-Control-Allow-Methods': 'GET, POST, HEAD, OPTIONS',
      'Access-Control-Expose-Headers': 'downtime, content-length, X-Dev-Set-Cookie',
      Vary: 'Origin',
    });
    if (request.method === 'OPTIONS') return reply.code(204).send();
  });
}
