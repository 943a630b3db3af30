/*
 * Draws a labelled button that takes no presses while it is busy or disabled, with a spinner
 * before the label while busy.
 */
import { ActivityIndicator, Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { boxedTextScale } from '../theme/boxedTextScale';
import { LoginColors } from '../theme/LoginColors';
import { LoginStyles } from '../theme/LoginStyles';
import { setTestIdPlatform } from '../theme/setTestIdPlatform';

type Props = {
  text: string;
  onPress: () => void;
  /** A request is under way: the button waits with it. */
  isBusy?: boolean;
  isDisabled?: boolean;
  testId?: string;
  /**
   * Applied over the button's base style but under the pressed and disabled ones, which therefore
   * still show.
   */
  style?: StyleProp<ViewStyle>;
};

export function MainButton({ text, onPress, isBusy = false, isDisabled = false, testId, style }: Props) {
  // Either reason blocks the press, but only `isBusy` brings the spinner and is reported to screen
  // readers as busy.
  const isOff = isBusy || isDisabled;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ disabled: isOff, busy: isBusy }}
      disabled={isOff}
      onPress={onPress}
      style={({ pressed }) => [
        LoginStyles.button,
        style,
        pressed && LoginStyles.pressed,
        isOff && LoginStyles.disabled,
      ]}
      {...(testId ? setTestIdPlatform(testId, text) : {})}
    >
      {isBusy ? <ActivityIndicator size="small" color={LoginColors.textWhite} style={styles.busy} /> : null}
      <Text maxFontSizeMultiplier={boxedTextScale} style={LoginStyles.buttonText}>
        {text}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ busy: { marginRight: 10 } });
