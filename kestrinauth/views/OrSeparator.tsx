/*
 * Draws the word OR between two thin lines.
 */
import { StyleSheet, Text, View } from 'react-native';

export function OrSeparator() {
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Text style={styles.text}>OR</Text>
      <View style={styles.line} />
    </View>
  );
}

/**
 * Both lines have `flex: 1` and share the free width equally, which keeps the word in the middle
 * at any width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 16 },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: 'rgba(255,255,255,0.45)' },
  text: { color: 'rgba(255,255,255,0.78)', fontSize: 12, fontWeight: '700' },
});
