import type { FastifyReply, FastifyRequest } from 'fastify';

/**
 * Where the line to a client breaks: it gets a bare 503; the connection closes before the request is handled, while
 * it is, or once it has been; half of the reply arrives; or somebody in between answers instead.
 */
export const breaks = ['refused', 'before', 'during', 'after', 'half', 'instead'] as const;
export type Break = (typeof breaks)[number];
const ofItself = breaks.filter((at) => at !== 'instead');
export type Order = { path: string; at: Break; times: number };

const SLOW = 2500;
const HANDLING = 400;
const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** The line between clients and service: it breaks by itself where the network is failing, or as ordered. */
export class Line {
  private readonly orders: Order[] = [];
  private count = 0;
  private handling: Promise<unknown> = Promise.resolve();

  constructor(private readonly isFailing: boolean) {}

  /** Breaks the next requests whose path ends so. */
  order(order: Order) {
    this.orders.push(order);
  }

  async next(route: string): Promise<Break | null> {
    const order = this.orders.find(({ path, times }) => times > 0 && route.endsWith(path));
    if (order) order.times--;
    if (order || !this.isFailing) return order?.at ?? null;
    const count = ++this.count;
    if (count % 4 === 0) await wait(SLOW);
    return count % 3 ? null : (ofItself[(count / 3 - 1) % ofItself.length] as Break);
  }

  /** Answers as far as the line holds; true when there is nothing left to handle. */
  async breakOff(at: Break, { raw }: FastifyRequest, reply: FastifyReply): Promise<boolean> {
    if (at === 'refused') {
      reply.code(503).send('');
      return true;
    }
    if (at === 'after' || at === 'half' || at === 'instead') return false;
    reply.hijack();
    raw.socket.destroy();
    if (at === 'during') {
      const handled = wait(HANDLING);
      this.handling = Promise.all([this.handling, handled]);
      await handled;
    }
    return at === 'before';
  }

  /** Ends when the requests have been handled whose line has broken until now. */
  async settled() {
    await this.handling;
    await wait(0);
  }

  /** For what has been handled: the end of a reply that doesn't arrive, or not whole. */
  finish(at: Break, text: string, reply: FastifyReply) {
    if (at === 'during') return;
    if (at === 'instead') {
      reply.type('application/json').send({ status: 'ok' });
      return;
    }
    reply.hijack();
    if (at === 'half') {
      reply.raw.writeHead(200, {
        ...(reply.getHeaders() as Record<string, string>),
        'Content-Type': 'application/json',
        'Content-Length': Buffer.byteLength(text),
      });
      reply.raw.write(text.slice(0, text.length / 2), () => reply.raw.socket?.destroy());
    } else reply.raw.socket?.destroy();
  }
}
