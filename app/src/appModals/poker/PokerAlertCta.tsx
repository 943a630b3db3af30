/*
 * Draws the button used in the poker alerts: a bold text in a bordered box that calls onPress when
 * tapped.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';

export const PokerAlertCta = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity role="button" onPress={onPress} style={styles.button}>
    <CardText weight="bold" size={Resp(fontSize.Size14)} color={colors.btnPrimaryText}>
      {text}
    </CardText>
  </TouchableOpacity>
);

/**
 * The side margins belong to the button, so its container should add no padding of its own at the
 * sides.
 */
const styles = StyleSheet.create({
  button: {
    height: 44,
    marginTop: 20,
    marginHorizontal: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 1,
    borderColor: colors.btnPrimaryBorder,
    backgroundColor: colors.btnPrimaryBg,
  },
});
