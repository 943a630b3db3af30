/*
 * Sets a label, a colon and a value in one row; label and value take equal shares of the width, so
 * the colons of stacked rows line up.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** "Total Winnings : ₹500". */
export function FactRow({ label, id, children }: { label: string; id: string; children: ReactNode }) {
  // The id goes to the label alone; a value that must be found needs an id on its own children.
  return (
    <View style={styles.row}>
      <CardText id={id} size={13} color={colors.textGrayDarker6} style={styles.label}>
        {label}
      </CardText>
      <CardText size={13} color={colors.textGrayDarker6}>
        :
      </CardText>
      <View style={styles.value}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 5, columnGap: 10 },
  label: { flex: 1, textAlign: 'right' },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, flexWrap: 'wrap' },
});
