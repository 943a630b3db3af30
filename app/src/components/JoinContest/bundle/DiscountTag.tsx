/*
 * Draws one line: a coloured tag with the discount in percent, and beside it the rupees saved. It
 * calculates nothing, so both figures have to come from the same price.
 */
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * `off` follows the percent sign directly and has to bring its own space. `saved` is text, so that
 * 7.50 doesn't shrink to 7.5.
 */
type DiscountTagProps = { id: string; percentage: number; off: string; saved: string };

/** "10% Off", and what that is in rupees. */
export const DiscountTag = ({ id, percentage, off, saved }: DiscountTagProps) => (
  <View style={styles.line}>
    <CardText id={id} size={12} color={colors.fontBundleDiscountColor} style={styles.tag}>
      <CardText weight="bold">{`${percentage}%`}</CardText>
      {off}
    </CardText>
    <CardText id="youSaveText" weight="medium" size={12} color={colors.textGreen}>
      {`You Save: ₹${saved}`}
    </CardText>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tag: {
    paddingHorizontal: 7,
    paddingVertical: 3,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.bgBundlediscount,
  },
});
