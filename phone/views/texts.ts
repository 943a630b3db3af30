import type { PlatformName } from '../devices';
import { fontOf } from './fonts';
import { isText, type Size, textOf, type View } from './View';

/** How letters look: their own style, or that of the text around them. */
export type Look = {
  fontSize?: number;
  lineHeight?: number;
  fontWeight?: string;
  fontFamily?: string;
  fontStyle?: string;
  letterSpacing?: number;
  color?: unknown;
  textDecorationLine?: string;
  textTransform?: string;
};
export type Piece = Look & { text?: string };

const inherited = [
  'fontSize',
  'lineHeight',
  'fontWeight',
  'fontFamily',
  'fontStyle',
  'letterSpacing',
  'color',
  'textDecorationLine',
  'textTransform',
] as const;

const isPartOfText = (view: View) => isText(view) || view.name === 'RCTVirtualText';

/** The pieces of a text, each with the look that it has or inherits; a view inside a text is a piece too. */
export function piecesOf(view: View, look: Look = {}): (Piece & { view?: View })[] {
  if (view.name === 'RCTRawText') return [{ ...look, text: textOf(view) }];
  if (!isPartOfText(view)) return [{ view }];
  const own = inherited.filter((key) => view.props[key] != null).map((key) => [key, view.props[key]]);
  const inner = { ...look, ...Object.fromEntries(own) };
  return view.children.flatMap((child) => piecesOf(child, inner));
}

const sizeOf = (piece: Look) => piece.fontSize ?? 14;
const numeric = (length: unknown) => (typeof length === 'number' ? length : 0);

function cased({ text = '', textTransform }: Piece) {
  if (textTransform === 'uppercase') return text.toUpperCase();
  if (textTransform === 'lowercase') return text.toLowerCase();
  if (textTransform === 'capitalize') return text.replace(/(?<!\S)\S/g, (first) => first.toUpperCase());
  return text;
}

type Word = { width: number; space: number; isLast?: boolean };

/** The words with the spaces behind them, each with its width; `isLast` is one before a line's end. */
function* wordsOf(pieces: ReturnType<typeof piecesOf>): Generator<Word> {
  let word: Word = { width: 0, space: 0 };
  for (const piece of pieces) {
    if (piece.view) {
      word.width += numeric(piece.view.props.width);
      continue;
    }
    const font = fontOf(piece);
    for (const character of cased(piece)) {
      const width = font.widthOf(character) * sizeOf(piece) + (piece.letterSpacing ?? 0);
      if (character === '\n') {
        yield { ...word, isLast: true };
        word = { width: 0, space: 0 };
      } else if (character === ' ') word.space += width;
      else {
        if (word.space) {
          yield word;
          word = { width: 0, space: 0 };
        }
        word.width += width;
      }
    }
  }
  yield word;
}

/** The widths of the lines, broken between words as a phone breaks them. */
function breakLines(pieces: ReturnType<typeof piecesOf>, limit: number) {
  const lines: number[] = [];
  let line = 0;
  for (const { width, space, isLast } of wordsOf(pieces)) {
    if (line > 0 && line + width > limit + 0.01) {
      lines.push(line);
      line = 0;
    }
    line += width;
    // A word that is longer than the line goes on in the next ones.
    for (; limit > 0 && line > limit + 0.01; line -= limit) lines.push(limit);
    line += space;
    if (isLast) {
      lines.push(line);
      line = 0;
    }
  }
  return [...lines, line];
}

/** How much room a text takes where it may be so wide. */
export function measureText(view: View, platform: PlatformName, limit = Number.POSITIVE_INFINITY): Size {
  const pieces = piecesOf(view);
  const letters = pieces.filter((piece) => !piece.view);
  const lines = breakLines(pieces, limit);
  const { numberOfLines = 0, includeFontPadding } = view.props;
  const shown = numberOfLines > 0 ? lines.slice(0, numberOfLines) : lines;
  const lineHeight = Math.max(
    0,
    ...letters.map((piece) => piece.lineHeight ?? fontOf(piece).line * sizeOf(piece)),
    ...pieces.map((piece) => numeric(piece.view?.props.height)),
  );
  const isPadded =
    platform === 'android' && includeFontPadding !== false && !letters.some((piece) => piece.lineHeight);
  const padding = isPadded
    ? Math.max(0, ...letters.map((piece) => fontOf(piece).padding * sizeOf(piece)))
    : 0;
  // The last line that is shown takes up what comes behind it, until there is no more room.
  const isCutOff = shown.length < lines.length;
  return {
    width: isCutOff ? limit : Math.min(Math.ceil(Math.max(...lines)), limit),
    height: shown.length * lineHeight + padding,
  };
}
