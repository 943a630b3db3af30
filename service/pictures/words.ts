/*
 * Turns text into outlines from the app's own fonts, so that a picture looks the same wherever it
 * is shown. Each typeface is made on first use and then kept in `faces`.
 */
import path from 'node:path';
import { path as drawPath } from './svg';
import { Typeface } from './Typeface';

const files = { medium: 'Roboto-Medium', bold: 'Roboto-Bold', italic: 'Roboto-BoldItalic' };
type Face = keyof typeof files;

const faces = new Map<Face, Typeface>();
const fonts = path.join(__dirname, '..', '..', 'app', 'assets', 'fonts');

function faceOf(name: Face) {
  const face = faces.get(name) ?? new Typeface(path.join(fonts, `${files[name]}.ttf`));
  faces.set(name, face);
  return face;
}

type Look = { face?: Face; isCentred?: boolean; opacity?: number };

/** A line of text on the base line `y`, that begins at `x` or has its middle there. */
export function words(text: string, x: number, y: number, size: number, fill: string, look: Look = {}) {
  const { face = 'bold', isCentred, opacity = 1 } = look;
  const { width, shape, unit } = faceOf(face).write(text);
  // Outlines are in the font's units. The height is negated below because fonts count upwards and
  // SVG downwards.
  const scale = size / unit;
  // `width` needs the same scale before half of it is taken off.
  const left = isCentred ? x - (width * scale) / 2 : x;
  return drawPath(
    shape,
    fill,
    `opacity="${opacity}" transform="translate(${left} ${y}) scale(${scale} ${-scale})"`,
  );
}
