import type { ContestRecord } from '@/core/records/contests';

type Range = NonNullable<ContestRecord['entryFeeDetails']>;

const HIGHEST = 100_000;

export const TILES = [1, 2, 3] as const;
export const feeOfTile = ({ tileNumVsEfeeMap }: Range, tile: (typeof TILES)[number]) =>
  tileNumVsEfeeMap[tile];

/** What a typed text stands for; null when it isn't a fee at all, and the field stays as it was. */
export function typedFee(text: string): { fee: number | undefined } | null {
  const digits = text.replace('₹', '').replaceAll(',', '').trim();
  if (!digits) return { fee: undefined };
  if (!/^\d+$/.test(digits) || Number(digits) > HIGHEST) return null;
  return { fee: Number(digits) };
}

export const isInRange = ({ minEntryFee, maxEntryFee }: Range, fee = 0) =>
  fee >= minEntryFee && fee <= maxEntryFee;
