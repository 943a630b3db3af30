import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

type FooterButtonProps = {
  id: string;
  text: string;
  /** What is said of the button, where that is more than its text. */
  label?: string;
  /** After the text. */
  children?: ReactNode;
  isPlain?: boolean;
  /** Without effect, and pale. */
  isOff?: boolean;
  /** Pale all the same, though a tap has something to tell. */
  isPale?: boolean;
  onPress: () => void;
};

export function FooterButton(props: FooterButtonProps) {
  const { id, text, label = text, children, isPlain, isOff, isPale = isOff, onPress } = props;
  const color = isPlain ? (isPale ? colors.bgBlue : colors.textBlue) : colors.textWhite;
  return (
    <TouchableOpacity
      {...setTestIdPlatform(id, label)}
      role="button"
      aria-disabled={isOff}
      onPress={onPress}
      style={[styles.button, isPale && styles.pale, isPlain && styles.plain, { borderColor: color }]}
    >
      <CardText size={14} weight="bold" lines={1} color={color}>
        {text}
      </CardText>
      {children}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 6,
    backgroundColor: colors.bgGreenDaker1,
  },
  pale: { backgroundColor: colors.bgGreenLighther1 },
  plain: { borderWidth: 1, backgroundColor: colors.bgWhite },
});
