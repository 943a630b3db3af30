/*
 * Draws the button that the rating steps share, in one of three looks, with its label decoded from
 * the service's text.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { decodeText } from './ratingSteps';

type Props = {
  text?: string;
  look?: 'filled' | 'outlined' | 'text';
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The look doubles as the key into the styles below, so a new look needs an entry there. The
 * caller's style comes last and wins over the others. A missing text becomes an empty label, not
 * an error.
 */
export const RatingButton = ({ text, look = 'filled', disabled, onPress, style }: Props) => (
  <TouchableOpacity
    role="button"
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, styles[look], disabled && styles.disabled, style]}
  >
    <CardText
      size={16}
      color={look === 'filled' ? colors.textWhite : colors.textBlue}
      grows
      style={styles.label}
    >
      {decodeText(text)}
    </CardText>
  </TouchableOpacity>
);

/**
 * The text look keeps a transparent border, so its box is as large as that of the bordered looks.
 */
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
  label: { fontFamily: 'Arial', fontWeight: 'bold' },
});
