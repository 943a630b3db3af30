/*
 * Gives the things that recur in the pictures as fragments of SVG, to be put into a document by
 * the caller. Shapes are drawn around 0,0 and then moved, sized and turned by `at`; the net alone
 * works directly in the coordinates of the picture. Gradients travel with their motif under fixed
 * ids, so a motif that is used twice repeats an equal definition. A picture must not give its own
 * gradient an id that one of its motifs uses, such as `gold` or `coin`.
 */
import { at, box, disc, gradient, line, path } from './svg';

/** All are drawn around 0,0 and some 100 high. */

export const cricketBall = (x: number, y: number, scale: number, turn = 0) =>
  at(
    x,
    y,
    scale,
    turn,
    gradient('ball', '#ff5a47', '#a80f12', 60),
    disc(0, 0, 50, 'url(#ball)'),
    line('M-14-47q22 47 0 94M12-48q22 48 0 96', '#ffe3d6', 3),
    line(
      'M-22-40l9 4M-14-22l9 2M-10-2h9M-12 18l9-2M-20 38l9-4M6-38l9 4M13-20l9 2M16-1h9M14 18l9-2M8 38l8-4',
      '#ffe3d6',
      2.5,
    ),
    path('M-34-24q8-18 24-20-16 8-24 20z', '#fff', 'opacity=".45"'),
  );

/**
 * Taller than the others: from -88 at the handle to 66 at the toe, 154 at scale 1. It turns around
 * 0,0, which lies in the blade.
 */
export const bat = (x: number, y: number, scale: number, turn = 0) =>
  at(
    x,
    y,
    scale,
    turn,
    gradient('bat', '#f6d9a4', '#c98d45', 0),
    box(-5, -88, 10, 46, '#23303f', 'rx="5"'),
    line('M-5-80l10 5M-5-70l10 5M-5-60l10 5', '#5c6f84', 2),
    path('M-14-34q0-12 9-14h10q9 2 9 14v86q0 14-14 14t-14-14z', 'url(#bat)'),
    line('M0-30v88', '#a86f2e', 2, 'opacity=".5"'),
    path('M-14-4h28v16h-28z', '#e02217'),
  );

/**
 * Each stump is 8 wide around its middle. The two bails end at -2 and begin at 2, so both rest on
 * the middle stump, whose edges are at -4 and 4.
 */
export const stumps = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    0,
    ...[-22, 0, 22].map((left) => box(left - 4, -44, 8, 94, '#f3d08b', 'rx="4"')),
    box(-26, -52, 24, 7, '#e02217', 'rx="3.5"'),
    box(2, -52, 24, 7, '#e02217', 'rx="3.5"'),
  );

/**
 * A pentagon around 0,0 with its corners about 17 away and one of them straight up, where the
 * first seam of the football starts.
 */
const patch = 'M0-17L16.2-5.3 10 13.8H-10L-16.2-5.3z';

/**
 * One seam and one outer patch are drawn pointing up and repeated every 72 degrees, a fifth of a
 * turn. The outer patches reach 62 from the middle, beyond the radius of 50, so the clip path has
 * to trim them to the ball. The last five lines run from each outer patch towards the next.
 */
export const football = (x: number, y: number, scale: number, turn = 0) =>
  at(
    x,
    y,
    scale,
    turn,
    gradient('foot', '#ffffff', '#c4d0de', 60),
    '<clipPath id="round"><circle r="50"/></clipPath>',
    disc(0, 0, 50, 'url(#foot)'),
    `<g clip-path="url(#round)">${path(patch, '#15202e')}${[0, 1, 2, 3, 4]
      .map((side) =>
        at(
          0,
          0,
          1,
          side * 72,
          line('M0-17v-17', '#15202e', 3),
          path('M0-34L17-43 12-62h-24L-17-43z', '#15202e'),
        ),
      )
      .join(
        '',
      )}${[0, 1, 2, 3, 4].map((side) => at(0, 0, 1, side * 72, line('M17-43L31.5-32', '#15202e', 3))).join('')}</g>`,
  );

/**
 * `x` and `y` are the upper left corner, not the middle as with the other motifs, and there is no
 * scale.
 */
export const net = (x: number, y: number, width: number, height: number) => {
  const step = 16;
  // Threads start at the upper edge, and the count is rounded down: a height of 174 gives 10 rows,
  // the last one 144 below the first. Less than 16 gives none.
  const rows = Array.from({ length: Math.floor(height / step) }, (_, i) => `M${x} ${y + i * step}h${width}`);
  const columns = Array.from(
    { length: Math.floor(width / step) },
    (_, i) => `M${x + i * step} ${y}v${height}`,
  );
  // The frame comes second so that it covers the first row and column. It is a left post and a bar
  // along the top; the right side stays open.
  return (
    line([...rows, ...columns].join(''), '#fff', 1.2, 'opacity=".3"') +
    line(`M${x} ${y + height}V${y}h${width}`, '#fff', 7)
  );
};

/** Somebody on a raid: low, one arm out for a touch. */
export const raider = (x: number, y: number, scale: number, shirt: string, skin = '#c68a5c') =>
  at(
    x,
    y,
    scale,
    0,
    line('M-8 4L-34 20-62 14', skin, 13),
    line('M-4 6L22 22 18 50', skin, 13),
    line('M-8 4L-22 12', '#15202e', 17),
    line('M-4 6L14 16', '#15202e', 17),
    line('M-66 10l-2 10M14 52h14', '#fff', 7),
    line('M-4 2L18-30', shirt, 24),
    line('M20-32L50-30 74-40', skin, 10),
    line('M16-30L-6-24-16-42', skin, 10),
    disc(34, -54, 13, skin),
    path('M22-58q3-15 17-11 9 3 8 10-12-3-15 3-4-3-5 2z', '#1c1512'),
  );

export const trophy = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    0,
    gradient('gold', '#ffe08a', '#e39a00', 70),
    line('M-28-40h-18q0 34 26 36M28-40h18q0 34-26 36', '#f0ae1b', 7),
    path('M-32-50h64q2 52-24 60v14h-16v-14q-26-8-24-60z', 'url(#gold)'),
    path('M-20 24h40l6 12h-52z', '#c97f00'),
    box(-32, 36, 64, 13, '#23303f', 'rx="3"'),
    path(
      'M0-38l4.7 9.6 10.5 1.5-7.6 7.4 1.8 10.5L0-14l-9.4 5 1.8-10.5-7.6-7.4 10.5-1.5z',
      '#fff',
      'opacity=".9"',
    ),
    path('M-25-44h8q0 30 6 42-14-12-14-42z', '#fff', 'opacity=".45"'),
  );

/**
 * The lighter disc sits 3 higher and is 2 smaller than the dark one, so 5 of the dark rim show at
 * the foot and none at the top, which gives the coin its thickness.
 */
export const coin = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    0,
    gradient('coin', '#ffe08a', '#eaa009', 60),
    disc(0, 0, 50, '#c97f00'),
    disc(0, -3, 48, 'url(#coin)'),
    disc(0, -3, 35, 'none', 'stroke="#c97f00" stroke-width="3"'),
    path(
      'M0-26l6.5 13.3 14.7 2.1-10.6 10.3 2.5 14.6L0 7.4l-13.1 6.9 2.5-14.6-10.6-10.3 14.7-2.1z',
      '#c97f00',
    ),
  );
