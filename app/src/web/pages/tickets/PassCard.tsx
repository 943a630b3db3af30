import { StyleSheet, Text, View } from 'react-native';
import type { UserPass } from '@/core/records/money';
import { colors } from '@/ui/theme/LegacyTheme';
import { passRows } from './passRows';

export function PassCard({ data, id }: { data: UserPass; id: number }) {
  return (
    <View style={styles.card}>
      {passRows(data, id).map(({ label, value, isBold, color }) => (
        <View key={label} style={styles.row}>
          <Text style={[styles.text, styles.label]}>{label}</Text>
          <Text style={[styles.text, styles.colon]}> : </Text>
          <Text style={[styles.text, styles.value, isBold && styles.bold, color ? { color } : null]}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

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
  text: { fontSize: 12, lineHeight: 17, color: colors.textGrayDarker7 },
  label: { flex: 5, fontWeight: 'bold' },
  colon: { flex: 1, textAlign: 'center' },
  value: { flex: 6 },
  bold: { fontWeight: 'bold' },
});
