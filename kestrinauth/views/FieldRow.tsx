/*
 * Draws one input row: icon, optional prefix, text input and optional button at the end. The typed
 * value stays with the caller, whose `TextInput` props pass through `input`; the row itself
 * remembers only whether it has the focus, for its style.
 */
import { useState } from 'react';
import { Pressable, Text, TextInput, type TextInputProps, View } from 'react-native';
import { Icon, type IconName } from '../art/Icon';
import { boxedTextScale } from '../theme/boxedTextScale';
import { LoginColors } from '../theme/LoginColors';
import { LoginStyles } from '../theme/LoginStyles';
import { setTestIdPlatform } from '../theme/setTestIdPlatform';

type Props = TextInputProps & {
  icon: IconName;
  iconTestId?: string;
  isInError: boolean;
  testId: string;
  /** What stands fixed before the typed text. */
  prefix?: string;
  /**
   * Left out, the row ends with the input and has no button.
   */
  action?: { icon: IconName; onPress: () => void; testId: string; label: string };
  /**
   * Handed on to the `TextInput`, so that the caller can focus it.
   */
  ref?: React.Ref<TextInput>;
};

/**
 * Props written before the spread of `input`, such as `autoCapitalize`, are defaults that a caller
 * may change. `style` and the test id come after it and win.
 */
export function FieldRow({ icon, iconTestId, isInError, testId, prefix, action, ref, ...input }: Props) {
  const [isFocused, setIsFocused] = useState(false);
  const color = isInError ? LoginColors.textRed : LoginColors.textGrayDarker7;
  // The error style stands last, so it wins over the focus style wherever both set the same
  // property.
  return (
    <View style={[LoginStyles.row, isFocused && LoginStyles.rowFocused, isInError && LoginStyles.rowInError]}>
      <View {...(iconTestId ? setTestIdPlatform(iconTestId) : {})}>
        <Icon name={icon} color={color} />
      </View>
      {prefix ? (
        <Text maxFontSizeMultiplier={boxedTextScale} style={LoginStyles.prefix}>
          {prefix}
        </Text>
      ) : null}
      <TextInput
        ref={ref}
        autoCapitalize="none"
        autoCorrect={false}
        maxFontSizeMultiplier={boxedTextScale}
        placeholderTextColor={LoginColors.textGrayLighter2}
        {...input}
        style={[LoginStyles.input, isInError && LoginStyles.inputInError]}
        onFocus={(event) => {
          // This handler takes the place of the caller's, which is therefore called by hand on the
          // next line; the same holds for blur.
          setIsFocused(true);
          input.onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          input.onBlur?.(event);
        }}
        {...setTestIdPlatform(testId, input.placeholder)}
      />
      {action ? (
        <Pressable
          accessibilityRole="button"
          hitSlop={12}
          onPress={action.onPress}
          {...setTestIdPlatform(action.testId, action.label)}
        >
          <Icon name={action.icon} size={20} color={LoginColors.textGrayLighter2} />
        </Pressable>
      ) : null}
    </View>
  );
}
