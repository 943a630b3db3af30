import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { entryFeeOf } from '../contestFacts';
import { Fee, type FeeLook } from './Fee';
import { useIsDiscounted } from './useIsDiscounted';

type EntryFeeLabelProps = {
  contest: ContestRecord;
  /** Between the fee and the ticket. */
  separator?: string;
  /** Opens the choice of a fee; without it the fee is plain text. */
  onChooseFee?: () => void;
  /** Says above the choice what it is for. */
  isNewLayout?: boolean;
  look?: FeeLook;
};

/** What a contest costs, as a piece of text that stands wherever its owner puts it. */
export function EntryFeeLabel(props: EntryFeeLabelProps) {
  const { contest, separator, onChooseFee, isNewLayout, look } = props;
  const isDiscounted = useIsDiscounted(contest);
  const fee = entryFeeOf(contest, { isDiscounted, mayChoose: !!onChooseFee });
  return (
    <View style={styles.label}>
      {fee.kind === 'choice' && isNewLayout ? (
        <CardText size={9} color={colors.textGrayDarker4}>
          Select Entry Fee
        </CardText>
      ) : null}
      <View style={styles.fee}>
        <Fee
          contestId={contest.contestId}
          fee={fee}
          separator={separator}
          look={look}
          onChoose={onChooseFee}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { gap: 3 },
  fee: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
