/**
 * Writes SVG as plain text: the small functions each give one element, `at` and `svg` join such
 * pieces into a group or a whole document, and later pieces are painted over earlier ones. Strings
 * are put in as they come, so `more` has to hold complete attributes.
 */
export const svg = (width: number, height: number, ...body: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body.join('')}</svg>`;

/**
 * Turned around the middle of the shape that it fills: 0 runs from left to right, 90 from top to
 * bottom. Use it as `url(#id)`.
 */
export const gradient = (id: string, from: string, to: string, angle = 45) =>
  `<linearGradient id="${id}" gradientTransform="rotate(${angle} .5 .5)"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/**
 * A transform list works from right to left: size, then turn, then move. With 100, 50, scale 2 and
 * turn 90, the point 10,0 becomes 20,0, then 0,20, and ends at 100,70.
 */
export const at = (x: number, y: number, scale: number, turn: number, ...body: string[]) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${body.join('')}</g>`;

export const path = (shape: string, fill: string, more = '') => `<path d="${shape}" fill="${fill}" ${more}/>`;
export const line = (shape: string, stroke: string, width: number, more = '') =>
  `<path d="${shape}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
export const disc = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;
export const box = (x: number, y: number, width: number, height: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${more}/>`;

/** A darker (below 0) or lighter shade of a six-digit colour. */
export function shade(colour: string, by: number) {
  // Each channel goes that share of the way to black or white, so `by` belongs between -1 and 1.
  const target = by < 0 ? 0 : 255;
  const parts = [1, 3, 5].map((start) => {
    const part = Number.parseInt(colour.slice(start, start + 2), 16);
    // `#c68a5c` by -0.14 turns 198, 138 and 92 into 170, 119 and 79, which is `#aa774f`. The
    // padding keeps two digits for values below 16.
    return Math.round(part + (target - part) * Math.abs(by))
      .toString(16)
      .padStart(2, '0');
  });
  return `#${parts.join('')}`;
}

export const palette = {
  navy: '#0b2e63',
  night: '#061a3a',
  red: '#e02217',
  gold: '#f7b500',
  white: '#ffffff',
};
