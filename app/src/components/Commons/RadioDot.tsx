/*
 * Draws a ring, and a filled dot inside it when chosen; it holds no state and handles no press.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';

/** The mark of one choice among several; the row around it takes the touch. */
export function RadioDot({ isChosen, size = 18 }: { isChosen: boolean; size?: number }) {
  // At size 18 the dot is 10 wide, which leaves 2.5 between it and the 1.5 border. The size must
  // stay above 8 for a dot to remain.
  const dot = { width: size - 8, height: size - 8, borderRadius: size };
  return (
    <View style={[styles.ring, { width: size, height: size }, isChosen && styles.chosen]}>
      {isChosen ? <View style={[styles.dot, dot]} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 20,
    borderColor: colors.modalRadio,
  },
  chosen: { borderColor: colors.bgGreenDaker1 },
  dot: { backgroundColor: colors.bgGreenDaker1 },
});
