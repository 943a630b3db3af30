import { getSuperMegaDiscountInfo } from '@/core/helpers/contest/discounts';
import type { ContestRecord } from '@/core/records/contests';
import { colors } from '@/ui/theme/LegacyTheme';
import { EntryFeeRow } from '../../entry/EntryFeeRow';

/** What is left to pay after the discounts that the user has won. */
export function SuperMegaFee({ contest }: { contest: ContestRecord }) {
  const discountedEntryFee = getSuperMegaDiscountInfo(contest)?.amount ?? contest.discountedEntryFee;
  return (
    <EntryFeeRow
      contest={{ ...contest, discountedEntryFee }}
      separator="/"
      look={{ size: 16, color: colors.textGrayDarker8 }}
    />
  );
}
