/*
 * Draws one contest as a line of the bundle, with its prize on the left and its price on the
 * right. Whether the caller passes a tick handler decides the look: with one there is a check box
 * and the plain fee, without one the reduced fee stands above the old fee struck through. A
 * contest that can't be joined overrides both, losing its box and its price. No state is kept
 * here, so ticks live with the caller.
 */
import { StyleSheet, View } from 'react-native';
import { feeCut, formatPrizeMoneyInCrores } from '@/core/helpers/money';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { ContestCheckBox } from '../../Contests/prize/ContestCheckBox';
import { discounted, type OfferedContest } from './bundleAmounts';

type Props = {
  contest: OfferedContest;
  discount: number;
  /** Absent where the choice is made. */
  onTick?: () => void;
  /**
   * Read only while the check box is drawn, so it has no effect without `onTick` or on an
   * unavailable contest.
   */
  isTicked: boolean;
};

function EntryFee({ contest, discount, onTick }: Props) {
  const { contestId, entryFee, available } = contest;
  if (!available) {
    return (
      <>
        <CardText id={`contest-full-${contestId}`} weight="bold" size={12} color={colors.textRed}>
          Contest Full
        </CardText>
        <CardText id={`not-available-${contestId}`} size={11} color={colors.textGrayDarker5}>
          Not Available
        </CardText>
      </>
    );
  }
  // One renderer serves both looks of the full fee. As the price itself it is bold and 14 high; as
  // the former price, `full(true)`, it is regular, 11 high, grey and struck through. The id stays
  // the same in both.
  const full = (isFormer: boolean) => (
    <CardText
      id={`entry-fee-${contestId}`}
      weight={isFormer ? 'regular' : 'bold'}
      size={isFormer ? 11 : 14}
      color={isFormer ? colors.textGrayDarker5 : colors.textGrayDarker9}
      style={isFormer && styles.former}
    >
      {feeCut(entryFee)}
    </CardText>
  );
  // While the user is still choosing, no reduced fee is shown, because the discount depends on how
  // many contests end up ticked.
  if (onTick) return full(false);
  return (
    <>
      <CardText
        id={`discounted-entry-fee-${contestId}`}
        weight="bold"
        size={14}
        color={colors.textGrayDarker9}
      >
        {`₹${discounted(entryFee, discount)}`}
      </CardText>
      {full(true)}
    </>
  );
}

/** One contest of the bundle with its price in it. */
export function BundleContestRow(props: Props) {
  const { contest, onTick, isTicked } = props;
  // `contestTileTag` may be empty. The ternary below then yields null, whereas `&&` would hand
  // React Native a bare empty string outside a text element.
  const { contestId, contestTileTag, totalPrizeAmount, available } = contest;
  return (
    <View style={[styles.row, !available && styles.gone]}>
      {onTick && available ? <ContestCheckBox isChecked={isTicked} onChange={onTick} /> : null}
      <View style={styles.prize}>
        {contestTileTag ? (
          <CardText id={`contest-tile-tag-${contestId}`} weight="medium" size={9} color={colors.fontDarkRed}>
            {contestTileTag.toUpperCase()}
          </CardText>
        ) : null}
        <CardText
          id={`total-prize-amount-${contestId}`}
          weight="bold"
          size={15}
          color={colors.textGrayDarker9}
        >
          {formatPrizeMoneyInCrores(totalPrizeAmount)}
        </CardText>
      </View>
      <View style={styles.fee}>
        <EntryFee {...props} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter5,
  },
  gone: { opacity: 0.5 },
  prize: { flex: 1, gap: 2 },
  fee: { alignItems: 'flex-end', gap: 1 },
  former: { textDecorationLine: 'line-through' },
});
