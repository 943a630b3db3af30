/*
 * Shows a count inside Beat, passing the same number as value, so the figure pulses when it
 * changes and not when the header merely renders again.
 */
import { StyleSheet } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { Beat } from './Beat';

/** How many players of a side are in. */
export function PulsingCount({ count, testID }: { count: number; testID: string }) {
  return (
    <Beat value={count}>
      <CardText id={testID} size={24} weight="bold" style={styles.count}>
        {count}
      </CardText>
    </Beat>
  );
}

const styles = StyleSheet.create({
  count: { lineHeight: 28, color: colors.textBlue, textAlign: 'center' },
});
