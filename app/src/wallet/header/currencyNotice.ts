import type { FeatureCounter } from '@/core/featureData/hmsData';

/** The new currency is announced once a user has seen the header often enough, and a limited number of times. */
export function currencyNotice(counter: FeatureCounter, minCount: number): 'wait' | 'announce' | 'over' {
  if (counter.count < minCount) return 'wait';
  return counter.count <= counter.maxcount ? 'announce' : 'over';
}
