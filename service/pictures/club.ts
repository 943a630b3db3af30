/*
 * Draws a club's flag and jersey as SVG from its look: three colours, a pattern and an emblem.
 * Both lay the pattern down first and put the emblem on top, in the club colour that differs most
 * in brightness from what is taken as its ground. Patterns fill a square of 96 by 96, and the
 * jersey cuts its shirt out of that square.
 */
import type { Club, Emblem, Look, Pattern } from '../world/clubs';
import { at, box, disc, line, path, shade, svg } from './svg';

/** Each in a box of 24 by 24. */
const emblems: Record<Emblem, string> = {
  star: 'M12 1.8l3.1 6.6 7.2.9-5.3 4.9 1.4 7.1L12 17.8l-6.4 3.5L7 14.2 1.7 9.3l7.2-.9z',
  sun: 'M12 6.5a5.5 5.5 0 1 1 0 11 5.5 5.5 0 0 1 0-11zM10.9 1h2.2l.6 3.6h-3.4zM10.9 23h2.2l.6-3.6h-3.4zM1 10.9v2.2l3.6.6v-3.4zM23 10.9v2.2l-3.6.6v-3.4zM3.4 5l1.6-1.6 3 2.1-2.5 2.5zM20.6 5L19 3.4l-3 2.1 2.5 2.5zM3.4 19l1.6 1.6 3-2.1-2.5-2.5zM20.6 19L19 20.6l-3-2.1 2.5-2.5z',
  bolt: 'M14.5 1L4 13.8h6.3L8.6 23 20 9.7h-6.6z',
  leaf: 'M3 21.5C2.5 10 9 2.5 21.5 2.5 21.5 14 15.5 20 7 18.5L5 21.5zM7 16.5c3-4.5 6-7 9.5-9-4 1-8 4.5-9.5 9z',
  wave: 'M1 9c3.7-5 7.3-5 11 0s7.3 5 11 0v5c-3.7 5-7.3 5-11 0s-7.3-5-11 0zM1 17.5c3.7-4 7.3-4 11 0s7.3 4 11 0V20c-3.7 4-7.3 4-11 0s-7.3-4-11 0z',
  tower: 'M4 2h4v3h2.5V2h3v3H16V2h4v7l-2 1.5V22h-4v-5a2 2 0 0 0-4 0v5H6V10.5L4 9z',
  crown: 'M2 6.5l5.5 4.7L12 3l4.5 8.2L22 6.5 19.8 17H4.2zM4.2 18.5h15.6V21H4.2z',
  wing: 'M1.5 4.5C12 3 20 6 22.5 16.5c-3-2.4-5.6-3.2-8.3-2.7 2.2.7 3.800 2 4.300 4.2-3-1.600-5.800-1.800-8-.9 1.600.4 2.800 1.300 3.300 2.900C7.500 20 2 13 1.500 4.500z',
  flame:
    'M12.5 1c.8 5 6.5 7.4 6.5 13.5a7 7 0 0 1-14 0c0-3.5 2.3-5 2.8-8.3 1.9.9 2.9 2.4 3 4.3C12.3 8 13 4.8 12.5 1zM12 21c2 0 3-1.4 3-3.2 0-2-1.5-2.8-2.5-4.6-.3 2.4-3.5 2.8-3.5 5.2C9 20 10.4 21 12 21z',
  peak: 'M1 20.5L9.3 4l4.4 8 1.8-2.7L23 20.5zM9.3 8.2l-2 4.2 1.5-.6 1.3 1.2 1.2-1z',
};

/**
 * Later shapes cover earlier ones, so the order within a pattern counts. All are called with three
 * colours, but stripes, quarters and sunrise use only two.
 */
