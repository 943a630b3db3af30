import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';

export const PokerAlertCta = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity role="button" onPress={onPress} style={styles.button}>
    <Text style={styles.text}>{text}</Text>
  </TouchableOpacity>
);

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
  text: { fontWeight: 'bold', fontSize: Resp(fontSize.Size14), color: colors.btnPrimaryText },
});
