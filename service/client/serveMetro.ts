import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import WebSocket from 'ws';

/** Ports of the bundler that are of no use to the browser any more once it has answered. */
const UNSUITED_HEADERS = ['content-encoding', 'content-length', 'transfer-encoding', 'connection'];

const PATIENCE = 60_000;

/** `npm run dev` starts the service anew after each change of it; worlds that one process opens share this. */
const run = randomUUID();
const RUN_PATH = '/dev/run';

/** Fast refresh ends with its connection: the page loads anew when another run of the service answers. */
const reloading = `<script>
  (function listen() {
    const socket = new WebSocket(location.origin.replace('http', 'ws') + '${RUN_PATH}');
    socket.onmessage = ({ data }) => data !== '${run}' && location.reload();
    socket.onclose = () => setTimeout(listen, 500);
  })();
</script>`;

/** The bundler takes longer to start than this service, and a browser may be there before it. */
async function fetchInTime(url: string, until = Date.now() + PATIENCE): Promise<Response> {
  try {
    return await fetch(url);
  } catch (error) {
    if (Date.now() > until) throw error;
    await new Promise((resolve) => setTimeout(resolve, 250));
    return fetchInTime(url, until);
  }
}

/**
 * The client straight from the bundler, with fast refresh. It stands under the service's own address, so that
 * cookies, hosted pages and frames work as they do with the built client.
 */
export function serveMetro(app: FastifyInstance, bundler: string) {
  const ask = async (url: string) => {
    const answer = await fetchInTime(bundler + url);
    const headers = Object.fromEntries(answer.headers);
    for (const name of UNSUITED_HEADERS) delete headers[name];
    return { status: answer.status, headers, body: Buffer.from(await answer.arrayBuffer()) };
  };

  app.get('/app/', async (_request, reply) => {
    const { status, headers, body } = await ask('/');
    const page = String(body).replace('</body>', () => `${reloading}</body>`);
    return reply.code(status).headers(headers).send(page);
  });
  app.get(RUN_PATH, { websocket: true }, (socket) => socket.send(run));
  app.setNotFoundHandler(async (request, reply) => {
    if (request.method !== 'GET') return reply.code(404).send({ reason: 'There is no such address' });
    const { status, headers, body } = await ask(request.url);
    return reply.code(status).headers(headers).send(body);
  });

  for (const path of ['/hot', '/message']) {
    app.get(path, { websocket: true }, (socket, request) => {
      const metro = new WebSocket(bundler.replace('http', 'ws') + request.url);
      const waiting: string[] = [];
      socket.on('message', (data) => {
        if (metro.readyState === WebSocket.OPEN) metro.send(String(data));
        else waiting.push(String(data));
      });
      metro.on('open', () => {
        for (const text of waiting.splice(0)) metro.send(text);
      });
      metro.on('message', (data) => socket.send(String(data)));
      metro.on('error', () => socket.close());
      metro.on('close', () => socket.close());
      socket.on('close', () => metro.close());
    });
  }
}