const patterns: Record<Pattern, (a: string, b: string, c: string) => string> = {
  bands: (a, b, c) =>
    box(0, 0, 96, 34, a) +
    box(0, 34, 96, 28, b) +
    box(0, 62, 96, 34, a) +
    box(0, 32, 96, 3, c) +
    box(0, 61, 96, 3, c),
  stripes: (a, b) => box(0, 0, 96, 96, a) + box(16, 0, 16, 96, b) + box(64, 0, 16, 96, b),
  halves: (a, b, c) => box(0, 0, 48, 96, a) + box(48, 0, 48, 96, b) + box(46.5, 0, 3, 96, c),
  chevron: (a, b, c) => box(0, 0, 96, 96, a) + path('M0 0L54 48 0 96z', b) + line('M0-5L58 48 0 101', c, 4),
  diagonal: (a, b, c) => box(0, 0, 96, 96, a) + path('M0 96L96 0v96z', b) + line('M-4 100L100-4', c, 5),
  quarters: (a, b) => box(0, 0, 96, 96, a) + box(48, 0, 48, 48, b) + box(0, 48, 48, 48, b),
  // Five rays turn about the point 48,92 at -72, -36, 0, 36 and 72 degrees. The bar comes last, to
  // cover the point where they meet.
  sunrise: (a, b) =>
    box(0, 0, 96, 96, a) +
    [0, 1, 2, 3, 4]
      .map((ray) => path('M-9-92L9-92 0 0z', b, `transform="translate(48 92) rotate(${ray * 36 - 72})"`))
      .join('') +
    box(0, 80, 96, 16, b),
  hoop: (a, b, c) => box(0, 0, 96, 96, a) + disc(48, 48, 42, b) + disc(48, 48, 33, c),
};

/**
 * Here x and y are the centre, and the 24 units of the emblem's box are scaled to size. The
 * even-odd rule makes an outline inside another a hole.
 */
export const emblem = (name: Emblem, x: number, y: number, size: number, fill: string) =>
  at(x - size / 2, y - size / 2, size / 24, 0, path(emblems[name], fill, 'fill-rule="evenodd"'));

function luminance(colour: string) {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((start) =>
    Number.parseInt(colour.slice(start, start + 2), 16),
  );
  // The weights 3, 6 and 1 add up to 10, and 10 times 255 is 2550, so the result runs from 0 to 1:
  // #ff0000 gives 0.3. Colours must have the form #rrggbb.
  return (red * 3 + green * 6 + blue) / 2550;
}

/** The one of a club's colours that stands out most from another. */
const against = (ground: string, { colours }: Look) =>
  [...colours].sort(
    (a, b) => Math.abs(luminance(b) - luminance(ground)) - Math.abs(luminance(a) - luminance(ground)),
  )[0] as string;

/** Square, and drawn so that a circle can be cut out of it. */
export function flag({ look }: Club) {
  const [a, b, c] = look.colours;
  // A first colour of 0.75 or brighter is passed over for the second: white has 1, so a white club
  // gets its disc in b. The second isn't tested.
  const ground = luminance(a) < 0.75 ? a : b;
  return svg(
    96,
    96,
    patterns[look.pattern](a, b, c),
    disc(48, 48, 28, shade(ground, -0.15)),
    disc(48, 48, 28, 'none', `stroke="${against(ground, look)}" stroke-width="3"`),
    emblem(look.emblem, 48, 48, 35, against(ground, look)),
  );
}

/**
 * Starts and ends at the left of the neck, 33,12; its last curve is the neckline, which jersey
 * draws again as the collar.
 */
const shirt = 'M33 12l-21 9L2 44l15 7 6-9v46h50V42l6 9 15-7-10-23-21-9c-4 8-26 8-30 0z';

export function jersey({ look }: Club) {
  const [a, b, c] = look.colours;
  // Pattern and the shadow on the right are clipped to the shirt. Collar, outline and emblem
  // follow outside the clipped group, so they lie on top and the outline keeps its full width.
  return svg(
    96,
    96,
    `<clipPath id="s"><path d="${shirt}"/></clipPath>`,
    `<g clip-path="url(#s)">${patterns[look.pattern](a, b, c)}${box(62, 0, 34, 96, '#000000', 'opacity=".1"')}</g>`,
    line('M33 12c4 8 26 8 30 0', against(a, look), 4),
    line(shirt, shade(a, -0.35), 2),
    emblem(look.emblem, 48, 46, 22, against(a, look)),
  );
}
