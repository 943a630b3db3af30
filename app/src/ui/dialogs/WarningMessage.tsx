/*
 * Shows a warning sign with a centred text below it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * For null or undefined React draws no text, and the sign stands alone.
 */
export function WarningMessage({ text }: { text?: string | null }) {
  return (
    <View style={styles.column}>
      <Icon name="warning" size={25} color={colors.textRedLighter1} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 10 },
  text: { color: colors.textGrayDarker7, fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
