/*
 * Composes small pictures such as chips, ribbons, stairs and a page of instructions as SVG text,
 * from the shapes, motifs and lettering of its sibling modules. markPicture is the way in by name:
 * it tries the numbered stairs first, then a table of drawing functions, and gives null when
 * neither knows the name. seriesMark stands apart, since it needs a series' name besides its id;
 * from 18 characters on it shrinks the type, so that 24 characters get size 25. No drawing is
 * kept: a call builds its text anew.
 */
import { own } from '../http/own';
import { coin, cricketBall, trophy } from './motifs';
import { badge } from './scenes';
import { box, disc, gradient, line, palette, path, svg } from './svg';
import { words } from './words';

/**
 * The body comes after the rounded square and so lies on top of it. The square spans 4 to 92
 * either way, which puts its middle at 48,48; the signs are placed around that point.
 */
const chip = (from: string, to: string, ...body: string[]) =>
  svg(96, 96, gradient('chip', from, to), box(4, 4, 88, 88, 'url(#chip)', 'rx="26"'), ...body);

/**
 * The band narrows from 250 at the top to 218 at the foot. The text keeps size 25 whatever its
 * length, so a long one would run over the edges.
 */
const ribbon = (text: string) =>
  svg(
    250,
    46,
    gradient('ribbon', '#f7b500', '#ffdd70', 0),
    path('M0 0h250l-16 46H16z', 'url(#ribbon)'),
    words(text, 125, 32, 25, '#4a2c00', { isCentred: true }),
  );

/** A leaderboard's name, as wide as the place that cards have for it. */
const leaderboardMark = (text: string, from: string, to: string) =>
  svg(
    264,
    60,
    gradient('mark', from, to, 0),
    box(0, 0, 264, 60, 'url(#mark)', 'rx="12"'),
    trophy(34, 30, 0.42),
    words(text, 158, 40, 29, '#fff', { isCentred: true }),
  );

/** Lies behind a card of any height, so it may be stretched; what one reads stands on the light part. */
const cardGround = () =>
  svg(
    360,
    130,
    gradient('ground', '#fffdf6', '#ffeec2', 30),
    box(0, 0, 360, 130, 'url(#ground)'),
    path('M230 0h34L150 130h-34zM290 0h14L190 130h-14zM346 0h14v12L257 130h-25z', '#f7b500', 'opacity=".1"'),
  ).replace('<svg ', '<svg preserveAspectRatio="none" ');

/**
 * The distance from one stair's left edge to the next. The stairs are drawn 8 narrower, which
 * leaves a gap between them.
 */
const STAIR = 124;

/** Five matches as stairs to the prize; those that are won have a tick. */
const steps = (wins: number) =>
  svg(
    700,
    490,
    gradient('ground', '#2a0a52', '#8b2fd8', 60),
    box(0, 0, 700, 490, 'url(#ground)', 'rx="22"'),
    disc(602, 120, 170, '#fff', 'opacity=".08"'),
    words('Beat the expert', 40, 78, 42, '#fff'),
    words('Each win takes ₹10 off the final', 40, 120, 25, '#fff', { face: 'medium', opacity: 0.9 }),
    ...[0, 1, 2, 3, 4].map((place) => {
      // Places count from 0, so 2 wins tick the places 0 and 1, and the other stairs show their
      // numbers, 3 to 5.
      const isWon = place < wins;
      // Each stair begins 44 higher than the last but reaches down to 490, the foot of the
      // picture: place 4 stands at x 536, has its top at 224 and is 266 high.
      const [x, top] = [40 + place * STAIR, 400 - place * 44];
      return [
        box(x, top, STAIR - 8, 490 - top, '#fff', `opacity="${isWon ? 0.32 : 0.16}"`),
        disc(x + 58, top + 42, 26, isWon ? '#02a30b' : '#ffffff'),
        isWon
          ? line(`M${x + 47} ${top + 43}l8 9 15-18`, '#fff', 6)
          : words(`${place + 1}`, x + 58, top + 52, 28, '#4a1680', { isCentred: true }),
      ].join('');
    }),
    trophy(594, 160, 1.3),
  );

const howToPlay = () => {
  // The numbers follow from the order here. Rows are 146 apart and 122 high, so the fifth ends at
  // 846 of 900; a sixth would end at 992 and be cut off unless the picture grows too.
  const rows = [
    'Pick a match',
    'Build a team of 11',
    'Choose captain and vice-captain',
    'Join a contest',
    'Follow your rank live',
  ];
  return svg(
    780,
    900,
    box(0, 0, 780, 900, '#f4f7fb'),
    words('How to play', 390, 96, 54, palette.navy, { isCentred: true }),
    ...rows.map(
      (text, index) =>
        box(50, 140 + index * 146, 680, 122, '#fff', 'rx="22"') +
        disc(116, 201 + index * 146, 34, palette.red) +
        words(`${index + 1}`, 116, 214 + index * 146, 38, '#fff', { isCentred: true }) +
        words(text, 176, 212 + index * 146, 32, '#22303f'),
    ),
  );
};

