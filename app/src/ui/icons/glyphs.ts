/** On a ground of 24 by 24. Lines have round ends; what lies inside a filled shape is cut out of it. */
type Glyph = { lines: string } | { shape: string };

/**
 * A full circle takes two half arcs, since SVG leaves out an arc that ends where it began: from
 * 12,3 down by 18 to 12,21, and back up. That gives a radius of 9 around 12,12. `Icon` strokes it
 * 2 wide, so the paint lies 8 to 10 units out and its outer edge matches that of `DISC`. What
 * follows in a glyph begins with an absolute `M`, because `z` puts the pen back at 12,3.
 */
const RING = 'M12 3a9 9 0 1 1 0 18a9 9 0 0 1 0-18z';
/**
 * The radius is 10 around 12,12, so it spans 2 to 22 both ways. `Icon` fills by the even-odd rule:
 * a piece inside the disc lies in two outlines and stays empty, whichever way round it is drawn.
 * `remove-circle` cuts a bar of 10 by 2 like this. Cuts must not overlap, or the shared part would
 * lie in three outlines and be painted again.
 */
const DISC = 'M12 2a10 10 0 1 1 0 20a10 10 0 0 1 0-20z';

/**
 * The keys are the names that `Icon` accepts: `satisfies` checks each entry against `Glyph` and
 * still keeps the exact keys, where a plain `Record` annotation would let any string through.
 * `Icon` looks for `shape` first, so an entry with both would lose its lines. Lines need a margin
 * of 1 for half the stroke: `remove` runs from 5 to 19 and paints 4 to 20. The dot in
 * `help-circle` is a line of .01 whose round ends make it 2 wide.
 */
