/*
 * Answers the requests for web pages: the pages themselves, their scripts, styles and fonts, the
 * films, and the posts of their forms. A page name is looked for first among those open to
 * everybody, then among those that need a user, and only the latter are refused without a session.
 * A post runs one action for the user of the session and returns its result as JSON. Results are
 * kept in memory while the process runs, so that a repeated post doesn't act twice.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { own } from '../http/own';
import { sessionId } from '../http/sessionCookie';
import { recordOf, text } from '../http/shape';
import type { World } from '../world/World';
import * as account from './accountPages';
import { actions } from './actions';
import { html } from './html';
import { leaderboardPage } from './leaderboardPages';
import { content, document, type Page, type Visit } from './page';
import * as plain from './plainPages';
import * as sheets from './sheets';
import { videoPage } from './videoPage';

/** Terms and help can be read before the login, too. */
const openPages: Record<string, ((hidesCash: boolean) => Page) | undefined> = {
  'carrom-how-to-play': plain.carromHowToPlay,
  chat: plain.chat,
  contact: plain.contact,
  help: plain.help,
  'help-center': plain.helpCenter,
  legality: plain.legality,
  points: plain.points,
  privacy: plain.privacy,
  'private-terms': plain.privateTerms,
  promotions: plain.promotions,
  quiz: plain.quiz,
  substitutes: plain.substitutes,
  terms: plain.terms,
  video: plain.coinsVideo,
  videos: plain.videoLibrary,
};

/**
 * Shown only with a session. Keys may hold slashes, as the route's wildcard hands over the rest of
 * the path: /pages/addcash/index.html is looked up as addcash/index.
 */
const userPages: Record<string, ((visit: Visit) => Page) | undefined> = {
  account: account.account,
  transactions: account.transactions,
  bonus: account.bonus,
  limits: account.limits,
  withdraw: account.withdraw,
  'withdraw-history': account.withdrawHistory,
  tickets: account.tickets,
  'addcash/index': account.addCash,
  'addcash/payment/index': account.payment,
  'baf/index': plain.refer,
  address: sheets.address,
  scratch: sheets.scratch,
  'kyc/index': sheets.identity,
  tournament: sheets.tournament,
};

const form = recordOf(text);

const missing: Page = { title: 'There is no such page', body: html`<p>Please go back.</p>` };
const loggedOut: Page = { title: 'Please log in again', body: html`<p>Your session has ended.</p>` };

/** The client puts the pushed content into it. */
const overlay =
  '<!doctype html><meta name="viewport" content="width=device-width, initial-scale=1"><title>Offer</title><body>';

/**
 * Read from the disk at each request, so a changed file is served without a restart.
 */
const readAsset = (name: string) => readFileSync(path.join(__dirname, 'assets', name), 'utf8');
const fonts = path.join(__dirname, '..', '..', 'app', 'assets', 'fonts');
const assetTypes = { css: 'text/css; charset=utf-8', js: 'text/javascript; charset=utf-8' };

/** The pages that the client shows in its web views, and what their forms do. */
export function servePages(app: FastifyInstance, world: World) {
  const visitOf = (request: FastifyRequest): Visit | null => {
    const user = world.users.ofSession(sessionId(request));
    return user && { world, user, query: request.query as Visit['query'] };
  };

  app.get<{ Params: { '*': string } }>('/pages/*', async (request, reply) => {
    const name = request.params['*'].replace(/\.html$/, '');
    // A step back must not show the balance from before the payment.
    const show = (page: Page, code = 200) =>
      reply
        .code(code)
        .type('text/html; charset=utf-8')
        .header('Cache-Control', 'no-store')
        .send(document(page));

    if (name === 'appFantasyOverlay') return reply.type('text/html; charset=utf-8').send(overlay);
    const hidesCash = world.users.hidesCash(sessionId(request));
    // Each step is tried only when the one before gave null or undefined, so a fixed name wins
    // over the makers that look into the name.
    const open =
      own(openPages, name)?.(hidesCash) ?? plain.expertAdvice(world, name) ?? leaderboardPage(world, name);
    if (open) return show(open);
    const page = own(userPages, name);
    // Comes before the session is asked for, so an unknown name is a 404 with or without a login.
    if (!page) return show(missing, 404);
    const visit = visitOf(request);
    return visit ? show(page(visit)) : show(loggedOut, 401);
  });

  app.get<{ Params: { name: string; type: 'css' | 'js' } }>(
    '/pages/assets/:name(^[a-z]+).:type(^css|js$)',
    async ({ params: { name, type } }, reply) =>
      reply.type(assetTypes[type]).send(readAsset(`${name}.${type}`)),
  );

  // Fonts may be kept by the browser for an hour, while pages are marked no-store.
  app.get<{ Params: { name: string } }>(
    '/pages/assets/:name(^Roboto-[A-Z][a-z]+).ttf',
    async ({ params: { name } }, reply) =>
      reply
        .type('font/ttf')
        .header('Cache-Control', 'max-age=3600')
        .send(readFileSync(path.join(fonts, `${name}.ttf`))),
  );

  app.get('/player/forgot-password.html', async (_request, reply) =>
    reply.type('text/html; charset=utf-8').send(document(plain.forgottenPassword())),
  );

  app.get<{ Params: { id: string } }>('/embed/:id', async ({ params }, reply) =>
    reply.type('text/html; charset=utf-8').send(videoPage(params.id)),
  );

  /** By user and attempt, for a page that asks again because it has not heard the answer. */
  const answers = new Map<string, ReturnType<(typeof actions)[string]>>();

  app.post<{ Params: { action: string }; Body: Record<string, string> }>(
    '/pages/do/:action',
    async (request, reply) => {
      const { action } = request.params;
      const visit = visitOf(request);
      if (!visit) return reply.code(401).send({ say: loggedOut.title });
      const run = own(actions, action);
      if (!run || !form.accepts(request.body)) return reply.code(404).send({ say: missing.title });
      // The attempt matters to this route alone; the action gets the other fields.
      const { attempt, ...fields } = request.body;
      // The same attempt by another user or for another action is another key: user 7 posting
      // address with attempt 2 gives "7 address 2".
      const key = `${visit.user.id} ${action} ${attempt}`;
      // Nothing is awaited between this lookup and the storing below, so a second request with the
      // same key can't slip in between and run the action again. An action that answered with a
      // promise would break this.
      const result = answers.get(key) ?? run(visit, fields);
      // What was refused has done nothing: the next press may ask for something else.
      if (attempt && !result.hasFailed) answers.set(key, result);
      // hasFailed becomes the status code and page becomes markup; the rest goes out as it is.
      // Without a page, content is undefined and JSON leaves it out.
      const { hasFailed, page, ...answer } = result;
      return reply.code(hasFailed ? 400 : 200).send({ ...answer, content: page && content(page).markup });
    },
  );
}
