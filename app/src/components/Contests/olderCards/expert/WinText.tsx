import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

export type WinTextProps = {
  id?: string;
  /** "3x" */
  multiplier: string;
  /** " ₹50 = ₹150": each card spaces it in its own way. */
  sum: string;
  size?: number;
  bigSize?: number;
  style?: StyleProp<TextStyle>;
};

/** What a fee becomes when the expert is beaten; the eye finds the multiplier first. */
export const WinText = ({ id, multiplier, sum, size = 12, bigSize = 17, style }: WinTextProps) => (
  <CardText
    id={id}
    accessibilityLabel={id && setTestIdPlatform(id, multiplier + sum).accessibilityLabel}
    weight="medium"
    size={size}
    color={colors.textGrayDarker7}
    style={[styles.line, style]}
  >
    <CardText weight="bold" size={bigSize} color={colors.textOrange}>
      {multiplier}
    </CardText>
    {sum}
  </CardText>
);

const styles = StyleSheet.create({ line: { fontVariant: ['tabular-nums'] } });
