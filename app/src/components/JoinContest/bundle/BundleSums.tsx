/*
 * Lists the actual amount, the discount and the amount to pay as three lines of label and value.
 * The figures are printed as they come in, with no arithmetic or rounding here, so they agree only
 * if the caller passes one result of `amountsOf` whole.
 */
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { amountsOf } from './bundleAmounts';

/**
 * `ids` holds the label's id first and the value's second. The rendering below walks label and
 * value in that order and uses the position as index, so swapping them would swap the ids on
 * screen.
 */
type Line = { label: string; value: string; ids: [string, string]; color?: string; isBold?: boolean };

/** From the actual amount to what is paid. */
export function BundleSums({
  total,
  discountPercentage,
  discountedAmount,
  amountSaved,
}: ReturnType<typeof amountsOf>) {
  // A total of 100 with 10 percent off reads "₹100", then "(10% Off)" with "- ₹10", then "₹90".
  const lines: Line[] = [
    {
      label: 'Actual Amount',
      value: `₹${total}`,
      ids: ['total-actual-amount', 'total-actual-amount-value'],
    },
    {
      label: `(${discountPercentage}% Off)`,
      value: `- ₹${amountSaved}`,
      ids: ['total-discount-percentage', 'total-discount-value'],
      color: colors.fontBundleDiscountColor,
    },
    {
      label: 'Amount to pay',
      value: `₹${discountedAmount}`,
      ids: ['amount-to-pay', 'total-discounted-amount'],
      isBold: true,
    },
  ];
  return (
    <View style={styles.sums}>
      {lines.map(({ label, value, ids, color = colors.textGrayDarker9, isBold }) => (
        <View key={label} style={styles.line}>
          {[label, value].map((text, side) => (
            <CardText
              key={ids[side]}
              id={ids[side]}
              weight={isBold ? 'bold' : 'regular'}
              size={isBold ? 15 : 13}
              color={color}
            >
              {text}
            </CardText>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sums: { gap: 6, paddingHorizontal: 14, paddingTop: 12 },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
});
