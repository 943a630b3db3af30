import { contestDescriptionLengthCalculatorV2, entryFeeNotes } from '@/core/helpers/contest/descriptionRows';
import type { ContestRecord } from '@/core/records/contests';

/** So many facts show at first, those that draw nothing included. */
const FEW = 2;

export type Booster = NonNullable<ContestRecord['displayAttributes']['boosterDetails']>[number];

/** What a contest says of itself, all of it or its first few facts. */
export function factsOf(contest: ContestRecord, offersBoosters: boolean, isUnfolded: boolean) {
  const items = contestDescriptionLengthCalculatorV2(contest, offersBoosters);
  const shown = isUnfolded ? items : items.slice(0, FEW);
  const has = (name: string) => shown.some((item) => item.name === name);
  const count = (name: string) => shown.filter((item) => item.name === name).length;
  // By their place: two boosters may multiply by the same number.
  const boosters: readonly Booster[] = contest.displayAttributes.boosterDetails ?? [];
  return {
    hasMore: items.length > FEW,
    boosters: boosters.slice(0, count('booster')),
    tellsVipPrice: offersBoosters && has('coinsInfo'),
    takesTicket: has('ticket'),
    notes: entryFeeNotes(contest).slice(0, count('entryFeeDesc')),
  };
}
