import { useState } from 'react';
import type { ContestRecord } from '@/core/records/contests';
import { useKeptState } from '../contestPlace';

/** A raised first prize counts up once, and then the card tells of it: not again when its row comes back into view. */
export function usePrizeCounted({ contestId, prizeStructure }: ContestRecord) {
  const name = `first prize ${contestId} ${prizeStructure?.[0]?.amount}`;
  const [isCounted, setCounted] = useKeptState(name, () => false);
  const [isOld] = useState(isCounted);
  return { isOld, isNews: isCounted && !isOld, onCounted: () => setCounted(true) };
}
