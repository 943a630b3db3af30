/*
 * Turns text into path data by reading the bytes of a TrueType font. The constructor notes where
 * each table starts; write then takes each character through its glyph number to width and
 * contours, shifts them by the widths before it and has outline draw them. Coordinates stay in the
 * font's own units with y upwards, so scaling and flipping are left to the caller.
 */
import { readFileSync } from 'node:fs';

type Point = { x: number; y: number; isOn: boolean };
type Letter = { width: number; contours: Point[][] };

const between = (a: Point, b: Point): Point => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2, isOn: true });

/** Two bends in a row have a point of the curve halfway between them, which the font leaves out. */
function outline(contour: Point[]) {
  const points = contour.flatMap((point, index) => {
    const next = contour[(index + 1) % contour.length] as Point;
    return point.isOn || next.isOn ? [point] : [point, between(point, next)];
  });
  // A contour may begin with a bend, but a path has to start on the curve, so the points are
  // turned round to the first one on it. That point is repeated at the end to give a last bend its
  // goal.
  const first = points.findIndex(({ isOn }) => isOn);
  const [start, ...others] = [...points.slice(first), ...points.slice(0, first + 1)];
  const steps = others.map(({ x, y, isOn }, index) => {
    // A point after a bend completes its Q and needs no letter. On 0,0, bends at 10,0 and 10,10,
    // then on 0,10 gives M0 0Q10 0 10 5Q10 10 0 10L0 0Z.
    const leadsOn = index > 0 && !others[index - 1]?.isOn;
    return `${isOn ? (leadsOn ? ' ' : 'L') : 'Q'}${x} ${y}`;
  });
  return `M${start?.x} ${start?.y}${steps.join('')}Z`;
}

/** The letters of a TrueType font as shapes: a picture can't load a font, and each machine has others. */
export class Typeface {
  private readonly data: Buffer;
  private readonly tables = new Map<string, number>();

  constructor(file: string) {
    this.data = readFileSync(file);
    for (let entry = 12; entry < 12 + this.data.readUInt16BE(4) * 16; entry += 16) {
      this.tables.set(this.data.toString('latin1', entry, entry + 4), this.data.readUInt32BE(entry + 8));
    }
  }

  /** A line of text that begins at 0,0 and goes up with y; type of the size 1 is `unit` high. */
  write(text: string) {
    let width = 0;
    const shapes: string[] = [];
    for (const character of text) {
      const letter = this.letter(this.indexOf(character.codePointAt(0) ?? 0));
      const moved = letter.contours.map((points) =>
        points.map((point) => ({ ...point, x: point.x + width })),
      );
      shapes.push(...moved.map(outline));
      width += letter.width;
    }
    return { width, shape: shapes.join(''), unit: this.data.readUInt16BE(this.at('head', 18)) };
  }

  private at = (table: string, offset = 0) => (this.tables.get(table) ?? 0) + offset;

  private indexOf(code: number) {
    const { data } = this;
    // The last table of characters is the one that every system reads: runs of codes with one distance each.
    const map =
      this.at('cmap') + data.readUInt32BE(this.at('cmap', data.readUInt16BE(this.at('cmap', 2)) * 8));
    // The length of one column in bytes, not a count of runs. Ends, starts, distances and offsets
    // lie in columns one after another, so adding it moves to the next column of the same run.
    const runs = data.readUInt16BE(map + 6);
    let end = map + 14;
    while (data.readUInt16BE(end) < code) end += 2;
    const start = end + runs + 2;
    const from = data.readUInt16BE(start);
    // The code lies in a gap between two runs; 0 is the glyph for characters that the font lacks.
    if (from > code) return 0;
    const distance = data.readUInt16BE(start + runs);
    const list = start + runs * 2;
    const offset = data.readUInt16BE(list);
    const index = offset ? data.readUInt16BE(list + offset + (code - from) * 2) : code;
    // Distances wrap at 16 bits: code 65 with the distance 65500 makes 65565, which is glyph 29.
    return (index + distance) & 0xffff;
  }

  private letter(index: number): Letter {
    const { data } = this;
    const widths = data.readUInt16BE(this.at('hhea', 34));
    // Glyphs beyond the last entry share its width.
    const width = data.readUInt16BE(this.at('hmtx', Math.min(index, widths - 1) * 4));
    // The table holds half of each position, and a glyph ends where the next begins. Equal
    // positions mean no outline, as for a space.
    const [start, end] = [0, 2].map((next) => data.readUInt16BE(this.at('loca', index * 2 + next)) * 2);
    if (start === end) return { width, contours: [] };
    const glyph = this.at('glyf', start);
    const count = data.readInt16BE(glyph);
    return { width, contours: count < 0 ? this.parts(glyph + 10) : this.contours(glyph + 10, count) };
  }

  /** A letter made of others, as "i" is of its stem and its dot. */
  private parts(at: number): Point[][] {
    const { data } = this;
    const flags = data.readUInt16BE(at);
    const isWide = flags & 1;
    const [dx, dy] = isWide
      ? [data.readInt16BE(at + 4), data.readInt16BE(at + 6)]
      : [data.readInt8(at + 4), data.readInt8(at + 5)];
    const moved = this.letter(data.readUInt16BE(at + 2)).contours.map((points) =>
      points.map(({ x, y, isOn }) => ({ x: x + dx, y: y + dy, isOn })),
    );
    // Another part follows while 0x20 is set. This one took 8 bytes with wide offsets and 6 with
    // narrow ones.
    return flags & 0x20 ? [...moved, ...this.parts(at + (isWide ? 8 : 6))] : moved;
  }

  private contours(at: number, count: number): Point[][] {
    const { data } = this;
    const ends = Array.from({ length: count }, (_, index) => data.readUInt16BE(at + index * 2));
    const total = (ends.at(-1) ?? -1) + 1;
    let next = at + count * 2;
    next += 2 + data.readUInt16BE(next);

    const flags: number[] = [];
    while (flags.length < total) {
      const flag = data.readUInt8(next++);
      const repeats = flag & 8 ? data.readUInt8(next++) : 0;
      for (let copy = 0; copy <= repeats; copy++) flags.push(flag);
    }
    // Coordinates are stored as steps from the previous point. A short step is one byte with its
    // sign in the bit same; otherwise that bit means no step at all, and without it two signed
    // bytes follow.
    const readAll = (short: number, same: number) => {
      let value = 0;
      return flags.map((flag) => {
        if (flag & short) value += data.readUInt8(next++) * (flag & same ? 1 : -1);
        else if (!(flag & same)) {
          value += data.readInt16BE(next);
          next += 2;
        }
        return value;
      });
    };
    // x must be read before y: both calls move next on, and the x bytes lie first.
    const xs = readAll(2, 16);
    const ys = readAll(4, 32);
    const points = flags.map((flag, index) => ({ x: xs[index] ?? 0, y: ys[index] ?? 0, isOn: !!(flag & 1) }));
    return ends.map((end, index) => points.slice((ends[index - 1] ?? -1) + 1, end + 1));
  }
}
