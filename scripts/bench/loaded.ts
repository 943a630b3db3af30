/*
 * Reads what a phone's page has loaded from its resource timings, and adds up the sizes in bytes
 * after decompression.
 */
import type { Phone } from './phone';

export type Loaded = {
  name: string;
  initiatorType: string;
  startTime: number;
  responseEnd: number;
  decodedBodySize: number;
};

export const loadedBy = ({ page }: Phone) =>
  page.evaluate<Loaded[]>('performance.getEntriesByType("resource").map((entry) => entry.toJSON())');

export const sizeOf = (loaded: readonly Loaded[]) =>
  loaded.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
