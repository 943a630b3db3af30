/*
 * Draws one pass as a bordered card with a row for each entry that passRows gives: label, colon,
 * value. Labels serve as React keys, so they must differ within a card.
 */
import { StyleSheet, View } from 'react-native';
import type { UserPass } from '@/core/records/money';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { passRows } from './passRows';

export function PassCard({ data, id }: { data: UserPass; id: number }) {
  return (
    <View style={styles.card}>
      {passRows(data, id).map(({ label, value, isBold, color }) => (
        <View key={label} style={styles.row}>
          <CardText {...line} weight="bold" style={[styles.text, styles.label]}>
            {/* The blank in front would push in the first line of a long one. */}
            {label.trim()}
          </CardText>
          <CardText {...line} style={[styles.text, styles.colon]}>
            {' : '}
          </CardText>
          <CardText
            {...line}
            weight={isBold ? 'bold' : 'regular'}
            color={color || line.color}
            style={[styles.text, styles.value]}
          >
            {value}
          </CardText>
        </View>
      ))}
    </View>
  );
}

/**
 * Declared below the component but read only when it renders, by which time the module has been
 * evaluated.
 */
const line = { size: 12, color: colors.textGrayDarker7, grows: true };

/**
 * The columns share a row as 5 to 1 to 6: of 240 units the label gets 100, the colon 20 and the
 * value 120, so the colons line up down the card.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginTop: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.borderGrayLighter7,
    borderRadius: 8,
    backgroundColor: colors.bgWhite,
  },
  row: { flexDirection: 'row', paddingVertical: 4 },
  text: { lineHeight: 17 },
  label: { flex: 5 },
  colon: { flex: 1, textAlign: 'center' },
  value: { flex: 6 },
});