export const glyphs = {
  add: { lines: 'M12 5v14M5 12h14' },
  'add-circle-outline': { lines: `${RING}M12 8v8M8 12h8` },
  'alert-circle': { shape: `${DISC}M11 6.5h2v7h-2zM12 15.2a1.3 1.3 0 1 1 0 2.6a1.3 1.3 0 0 1 0-2.6z` },
  'arrow-back': { lines: 'M20 12H5M11 5.5L4.5 12l6.5 6.5' },
  'arrow-down': { lines: 'M12 4v15M5.5 13l6.5 6.5 6.5-6.5' },
  'arrow-up': { lines: 'M12 20V5M5.5 11L12 4.5l6.5 6.5' },
  calendar: { lines: 'M4 6h16v14H4zM4 10.5h16M8.5 3.5v4M15.5 3.5v4' },
  'caret-forward': { shape: 'M8.5 5l8 7-8 7z' },
  checkmark: { lines: 'M4.5 12.5l5 5L19.5 7' },
  'checkmark-circle': { shape: `${DISC}M6.8 12.4l1.4-1.4 2.4 2.4 5.2-5.4 1.4 1.4-6.6 6.8z` },
  'chevron-down': { lines: 'M5 9l7 7 7-7' },
  'chevron-forward': { lines: 'M9 5l7 7-7 7' },
  'chevron-up': { lines: 'M5 15l7-7 7 7' },
  close: { lines: 'M6 6l12 12M18 6L6 18' },
  'close-circle': {
    shape: `${DISC}M8.5 7.1l3.5 3.5 3.5-3.5 1.4 1.4-3.5 3.5 3.5 3.5-1.4 1.4-3.5-3.5-3.5 3.5-1.4-1.4 3.5-3.5-3.5-3.5z`,
  },
  'close-circle-outline': { lines: `${RING}M9 9l6 6M15 9l-6 6` },
  copy: {
    shape:
      'M9 2h9a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2H9a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2zM9 4v11h9V4zM3.5 7H5.5V18.5H15V20.5H5.5a2 2 0 0 1-2-2z',
  },
  eye: {
    shape:
      'M12 5c5 0 8.6 3.4 10.3 7C20.6 15.6 17 19 12 19S3.4 15.6 1.7 12C3.4 8.4 7 5 12 5zM12 8a4 4 0 1 0 0 8a4 4 0 0 0 0-8zM12 10a2 2 0 1 1 0 4a2 2 0 0 1 0-4z',
  },
  flag: { shape: 'M5 2.5h1.8V4c4-2 7 2 12.2 0v10c-5.2 2-8.2-2-12.2 0v8H5z' },
  gift: {
    shape:
      'M3 7.5h8.2v4H3zM12.8 7.5H21v4h-8.2zM4.5 13h6.7v8H4.5zM12.8 13h6.7v8h-6.7zM12 6.5C9 6.5 6.8 6 6.8 4.2 6.8 1.8 10.5 1.6 12 4.8c1.5-3.2 5.2-3 5.2-.6C17.2 6 15 6.5 12 6.5z',
  },
  'help-circle': {
    lines: `${RING}M9.3 9.4a2.8 2.8 0 1 1 4.3 2.4c-1.1.7-1.6 1.2-1.6 2.2M12 17v.01`,
  },
  'information-circle': { shape: `${DISC}M11 10.5h2v7h-2zM12 6.2a1.3 1.3 0 1 1 0 2.6a1.3 1.3 0 0 1 0-2.6z` },
  'information-circle-outline': { lines: `${RING}M12 11v5.5M12 7.6v.01` },
  mail: {
    shape: 'M3.5 5h17L12 11.6zM2 6.3l10 7.7 10-7.7V18a1.5 1.5 0 0 1-1.5 1.5h-17A1.5 1.5 0 0 1 2 18z',
  },
  people: {
    shape:
      'M9 4a4 4 0 1 1 0 8a4 4 0 0 1 0-8zM1.5 20c0-4 3-6.5 7.5-6.5s7.5 2.5 7.5 6.5zM16 4.5a3.6 3.6 0 1 1 0 7.2c-.5 0-1-.1-1.4-.3a6 6 0 0 0 0-6.6c.4-.2.9-.3 1.4-.3zM18.3 20c0-2.8-1-5-2.8-6.5 4.1-.3 7 2.2 7 6.5z',
  },
  pencil: {
    shape:
      'M4 16.2L15.2 5l3.8 3.8L7.8 20H4zM16.3 3.9l1.1-1.1a1.5 1.5 0 0 1 2.1 0l1.7 1.7a1.5 1.5 0 0 1 0 2.1l-1.1 1.1z',
  },
  'person-add-outline': {
    lines: 'M14 4a4 4 0 1 1 0 8a4 4 0 0 1 0-8zM7 20c0-3 3-5 7-5s7 2 7 5zM4.5 7v6M1.5 10h6',
  },
  phone: {
    shape:
      'M6.5 2.5l3.2 5.1-2 2.2c1.2 2.7 3.8 5.3 6.5 6.5l2.2-2 5.1 3.2c-.3 2.3-2 4-4.3 4C9.5 21.5 2.5 14.5 2.5 6.8c0-2.3 1.7-4 4-4.3z',
  },
  'play-circle': { shape: `${DISC}M10 7.8l6.8 4.2-6.8 4.2z` },
  podium: { shape: 'M9 4h6v16H9zM2 10h6v10H2zM16 13h6v7h-6z' },
  reader: {
    shape:
      'M6 2h12a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2zM8 7v1.8h8V7zM8 11v1.8h8V11zM8 15v1.8h5V15z',
  },
  remove: { lines: 'M5 12h14' },
  'remove-circle': { shape: `${DISC}M7 11v2h10v-2z` },
  star: { shape: 'M12 2.2l3 6.4 7 .8-5.2 4.8 1.4 6.9L12 17.7l-6.2 3.4 1.4-6.9L2 9.4l7-.8z' },
  'swap-horizontal': { lines: 'M4 8h15M15 4l4 4-4 4M20 16H5M9 12l-4 4 4 4' },
  ticket: {
    shape:
      'M3 6h18a1 1 0 0 1 1 1v3a2 2 0 0 0 0 4v3a1 1 0 0 1-1 1H3a1 1 0 0 1-1-1v-3a2 2 0 0 0 0-4V7a1 1 0 0 1 1-1zM14.2 8v2h1.6V8zM14.2 11.2v1.8h1.6v-1.8zM14.2 14.2V16h1.6v-1.8z',
  },
  time: { shape: `${DISC}M11 6.5v7.3h5.5v-2H13V6.5z` },
  'time-outline': { lines: `${RING}M12 7v5.2h4` },
  'trending-up': { lines: 'M3 17l6-6 4 4 8-9M15 6h6v6' },
  trophy: {
    shape:
      'M7 3h10v2h4v3a5 5 0 0 1-4.4 5A5 5 0 0 1 13 15.9V18h4v3H7v-3h4v-2.1A5 5 0 0 1 7.4 13 5 5 0 0 1 3 8V5h4zM7 7H5v1a3 3 0 0 0 2 2.8zM17 7v3.8A3 3 0 0 0 19 8V7z',
  },
  wallet: {
    shape:
      'M5 4h13.5v1.7H5a.8.8 0 0 0 0 1.6h15a2 2 0 0 1 2 2V18a2 2 0 0 1-2 2H5a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3zM17.3 12a1.7 1.7 0 1 0 0 3.4a1.7 1.7 0 0 0 0-3.4z',
  },
  warning: {
    shape:
      'M10.3 3.2a2 2 0 0 1 3.4 0l8.8 15.6a2 2 0 0 1-1.7 3H3.2a2 2 0 0 1-1.7-3zM11 8.8v6.2h2V8.8zM12 16.4a1.3 1.3 0 1 0 0 2.6a1.3 1.3 0 0 0 0-2.6z',
  },
} as const satisfies Record<string, Glyph>;
