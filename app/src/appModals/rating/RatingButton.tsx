import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';
import { decodeText } from './ratingSteps';

type Props = {
  text?: string;
  look?: 'filled' | 'outlined' | 'text';
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export const RatingButton = ({ text, look = 'filled', disabled, onPress, style }: Props) => (
  <TouchableOpacity
    role="button"
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, styles[look], disabled && styles.disabled, style]}
  >
    <Text style={[styles.label, look === 'filled' && styles.onFill]}>{decodeText(text)}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    minHeight: 42,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 1,
  },
  filled: { borderColor: colors.borderBlue, backgroundColor: colors.bgBlueDarker1 },
  outlined: { borderColor: colors.borderBlue },
  text: { borderColor: colors.transparent },
  disabled: { opacity: 0.3 },
  label: { fontFamily: 'Arial', fontSize: 16, fontWeight: 'bold', color: colors.textBlue },
  onFill: { color: colors.textWhite },
});
