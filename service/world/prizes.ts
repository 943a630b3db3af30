import type { PrizeStructureEntry } from '@/core/records/contests';

const bandEnds = [1, 2, 3, 10, 50, 250, 1000, 5000, 25_000, 100_000];
const weights = [1, 0.5, 0.3, 0.1, 0.03, 0.012, 0.006, 0.004, 0.003, 0.002];

/** Shares a pool among the winners: much for the first, something for the last. */
export function prizeBands(pool: number, winners: number): PrizeStructureEntry[] {
  const bands = bandEnds
    .map((end, index) => {
      const from = (bandEnds[index - 1] ?? 0) + 1;
      return { from, to: Math.min(end, winners), weight: weights[index] as number };
    })
    .filter(({ from, to }) => from <= to);
  const total = bands.reduce((sum, { from, to, weight }) => sum + weight * (to - from + 1), 0);
  return bands.map(({ from, to, weight }) => ({
    rank: from === to ? `${from}` : `${from}-${to}`,
    amount: Math.floor((pool * weight) / total),
  }));
}

export function prizeOf(bands: PrizeStructureEntry[], rank: number): number {
  const band = bands.find((entry) => {
    const [from, to] = entry.rank.split('-').map(Number) as [number, number?];
    return rank >= from && rank <= (to ?? from);
  });
  return band?.amount ?? 0;
}
