import type { PrizeStructureEntry } from '@/core/records/contests';
import type { Template } from './contestCatalogue';

const bandEnds = [1, 2, 3, 10, 50, 250, 1000, 5000, 25_000, 100_000, 500_000];
const weights = [1, 0.5, 0.3, 0.1, 0.03, 0.012, 0.006, 0.004, 0.003, 0.002, 0.001];

type Prizes = Pick<Template, 'pool' | 'winners' | 'firstPrize' | 'firstGoods'>;

export const inPaise = (rupees: number) => Math.round(rupees * 100);

/** Nobody can pay or get a part of a paisa. */
export const isWholePaise = (rupees: number) => inPaise(rupees) / 100 === rupees;

/** Shares a pool among the winners: much for the first, something for the last. */
export function prizeBands({ pool, winners, firstPrize = 0, firstGoods }: Prizes): PrizeStructureEntry[] {
  const bands = bandEnds
    .map((end, index) => {
      const from = (bandEnds[index - 1] ?? 0) + 1;
      return { from, to: Math.min(end, winners), weight: weights[index] as number };
    })
    .filter(({ from, to }) => from <= to);
  const sharing = firstPrize ? bands.slice(1) : bands;
  const total = sharing.reduce((sum, { from, to, weight }) => sum + weight * (to - from + 1), 0);
  const shareOf = (weight: number) => Math.floor(((pool - firstPrize) * weight) / total);
  const shared = sharing.reduce((sum, { from, to, weight }) => sum + shareOf(weight) * (to - from + 1), 0);
  // What the whole rupees leave over goes to the best of those who share.
  const rest = pool - firstPrize - shared;
  return bands.map((band) => ({
    rank: band.from === band.to ? `${band.from}` : `${band.from}-${band.to}`,
    amount: sharing.includes(band) ? shareOf(band.weight) + (band === sharing[0] ? rest : 0) : firstPrize,
    ...(firstGoods && band.from === 1 && { whiteGoods: firstGoods }),
  }));
}

/** How many teams a band pays. */
export function placesIn(rank: string) {
  const [from, to = from] = rank.split('-').map(Number) as [number, number?];
  return to - from + 1;
}

/** Everything that is paid out. */
export const sumOf = (bands: readonly PrizeStructureEntry[]) =>
  bands.reduce((sum, { rank, amount = 0 }) => sum + placesIn(rank) * inPaise(amount), 0) / 100;

/** Adds to the first band what the others, in whole paise, leave of a pool. */
export function withRest([first, ...others]: PrizeStructureEntry[], pool: number): PrizeStructureEntry[] {
  if (!first) return [];
  const rest = inPaise(pool) - inPaise(sumOf(others));
  return [{ ...first, amount: Math.floor(rest / placesIn(first.rank)) / 100 }, ...others];
}

/** Teams that share a rank share what their places pay. */
export function prizeOf(bands: PrizeStructureEntry[], rank: number, sharing: number): number {
  const paid = bands.map((band) => {
    const [from, to = from] = band.rank.split('-').map(Number) as [number, number?];
    const places = Math.min(to, rank + sharing - 1) - Math.max(from, rank) + 1;
    return Math.max(0, places) * inPaise(band.amount ?? 0);
  });
  return Math.floor(paid.reduce((sum, amount) => sum + amount, 0) / sharing) / 100;
}
