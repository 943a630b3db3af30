import type { PrizeStructureEntry } from '@/core/records/contests';

/** The lowest place that still wins something; 0 where nothing is won. The last band may be one rank or several. */
export function lastPrizeRank(prizeStructure: readonly PrizeStructureEntry[]): number {
  const rank = prizeStructure.at(-1)?.rank ?? '';
  return Number(rank.slice(rank.indexOf('-', 1) + 1)) || 0;
}
