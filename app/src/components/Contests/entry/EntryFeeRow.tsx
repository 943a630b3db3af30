import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { entryFeeOf } from '../contestFacts';
import { Fee, type FeeLook } from './Fee';
import { useHasDiscountedFee } from './useIsDiscounted';

type EntryFeeRowProps = {
  contest: ContestRecord;
  /** Between the fee and the ticket. */
  separator?: string;
  /** Opens the choice of a fee; without it the fee is plain text. */
  onChooseFee?: () => void;
  look?: FeeLook;
};

/** What a contest costs, at the right of a card. */
export function EntryFeeRow({ contest, separator, onChooseFee, look }: EntryFeeRowProps) {
  const isDiscounted = useHasDiscountedFee(contest);
  const fee = entryFeeOf(contest, { isDiscounted, mayChoose: !!onChooseFee });
  return (
    <View style={styles.row}>
      <Fee contestId={contest.contestId} fee={fee} separator={separator} look={look} onChoose={onChooseFee} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minWidth: 65, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
});
