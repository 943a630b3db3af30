/*
 * Draws the larger pictures: banners, tickets, cards, tiles and whole pages. banner and
 * ticketPicture share one table of scenes and differ in how they place it, while the other
 * pictures have their layout in their own function. rays, crowd and wordmark give fragments that
 * several of them use. The motifs in the table and the signs of the benefits are made once, when
 * the module loads, and are used again as text. An unknown scene or sport yields null or undefined
 * instead of a picture.
 */
import { logoShapes, SPARK_COLOR } from '@kestrinauth/art/logoShapes';
import { own } from '../http/own';
import { bat, coin, cricketBall, football, net, raider, stumps, trophy } from './motifs';
import { at, box, disc, gradient, palette, path, svg } from './svg';
import { words } from './words';

/**
 * `from` and `to` are the ends of the ground's gradient, and `accent` colours the short bar above
 * the headline. `motif` is finished markup in the coordinates of a banner, so any other picture
 * has to move and scale it.
 */
type Scene = { from: string; to: string; accent: string; headline: string; below: string; motif: string };

const WIDTH = 780;
/**
 * The height of a usual banner and of a match tile. banner and rays take it when they are given
 * none.
 */
const HEIGHT = 208;

/**
 * The keys are what clients write in `/img/banner/…` and `/img/ticket/…`. Motifs keep to the
 * right, from about x 470 on, because the words start at 34 and are neither wrapped nor shrunk: a
 * much longer headline would run into them.
 */
const scenes: Record<string, Scene> = {
  welcome: {
    from: '#1a1446',
    to: '#5b3fd1',
    accent: palette.gold,
    headline: 'Your eleven. Your call.',
    below: 'Pick a match and build your team',
    motif: trophy(600, 104, 1.45) + cricketBall(690, 150, 0.5, 20) + football(506, 152, 0.42, 12),
  },
  cricket: {
    from: '#0b2e63',
    to: '#1667c9',
    accent: palette.gold,
    headline: 'Mega Contest is open',
    below: 'Pick your 11 before the toss',
    motif: stumps(540, 118, 1.25) + bat(660, 100, 1.15, 28) + cricketBall(598, 62, 0.52, 20),
  },
  football: {
    from: '#04603c',
    to: '#0fae6b',
    accent: '#ffd60a',
    headline: 'Harvorn League night',
    below: 'Eight sides. One captain. Yours.',
    motif: net(486, 34, 224, 174) + football(598, 122, 1.05, 12),
  },
  kabaddi: {
    from: '#2a1468',
    to: '#7a45e6',
    accent: '#ffe08a',
    headline: 'Raid League is on',
    below: 'Seven players. One breath.',
    motif: raider(640, 112, 0.8, '#f7b500', '#7d4b2a') + raider(552, 122, 1.15, palette.red),
  },
  friends: {
    from: '#7a1c3f',
    to: '#e0356a',
    accent: '#ffe08a',
    headline: 'Play with your friends',
    below: 'Enter their code and join',
    motif: trophy(600, 104, 1.3) + cricketBall(506, 140, 0.5, 20) + football(694, 140, 0.5, 12),
  },
  series: {
    from: '#3b0764',
    to: '#9333ea',
    accent: palette.gold,
    headline: 'Climb match by match',
    below: 'The best of the series share the prizes',
    motif: trophy(600, 104, 1.55) + coin(506, 156, 0.5) + coin(684, 150, 0.62),
  },
  doubled: {
    from: '#7f1d1d',
    to: '#e0562b',
    accent: palette.gold,
    headline: 'Double your winnings',
    below: 'Twice the prize, if the result is right',
    motif: trophy(544, 104, 1.15) + trophy(668, 104, 1.15),
  },
  benefits: {
    from: '#1f2937',
    to: '#4b5563',
    accent: palette.gold,
    headline: 'The VIP club',
    below: 'More coins, more boosters, own contests',
    motif: trophy(600, 104, 1.4),
  },
  private: {
    from: '#0f4c5c',
    to: '#2a9d8f',
    accent: '#ffe08a',
    headline: 'Host and earn',
    below: 'A share of every contest that you fill',
    motif: coin(570, 116, 0.95) + coin(662, 90, 0.75) + coin(684, 160, 0.5),
  },
  coins: {
    from: '#7c2d12',
    to: '#ea9a0c',
    accent: '#ffffff',
    headline: 'Bonus cash',
    below: 'Play to earn it, use it to play',
    motif: coin(580, 110, 1.1) + coin(676, 80, 0.7),
  },
};

