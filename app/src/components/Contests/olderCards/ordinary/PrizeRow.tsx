import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** What can be won at the left, what it costs at the right. */
export const PrizeRow = ({ children, entry }: { children: ReactNode; entry: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.prize}>{children}</View>
    <View style={styles.entry}>{entry}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10, marginTop: 6 },
  prize: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  entry: { alignItems: 'flex-end', gap: 6 },
});
