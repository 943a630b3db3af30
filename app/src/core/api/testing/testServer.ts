/*
 * Runs a real HTTP server on the local machine for tests. Each message is read to its end,
 * recorded and then passed to the current answer, which a test may replace at any time; until then
 * the reply is an empty JSON object.
 */
import { createServer, type IncomingHttpHeaders, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

type Received = { url: string; method: string; headers: IncomingHttpHeaders; body: unknown };
type Answer = (response: ServerResponse, request: Received) => void;

/** A service that answers as a test tells it to, and remembers what it was asked. */
export async function startTestServer() {
  const received: Received[] = [];
  let answer: Answer = (response) => response.end('{}');

  const server = createServer(async (message, response) => {
    let text = '';
    for await (const chunk of message) text += chunk;
    const { url = '', method = '', headers } = message;
    const request = { url, method, headers, body: text ? JSON.parse(text) : undefined };
    received.push(request);
    answer(response, request);
  });
  // Port 0 lets the system pick a free one, so the address can be read only after listening has
  // begun.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));

  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`,
    received,
    answerWith(next: Answer) {
      answer = next;
      // Emptied in place, because tests hold this same array.
      received.length = 0;
    },
    answerJson(body: unknown, status = 200) {
      this.answerWith((response) => response.writeHead(status).end(JSON.stringify(body)));
    },
    async stop() {
      // Open connections would keep the close below from finishing.
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}

/** The request arrives, its answer never does. */
export const loseReply: Answer = (response) => response.socket?.destroy();