/**
 * Six faint wedges that fan out from a point 42 below the lower edge. They are 212 longer than the
 * height, so with 208 the point is at y 250 and a wedge is 420 long. Even the outermost, turned by
 * 40 degrees, then ends above the picture, some 72 over its top.
 */
const rays = (x: number, colour: string, height = HEIGHT) =>
  [-40, -24, -8, 8, 24, 40]
    .map((turn) =>
      path(
        `M0 0L-26-${height + 212}H26z`,
        colour,
        `opacity=".07" transform="translate(${x} ${height + 42}) rotate(${turn})"`,
      ),
    )
    .join('');

/** A higher one has room for buttons below its words. */
export function banner(name: string, height = HEIGHT) {
  // Scenes are found by name alone; the height changes only the ground and the rays. Words and
  // motif stay where they are, which leaves the added room at the foot.
  const scene = own(scenes, name);
  if (!scene) return null;
  const { from, to, accent, headline, below, motif } = scene;
  return svg(
    WIDTH,
    height,
    gradient('ground', from, to, 20),
    box(0, 0, WIDTH, height, 'url(#ground)'),
    rays(600, '#fff', height),
    disc(600, 120, 150, '#fff', 'opacity=".08"'),
    motif,
    box(36, 44, 44, 7, accent, 'rx="3.5"'),
    words(headline, 34, 100, 40, '#fff'),
    words(below, 36, 138, 22, '#fff', { face: 'medium', opacity: 0.86 }),
  );
}

/** What lies behind the print of a ticket: its name is above, the count in the lower right corner. */
export function ticketPicture(name: string) {
  // The same motif has to fit a smaller field, so it is scaled to 0.8 and moved: what stands at
  // 600,104 on a banner comes to about 125,160 here, on the left. The rays are put in the same
  // group and move along with it. An unknown name gives undefined.
  const scene = own(scenes, name);
  return (
    scene &&
    svg(
      606,
      244,
      gradient('ground', scene.from, scene.to, 20),
      box(0, 0, 606, 244, 'url(#ground)'),
      `<g transform="translate(-355 77) scale(.8)">${rays(600, '#fff', 300)}${scene.motif}</g>`,
    )
  );
}

/**
 * Head and shoulders around 0,0, from -31 to 31 in height. That is about the size of the trophy
 * and the coin as scaled below, so it fits the same field.
 */
const member = disc(0, -16, 15, palette.gold) + path('M-27 31q0-27 27-27t27 27z', palette.gold);

/**
 * Title, text and sign of each row. A sign has to be drawn around 0,0, since it is moved to 90,57,
 * the middle of its dark square. The "3x" is lettering, so the bold typeface is already needed
 * when this module loads.
 */
const benefits = [
  ['Contests for members', 'Smaller tables, higher prizes', trophy(0, 1, 0.62)],
  ['More bonus cash', 'It pays a larger part of each fee', coin(0, 1, 0.64)],
  [
    'Higher wins',
    'Beat the expert for up to 3x your fee',
    words('3x', 0, 15, 44, palette.gold, { isCentred: true }),
  ],
  ['An adviser', 'One person who knows your account', member],
] as const;

/**
 * From the top of one row to the next; the row itself is 12 less. Four rows and the 40 above them
 * make a picture 544 high, and a further row makes it grow by itself.
 */
const BENEFIT_HEIGHT = 126;
/** On the page a pill reaches into it. */
const BENEFITS_TOP = 40;

