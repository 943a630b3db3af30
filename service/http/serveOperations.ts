/*
 * Answers POST requests by looking up their path in a table of operations, and records the latest
 * ones. A request first meets the line, which may cut it off; then its body is held against the
 * operation's shape, its session is checked, and the operation runs. A Refusal becomes a reply
 * with its code in the body, while any other error goes on to Fastify.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { User } from '../world/users';
import type { World } from '../world/World';
import { addressed } from './addresses';
import type { Line } from './Line';
import { type AnyOperation, type Call, Refusal, unfit } from './operation';
import { sessionId, setSession } from './sessionCookie';
import { misfit, strangers } from './shape';

export type RequestRecord = {
  at: string;
  path: string;
  code: number | string;
  userId?: number;
  initiationPoint?: string;
  journeyId?: string;
};

const KEPT_REQUESTS = 500;
const NOT_LOGGED_IN = 401;
const NOT_BUILT = 501;

/**
 * "//api/x?y=1" becomes "/api/x", so a doubled slash still finds its operation in the table.
 */
const routeOf = (url: string) => `/${url.split('?')[0]}`.replace(/\/{2,}/g, '/');

/** Serves every POST from tables of operations; gives the list of the latest requests. */
export function serveOperations(
  app: FastifyInstance,
  world: World,
  operations: Record<string, AnyOperation | undefined>,
  line: Line,
  log: (line: string) => void,
): RequestRecord[] {
  const requests: RequestRecord[] = [];

  function answer(request: FastifyRequest, reply: FastifyReply, user: User | null): unknown {
    const route = routeOf(request.url);
    const operation = operations[route];
    if (!operation) throw new Refusal(NOT_BUILT, `The development service doesn't answer ${route} yet`);
    const body = request.body ?? {};
    // The shape is checked before the login, so a body that doesn't fit is refused as such even
    // without a session. Fields that the shape doesn't know are merely logged.
    const reason = misfit(operation.shape, body);
    if (reason) throw unfit(reason);
    const unknown = strangers(operation.shape, body as object);
    if (unknown.length) log(`${route}: nobody reads ${unknown.join(', ')}`);
    if (!user && !operation.isOpen) throw new Refusal(NOT_LOGGED_IN, 'Please log in again');
    const ssid = sessionId(request);
    const { isNonCashAppVersion } = body as { isNonCashAppVersion?: boolean };
    if (isNonCashAppVersion !== undefined) world.users.noteApp(ssid, isNonCashAppVersion);
    const call: Call<unknown, User | null> = {
      world,
      user,
      body,
      query: request.query as Record<string, string | undefined>,
      ssid,
      logIn: (who, isPending) => setSession(reply, world.users.logIn(who, isPending)),
      keepSession: () => setSession(reply, ssid),
      logOut() {
        world.users.logOut(ssid);
        setSession(reply, '');
      },
    };
    // The check above lets a null user through to open operations only, which the types can't
    // follow; hence the cast.
    return operation.answer(call as Call<never, never>);
  }

  app.post('/*', async (request, reply) => {
    const cut = await line.next(routeOf(request.url));
    if (cut) {
      log(`${routeOf(request.url)}: the line breaks on purpose (${cut})`);
      // True for "refused" and "before", which end here unrecorded. With "during" the socket is
      // already gone, but the operation still runs, so the world changes though the client gets no
      // reply.
      if (await line.breakOff(cut, request, reply)) return reply;
    }
    const user = world.users.ofSession(sessionId(request));
    let result: unknown;
    let code: number | string = 0;
    try {
      result = await answer(request, reply, user);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      log(`${routeOf(request.url)}: refused (${error.code}), ${error.message}`);
      code = error.code;
      result = error.body;
      // A refusal travels with status 200 unless it names another, so a client has to look at the
      // code in the body.
      reply.code(error.more.status ?? 200);
    }
    const { 'x-ft-initiation-point': initiationPoint, 'x-ft-initiation-uuid': journeyId } = request.headers;
    requests.push({
      at: new Date(world.now()).toISOString(),
      path: routeOf(request.url),
      code,
      userId: user?.id,
      initiationPoint: initiationPoint as string | undefined,
      journeyId: journeyId as string | undefined,
    });
    // The array is trimmed in place, because the caller holds this same one: the 501st record
    // pushes out the oldest.
    if (requests.length > KEPT_REQUESTS) requests.shift();
    const text = addressed(result, request.host);
    if (!cut) return reply.type('application/json').send(text);
    line.finish(cut, text, reply);
    return reply;
  });
  return requests;
}
