/*
 * Draws the discount text of a contest over several matches on a yellow stripe, or nothing when
 * the helper finds no discount.
 */
import { StyleSheet, View } from 'react-native';
import { getSuperMegaDiscountInfo } from '@/core/helpers/contest/discounts';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** What the user's wins against the expert take off the fee. */
export function DiscountStripe({ contest }: { contest: ContestRecord }) {
  // The fee row and the analytics ask the same helper, so the text here and the amount there rest
  // on one calculation.
  const discount = getSuperMegaDiscountInfo(contest);
  return discount ? (
    <View style={styles.stripe}>
      <CardText
        id={TestIds.SuperMega.smDiscountText(contest.contestId)}
        weight="medium"
        size={10}
        color={colors.textGrayDarker8}
      >
        {discount.text}
      </CardText>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  stripe: {
    flexShrink: 1,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 3,
    backgroundColor: colors.bgYellowLigher2,
  },
});