/** What the VIP club offers. The ground is clear: it lies on a white page and on a golden sheet. */
export const benefitsPicture = () =>
  svg(
    WIDTH,
    BENEFITS_TOP + benefits.length * BENEFIT_HEIGHT,
    gradient('chip', '#1f2937', '#0f141c', 60),
    ...benefits.map(([title, line, sign], index) =>
      at(
        0,
        BENEFITS_TOP + index * BENEFIT_HEIGHT,
        1,
        0,
        box(28, 0, WIDTH - 56, BENEFIT_HEIGHT - 12, '#b98a1d', 'rx="20" opacity=".13"'),
        box(46, 13, 88, 88, 'url(#chip)', 'rx="22"'),
        `<g transform="translate(90 57)">${sign}</g>`,
        words(title, 162, 50, 32, '#3a2a05'),
        words(line, 162, 87, 25, '#5a4a25', { face: 'medium' }),
      ),
    ),
  );

/**
 * The order gives the numbers shown. Unlike the benefits, these rows stand on a page of fixed
 * height with a button below them.
 */
const hostingSteps = [
  ['Name your price', 'Entry fee, places and winners are up to you'],
  ['Invite your friends', 'By link, message or code'],
  ['Earn with every team', 'Ten percent of all fees are yours'],
] as const;

/** A whole page that tells what hosting a contest among friends is about. */
export const hostingPicture = () =>
  svg(
    WIDTH,
    1400,
    gradient('ground', '#0f4c5c', '#2a9d8f', 90),
    box(0, 0, WIDTH, 1400, 'url(#ground)', 'rx="28"'),
    rays(WIDTH / 2, '#fff'),
    disc(WIDTH / 2, 300, 190, '#fff', 'opacity=".1"'),
    trophy(WIDTH / 2, 270, 2.6),
    coin(WIDTH / 2 - 190, 420, 0.9) + coin(WIDTH / 2 + 190, 420, 0.9) + coin(WIDTH / 2, 470, 1.1),
    words('Host a contest and earn', WIDTH / 2, 620, 46, '#fff', { isCentred: true }),
    ...hostingSteps.map(([title, line], index) => {
      // Rows start at 690, 860 and 1030, and the last ends at 1172, above the button at 1236. A
      // fourth would reach from 1200 to 1342 and lie beneath the button.
      const top = 690 + index * 170;
      return [
        box(60, top, WIDTH - 120, 142, '#ffffff', 'rx="20" opacity=".12"'),
        disc(132, top + 71, 36, palette.gold),
        words(String(index + 1), 132, top + 84, 38, '#0f4c5c', { isCentred: true }),
        words(title, 196, top + 64, 32, '#fff'),
        words(line, 196, top + 104, 24, '#fff', { face: 'medium', opacity: 0.86 }),
      ].join('');
    }),
    box(WIDTH / 2 - 170, 1236, 340, 84, palette.gold, 'rx="42"'),
    words("Let's go", WIDTH / 2, 1292, 36, '#0f4c5c', { isCentred: true }),
  );

/** The name of the offer that can double what is won: a strip for the head of a list or a dialog. */
export const doubledOffer = () =>
  svg(
    432,
    42,
    words('DOUBLE', 8, 32, 34, palette.red, { face: 'italic' }),
    words('YOUR WINNINGS', 140, 32, 34, '#0b2e63', { face: 'italic' }),
  );

/** Beside the text of a promotional card in a list. A higher one has room for a logo above. */
export const cardPicture = (height = 180) =>
  svg(
    268,
    height,
    gradient('ground', '#0b2e63', '#1667c9', 20),
    box(0, 0, 268, height, 'url(#ground)'),
    at(
      0,
      (height - 180) * 0.7,
      1,
      0,
      disc(134, 96, 84, '#fff', 'opacity=".08"'),
      trophy(134, 88, 1.15) + cricketBall(58, 130, 0.5, 20) + football(212, 128, 0.54, 12),
    ),
  );