/**
 * Keys are whole names as they stand after `/img/`, slashes included but without the ending. The
 * values are functions, so that a picture is drawn only when it is asked for.
 */
const pictures: Record<string, () => string> = {
  trophy: () => svg(120, 120, trophy(60, 60, 1.05)),
  coin: () => svg(110, 110, coin(55, 57, 1)),
  'film/coins': () =>
    svg(
      400,
      400,
      gradient('film', '#7c2d12', '#ea9a0c', 60),
      box(0, 0, 400, 400, 'url(#film)'),
      disc(200, 200, 150, '#fff', 'opacity=".1"'),
      coin(98, 118, 1) + coin(306, 92, 0.7) + coin(74, 296, 0.7) + coin(316, 276, 1.2) + coin(196, 340, 0.8),
    ),
  challenge: () => chip('#7c3aed', '#c084fc', trophy(48, 49, 0.62)),
  quiz: () => chip('#0b6bcb', '#38bdf8', words('?', 48, 72, 66, '#fff', { isCentred: true })),
  promotions: () =>
    chip(
      '#f7b500',
      '#ffd966',
      path('M22 42h52v34a4 4 0 0 1-4 4H26a4 4 0 0 1-4-4z', '#fff'),
      box(18, 32, 60, 14, '#fff', 'rx="4"'),
      box(43, 32, 10, 48, '#e02217'),
      line('M48 31c-20 2-22-17-11-16 6 .5 9 8 11 16 2-8 5-15.5 11-16 11-1 9 18-11 16', '#e02217', 5),
    ),
  // White lines on no ground, so the cross shows only where something darker lies behind it.
  close: () => svg(48, 48, line('M14 14l20 20M34 14L14 34', '#fff', 5)),
  'booster/1': () => chip('#e02217', '#ff7a59', words('2x', 48, 64, 44, '#fff', { isCentred: true })),
  'booster/2': () =>
    chip(
      '#f7b500',
      '#ffd966',
      path('M56 12L26 54h20l-6 32 32-46H50z', '#fff', 'stroke="#c97f00" stroke-width="2"'),
    ),
  'leaderboard/series': () => leaderboardMark('THE SERIES', '#3b0764', '#9333ea'),
  'leaderboard/sprint': () => leaderboardMark('WIN ₹5 LAKH', '#0b2e63', '#1667c9'),
  ground: cardGround,
  'tag/crore': () => ribbon('WIN ₹1 CRORE'),
  'tab/football': () => ribbon('FOOTBALL IS ON'),
  howtoplay: howToPlay,
  /** A board, and a striker that runs round it for as long as the game loads. */
  'carrom-loading': () =>
    svg(
      200,
      200,
      box(10, 10, 180, 180, '#7a3f12', 'rx="18"'),
      box(24, 24, 152, 152, '#f3d7a2', 'rx="4"'),
      [34, 166].flatMap((x) => [34, 166].map((y) => disc(x, y, 9, '#241a12'))).join(''),
      disc(100, 100, 26, 'none', 'stroke="#b8322a" stroke-width="3"'),
      disc(100, 100, 9, '#b8322a'),
      disc(84, 92, 9, '#241a12') + disc(116, 92, 9, '#fff8e8') + disc(100, 122, 9, '#241a12'),
      `<g>${disc(100, 50, 14, '#f0b429', 'stroke="#8a5a10" stroke-width="3"')}<animateTransform attributeName="transform" type="rotate" from="0 100 100" to="360 100 100" dur="1.6s" repeatCount="indefinite"/></g>`,
    ),
  ball: () => svg(110, 110, cricketBall(55, 55, 1)),
  badge,
};

/**
 * Looked up by the first character of a series' id: 21 takes the colour of 2. An id that begins
 * with anything else gets navy.
 */
const seriesColours: Record<string, string> = { 1: '#0b3d91', 2: '#a3310a', 3: '#04603c' };

/** A series' name as a narrow picture for match cards. */
export const seriesMark = (id: string, name: string) =>
  svg(
    400,
    48,
    words(
      name.toUpperCase(),
      200,
      37,
      Math.min(34, 600 / name.length),
      seriesColours[id[0] ?? ''] ?? palette.navy,
      { face: 'italic', isCentred: true },
    ),
  );

/**
 * Takes a name without its ending. Null says that there is no such picture, which servePictures
 * turns into a 404.
 */
export function markPicture(name: string): string | null {
  // Only a single digit fits. For any other name the match is null, and the blank list leaves
  // `wins` undefined.
  const [, wins] = /^step-(\d)$/.exec(name) ?? [];
  // The digit is one more than the wins: `step-1` has no tick, `step-3` has two and `step-6` has
  // all five. `wins` is still text in the test, so even a "0" counts as given.
  return wins ? steps(Number(wins) - 1) : (own(pictures, name)?.() ?? null);
}
