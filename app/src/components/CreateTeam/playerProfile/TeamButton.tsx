/*
 * Draws the bar with the single button that adds a player to the team or removes him.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * The flag changes just the label and the colour; both states call the same onPress, so the caller
 * must handle either direction.
 */
export function TeamButton({ isIn, onPress }: { isIn: boolean; onPress: () => void }) {
  return (
    <View style={styles.bar}>
      <TouchableOpacity role="button" onPress={onPress} style={[styles.button, isIn && styles.remove]}>
        <CardText size={15} weight="bold" color={colors.textWhite}>
          {isIn ? 'Remove from Team' : 'Add In Team'}
        </CardText>
      </TouchableOpacity>
    </View>
  );
}

/**
 * The remove style comes later in the button's style array, so its red replaces the green.
 */
const styles = StyleSheet.create({
  bar: { paddingHorizontal: 14, paddingVertical: 9, backgroundColor: colors.bgWhite },
  button: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.bgGreenDaker2,
  },
  remove: { backgroundColor: colors.bgRedDarker1 },
});
