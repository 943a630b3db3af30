import { readFileSync } from 'node:fs';
import path from 'node:path';
import { root } from '../root';

/** What layout needs of a TrueType file, in parts of the font size. */
function readFont(file: string) {
  const bytes = readFileSync(file);
  const tables: Record<string, number> = {};
  for (let at = 12; at < 12 + 16 * bytes.readUInt16BE(4); at += 16)
    tables[bytes.toString('latin1', at, at + 4)] = bytes.readUInt32BE(at + 8);
  const { head = 0, hhea = 0, hmtx = 0, cmap = 0 } = tables;
  const unit = bytes.readUInt16BE(head + 18);
  const measured = bytes.readUInt16BE(hhea + 34);
  const lineHeight = bytes.readInt16BE(hhea + 4) - bytes.readInt16BE(hhea + 6);
  const boxHeight = bytes.readInt16BE(head + 42) - bytes.readInt16BE(head + 38);

  // The characters' table of format 4: runs of characters, each with the way to its glyphs.
  let map = 0;
  for (let at = cmap + 4; at < cmap + 4 + 8 * bytes.readUInt16BE(cmap + 2); at += 8) {
    const start = cmap + bytes.readUInt32BE(at + 4);
    if (bytes.readUInt16BE(start) === 4) map = start;
  }
  const doubled = bytes.readUInt16BE(map + 6);
  function glyphOf(code: number) {
    for (let run = 0; run < doubled; run += 2) {
      if (bytes.readUInt16BE(map + 14 + run) < code) continue;
      const first = bytes.readUInt16BE(map + 16 + doubled + run);
      if (first > code) return 0;
      const delta = bytes.readUInt16BE(map + 16 + 2 * doubled + run);
      const place = map + 16 + 3 * doubled + run;
      const offset = bytes.readUInt16BE(place);
      if (!offset) return (code + delta) & 0xffff;
      const glyph = bytes.readUInt16BE(place + offset + 2 * (code - first));
      return glyph && (glyph + delta) & 0xffff;
    }
    return 0;
  }

  const widths = new Map<string, number>();
  return {
    /** The height of a line that names none itself. */
    line: lineHeight / unit,
    /** What Android adds above the first line and below the last one. */
    padding: (boxHeight - lineHeight) / unit,
    widthOf(character: string) {
      const known = widths.get(character);
      if (known !== undefined) return known;
      const glyph = Math.min(glyphOf(character.codePointAt(0) ?? 0), measured - 1);
      const width = bytes.readUInt16BE(hmtx + 4 * glyph) / unit;
      widths.set(character, width);
      return width;
    },
  };
}

const fonts = new Map<string, ReturnType<typeof readFont>>();

const isBold = (weight?: string) => weight === 'bold' || Number(weight) >= 600;

/** The client's own fonts; a text that names none gets Roboto, which is a little narrower than the iPhone's. */
export function fontOf({ fontFamily = '', fontWeight }: { fontFamily?: string; fontWeight?: string }) {
  const usual = isBold(fontWeight) ? 'Roboto-Bold' : 'Roboto-Regular';
  const name = fontFamily.startsWith('Roboto') ? fontFamily : usual;
  const font = fonts.get(name) ?? readFont(path.join(root, 'app/assets/fonts', `${name}.ttf`));
  fonts.set(name, font);
  return font;
}
