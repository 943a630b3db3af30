/*
 * Compares the size of the scripts and fonts that a page has loaded with fixed limits, and with
 * what an empty app loads. The sizes come from the browser's own resource timings.
 */
import type { Figure } from './figure';
import type { Phone } from './phone';

export type Loaded = { name: string; startTime: number; responseEnd: number; decodedBodySize: number };

/** What may load before the lobby answers, in kB: no more than when this was written, whatever the client learns. */
const LIMITS = [
  ['Scripts', '.js', 1950],
  ['Fonts', '.ttf', 645],
] as const;

export const loadedBy = ({ page }: Phone) =>
  page.evaluate<Loaded[]>('performance.getEntriesByType("resource").map((entry) => entry.toJSON())');

/**
 * Sizes are those after decompression, so the limits are not about bytes on the wire.
 */
const kilobytes = (loaded: readonly Loaded[], ending: string) =>
  Math.round(
    loaded
      .filter(({ name }) => name.endsWith(ending))
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0) / 1000,
  );

/**
 * Start times are not looked at here: the caller passes only what loaded before the lobby
 * answered.
 */
export const sizeFigures = (lobby: readonly Loaded[], empty: readonly Loaded[]): Figure[] =>
  LIMITS.map(([name, ending, limit]) => {
    const [size, least] = [kilobytes(lobby, ending), kilobytes(empty, ending)];
    // Nothing loaded fails as well, since a size of 0 means that no file matched the ending.
    // Without a floor there is no ratio, which avoids dividing by 0.
    return {
      figure: `${name} that load before the lobby answers`,
      value: `${size} kB`,
      floor: `${least} kB (empty app)`,
      ratio: least ? size / least : undefined,
      aim: `≤ ${limit} kB`,
      isOk: size > 0 && size <= limit,
    };
  });
