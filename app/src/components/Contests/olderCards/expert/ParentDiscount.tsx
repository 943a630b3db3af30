/*
 * Draws a plus sign, the percentage off and, if it has one, the parent contest's name. It renders
 * nothing without a discount, so callers place it without checking.
 */
import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

type ParentDiscountProps = {
  parent: ContestRecord['parentContest'];
  ids: { plus?: string; discount: string; name?: string };
  quotes: readonly [string, string];
  /** The plus sign sits on the border of the box above. */
  isBelowBox?: boolean;
};

/** What a win brings besides: the contest over several matches gets cheaper. */
export function ParentDiscount({ parent, ids, quotes, isBelowBox }: ParentDiscountProps) {
  // One test covers a missing parent, missing winDiscInfo and a discount of 0. Past it parent must
  // exist, so contestName is read without a question mark. A discPerc of 20 gives "20% OFF".
  const discount = parent?.winDiscInfo?.discPerc;
  if (!discount) return null;
  const [open, close] = quotes;
  return (
    <View style={styles.column}>
      <View style={isBelowBox ? styles.patch : undefined}>
        <CardText id={ids.plus} weight="bold" size={14} color={colors.textGrayDarker6} style={styles.plus}>
          +
        </CardText>
      </View>
      <CardText id={ids.discount} weight="bold" size={12} color={colors.textGrayDarker8}>
        {`${discount}% OFF`}
      </CardText>
      {parent.contestName ? (
        <CardText id={ids.name} size={10} color={colors.textGrayDarker6} lines={1}>
          {`for ${open}${parent.contestName}${close}`}
        </CardText>
      ) : null}
    </View>
  );
}

/**
 * The patch moves up by 9, and its white ground hides the border behind the plus.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  patch: { marginTop: -9, paddingHorizontal: 6, backgroundColor: colors.bgWhite },
  plus: { lineHeight: 16 },
});
