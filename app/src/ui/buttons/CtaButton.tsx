/*
 * Draws the fixed-size boxes and the text link that share one set of props. `CtaButton` sends
 * `linkTxt` to `LinkText`; for the other types it looks up colours and measures in `boxTypes`. The
 * outer touchable has the size and takes the press, while the view inside it has the fill. Which
 * of the two a screen reader stops at depends on the platform.
 */
import type { GestureResponderEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isAndroid } from '@/core/platformName';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { boxedTextScale } from '@/ui/text/boxedTextScale';
import { colors } from '@/ui/theme/LegacyTheme';
import { spokenButton } from './spokenButton';

const filled = { color: colors.textWhite, size: 14, width: 150, height: 35 };
/**
 * Holds no width, because the two types built on it differ there: 80 and 150.
 */
const plain = { color: colors.textBlue, size: 12, fill: colors.bgWhite, disabledFill: 'gray', height: 30 };

const boxTypes = {
  greenBtn: { ...filled, fill: colors.bgGreenDaker1, disabledFill: colors.bgGreenLighther1 },
  blueBtn: { ...filled, fill: colors.bgBlueDarker1, disabledFill: colors.bgBlue },
  hollowBlue: { ...plain, width: 80 },
  linkButton: { ...plain, width: 150 },
};

type CtaButtonProps = {
  type: keyof typeof boxTypes | 'linkTxt';
  text: string;
  onPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  size?: 'sm' | 'md' | 'lg';
  fontSize?: number;
  style?: StyleProp<ViewStyle & TextStyle>;
  testID?: string;
  accessibilityLabel?: string;
};

function LinkText({ text, onPress, size, fontSize, style, testID }: CtaButtonProps) {
  // `lg` is deliberately undefined so that `??` moves on to `fontSize`, and then to 16. With a
  // `fontSize` of 20, `md` still gives 14, while `lg` gives 20.
  const sizes = { sm: 12, md: 14, lg: undefined };
  return (
    <Text
      {...setTestIdPlatform(testID || 'linkTxt', text)}
      role="link"
      onPress={onPress}
      style={[
        styles.text,
        { color: colors.textBlue, fontSize: (size && sizes[size]) ?? fontSize ?? 16 },
        style,
      ]}
    >
      {text}
    </Text>
  );
}

/** The button of the older screens. */
export function CtaButton(props: CtaButtonProps) {
  const { type, text, onPress, disabled, size, fontSize, style, testID, accessibilityLabel } = props;
  if (type === 'linkTxt') return <LinkText {...props} />;
  const box = boxTypes[type];
  // The types rule this out, but a value that arrives unchecked at run time draws nothing instead
  // of failing on `box.width`.
  if (!box) return null;
  const hollow = type === 'hollowBlue';
  // Only `lg` changes a box: a `greenBtn` grows from 150 to 195, while `hollowBlue` stays at 80.
  // `sm` and `md` keep the type's own width.
  const width = size === 'lg' && !hollow ? 195 : box.width;

  // On Android the touchable is the accessible element, so `spokenButton` adds nothing to the
  // view; on iOS the view gets the role and the disabled state instead.
  return (
    <TouchableOpacity
      accessible={isAndroid()}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      role="button"
      activeOpacity={disabled ? 1 : 0.8}
      disabled={disabled}
      onPress={onPress}
      style={[{ width, height: box.height }, hollow && styles.hollow, style]}
    >
      <View
        {...setTestIdPlatform(testID || `cta-${text}`, text)}
        {...spokenButton(isAndroid(), disabled)}
        style={[styles.fill, { backgroundColor: disabled ? box.disabledFill : box.fill }]}
      >
        <Text
          maxFontSizeMultiplier={boxedTextScale}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.text, { color: box.color, fontSize: fontSize || box.size }]}
        >
          {text}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  hollow: { borderWidth: 2, borderColor: colors.borderBlue, borderRadius: 4 },
  fill: {
    height: '100%',
    borderRadius: 5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontWeight: 'bold' },
});