/** The ground of a match card: light, with its sport at the edges. */
export function tile(sport: number) {
  // All three are built and one is taken by the number of the sport. Any other number, or NaN from
  // a name that isn't one, finds nothing.
  const motif = {
    1: stumps(60, 118, 1.1) + cricketBall(724, 66, 0.9, 20),
    2: raider(80, 110, 1, palette.red) + raider(700, 110, 0.9, '#0b2e63'),
    3: football(50, 130, 1, 20) + football(740, 40, 0.8),
  }[sport];
  // Undefined is passed on when there is no such sport. Otherwise the motif gets its opacity as a
  // group, so shapes that overlap within it don't show through each other, as they would if each
  // were made faint by itself.
  return (
    motif &&
    svg(
      WIDTH,
      HEIGHT,
      gradient('ground', '#ffffff', '#e3edfb', 25),
      box(0, 0, WIDTH, HEIGHT, 'url(#ground)'),
      path('M250 0h280L430 208H150z', '#fff', 'opacity=".75"'),
      `<g opacity=".13">${motif}</g>`,
    )
  );
}

/**
 * Outlines as path data. The flame and the spark make up the mark, and the lettering is set beside
 * them in wordmark.
 */
const { flame, spark, lettering } = logoShapes;

/** The product's mark and name, white, in a field of 122 by 30. */
const wordmark = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    0,
    path(flame, '#fff'),
    path(spark, SPARK_COLOR),
    path(lettering, '#fff', 'transform="translate(20.5 23.5) scale(.99)"'),
  );

/**
 * Four times the field of 122 by 30, which gives exactly 488 by 120; a change of scale needs a
 * change of both. The splash uses 4.8, about 586 wide, and so starts at x 97 to be in the middle
 * of 780.
 */
export const logo = () => svg(488, 120, wordmark(0, 0, 4));

/**
 * Only the mark, without the lettering, on a rounded red square.
 */
export const badge = () =>
  svg(
    100,
    100,
    box(0, 0, 100, 100, palette.red, 'rx="22"'),
    at(23, 9, 2.9, 0, path(flame, '#fff'), path(spark, SPARK_COLOR)),
  );

/**
 * Heads 38 apart and 48 wide, so that they overlap, from x -10 to 826, past both edges of a
 * picture 780 wide. The remainder shifts each by 0 to 22 without chance: the first three by 0, 14
 * and 5. As 23 is prime, no two of the 23 heads get the same shift.
 */
const crowd = (y: number, colour: string) =>
  Array.from({ length: 23 }, (_, i) => disc(i * 38 - 10, y + ((i * 37) % 23), 24, colour)).join('');

/** The first thing that a phone shows. */
export const splash = () =>
  svg(
    780,
    1688,
    gradient('ground', palette.night, '#14509f', 90),
    box(0, 0, 780, 1688, 'url(#ground)'),
    `<g transform="translate(-230 620) scale(2.6)">${rays(236, '#fff')}</g>`,
    crowd(1250, '#0a2751'),
    crowd(1300, '#071d40'),
    path('M0 1330q390-80 780 0v358H0z', '#0f7a4a'),
    path('M330 1308h120l120 380H210z', '#d9b77c'),
    stumps(390, 1400, 2),
    wordmark(97, 650, 4.8),
    words('Your team. Your call.', 390, 890, 34, '#fff', { face: 'medium', isCentred: true, opacity: 0.8 }),
  );

/**
 * Drawn from back to front: ground, rays, crowd, grass, and then the things that stand on it. The
 * group around the rays brings their common point to about 394,530, near the middle and hidden
 * behind the grass.
 */
export const loginPicture = () =>
  svg(
    780,
    560,
    gradient('ground', palette.night, '#1a62c2', 70),
    box(0, 0, 780, 560, 'url(#ground)'),
    `<g transform="translate(-230 130) scale(1.6)">${rays(390, '#fff')}</g>`,
    crowd(400, '#0a2751'),
    path('M0 460q390-70 780 0v100H0z', '#0f7a4a'),
    bat(180, 330, 1.9, -18),
    cricketBall(300, 160, 0.8, 20),
    trophy(395, 330, 2),
    football(540, 440, 0.95, 12),
    raider(670, 396, 1.15, palette.red),
  );
