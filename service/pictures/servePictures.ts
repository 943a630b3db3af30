/*
 * Answers requests for pictures by drawing them on the spot. The path after `/img/` loses its
 * ending and is split into kind, id and height; the kind chooses a drawing function, and what none
 * of them can draw is offered as a whole name to the marks. If that fails as well, the answer is a
 * 404. Nothing is stored here, though clients may keep a picture from `/img/` for an hour.
 */
import type { FastifyInstance } from 'fastify';
import { own } from '../http/own';
import { seriesOf } from '../world/schedule';
import type { World } from '../world/World';
import { flag, jersey } from './club';
import { markPicture, seriesMark } from './marks';
import { portrait } from './portrait';
import {
  banner,
  benefitsPicture,
  cardPicture,
  doubledOffer,
  hostingPicture,
  loginPicture,
  logo,
  splash,
  ticketPicture,
  tile,
} from './scenes';

/**
 * The id of the club whose shirt an expert's portrait wears, whatever the expert's own id.
 */
const EXPERT = 101;

function draw(name: string, { clubs }: World): string | null | undefined {
  // `banner/welcome/300` gives `banner`, `welcome` and "300". A missing height stays undefined.
  const [kind = '', id = '', height] = name.split('/');
  // For an id that is a word, Number gives NaN, which equals nothing, so the searches simply find
  // no entry.
  const club = clubs.find((entry) => entry.id === Number(id));
  const series = Object.values(seriesOf)
    .flat()
    .find((entry) => entry.id === Number(id));
  // A player's id holds the club's in front of its last two digits: 1203 belongs to club 12.
  const playersClub = clubs.find((entry) => entry.id === Math.floor(Number(id) / 100));
  const expertsClub = clubs.find((entry) => entry.id === EXPERT);
  // Functions, so that only the kind that was asked for is drawn. One that lacks its club or
  // series gives undefined.
  const kinds: Record<string, () => string | null | undefined> = {
    flag: () => club && flag(club),
    jersey: () => club && jersey(club),
    player: () => playersClub && portrait(Number(id), playersClub),
    expert: () => expertsClub && portrait(Number(id), expertsClub),
    series: () => series && seriesMark(id, series.name),
    // Without a height, or with one that isn't a number, this passes undefined, so that the
    // banner's own default applies. Zero counts as none too.
    banner: () => banner(id, Number(height) || undefined),
    ticket: () => ticketPicture(id),
    benefits: benefitsPicture,
    hosting: hostingPicture,
    tile: () => tile(Number(id)),
    card: () => cardPicture(Number(id) || undefined),
    doubled: doubledOffer,
    logo,
    splash,
    login: loginPicture,
  };
  // Names such as `tag/crore` have no kind here and get to the marks whole.
  return own(kinds, kind)?.() ?? markPicture(name);
}

/** The world's pictures, drawn when asked for; any ending will do, they are all SVG. */
export function servePictures(app: FastifyInstance, world: World) {
  app.get<{ Params: { '*': string } }>('/img/*', async (request, reply) => {
    // Only the last ending goes: `quiz.png` and `quiz.svg` both ask for `quiz`.
    const picture = draw(request.params['*'].replace(/\.\w+$/, ''), world);
    if (!picture) return reply.code(404).send({ reason: 'There is no such picture' });
    return reply.type('image/svg+xml').header('Cache-Control', 'max-age=3600').send(picture);
  });
  // The banner that a client shows until it has been sent others.
  app.get('/retention/*', async (_request, reply) => reply.type('image/svg+xml').send(banner('welcome')));
}
