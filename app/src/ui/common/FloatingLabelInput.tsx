/*
 * Draws a text field whose label is a separate layer moved up and down by one animated offset.
 * Focus is kept as state here while the text belongs to the caller, and the two together decide
 * where the label should stand. A change in that answer starts a short movement from wherever the
 * label is at that moment. The parent reaches the inner input only through a small handle.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { isIOS } from '@/core/platformName';
import { motion } from '@/ui/common/motion';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { boxedTextScale } from '@/ui/text/boxedTextScale';
import { colors } from '@/ui/theme/LegacyTheme';
import { unescapeLabel } from './unescapeLabel';

type FloatingLabelInputHandle = { focus(): void; blur(): void };

/**
 * What isn't named here goes to the TextInput. An `accessibilityLabel` given by the caller wins
 * over the label, because it is spread after it, but `submitBehavior` is set later and can't be
 * changed from outside.
 */
type FloatingLabelInputProps = Omit<TextInputProps, 'style' | 'onBlur' | 'onFocus' | 'ref'> & {
  ref?: Ref<FloatingLabelInputHandle>;
  label: string;
  value: string;
  /** Read once, when the field is created. */
  requiredAsterix?: boolean;
  fontSize?: number;
  fontWeight?: TextStyle['fontWeight'];
  showBottomBorder?: boolean;
  /** Keeps the label above the text, also while there is none. */
  freezeLabel?: boolean;
  /**
   * Left out, it still draws an empty line at least 12 high, so the layout doesn't jump when an
   * error comes. Only an empty string takes that line away.
   */
  error?: string;
  errorMsgTestId?: string;
  containerStyle?: StyleProp<ViewStyle>;
  onFocusCallback?: () => void;
  onBlur?: () => void;
};

/** A text field whose label lies over it while it is empty and floats up when it is used. */
export function FloatingLabelInput({
  ref,
  label = 'Input Label',
  value = '',
  requiredAsterix = false,
  fontSize = 13,
  fontWeight = 'normal',
  showBottomBorder = true,
  freezeLabel,
  error,
  errorMsgTestId = 'error-msg',
  containerStyle,
  onFocusCallback,
  onBlur,
  ...others
}: FloatingLabelInputProps) {
  const ios = isIOS();
  // The label's vertical shift when it is up. At rest the shift equals `fontSize`, so with the
  // default size a label on iOS travels between 13 and 0.
  const floated = ios ? 0 : -3;
  const input = useRef<TextInput>(null);
  const [isRequired] = useState(requiredAsterix);
  const [isFocused, setFocused] = useState(false);
  const isFloated = isFocused || value !== '';
  // The starting place is chosen once, so a field that is created with text, or frozen, has its
  // label up from the first frame. Later changes go through the effect below.
  const [offset] = useState(() => new Animated.Value(value || freezeLabel ? floated : fontSize));
  // Used for the drawn label, its test ID and the accessibility label, so all of them show the
  // character and not its escape.
  const text = unescapeLabel(label);

  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
  }));

  useEffect(() => {
    if (freezeLabel) return;
    const move = Animated.timing(offset, {
      toValue: isFloated ? floated : fontSize,
      duration: 200,
      ...motion,
    });
    move.start();
    // Blurring in the middle of the movement stops it where it is, and the next one sets out from
    // there.
    return () => move.stop();
  }, [isFloated, freezeLabel, fontSize]);

  return (
    <View style={containerStyle}>
      <View style={styles.row}>
        <Animated.View style={[styles.label, { transform: [{ translateY: offset }] }]}>
          <Text
            {...setTestIdPlatform(`floatingInputLabel${text}`, text)}
            maxFontSizeMultiplier={boxedTextScale}
            style={styles.labelText}
          >
            {text}
          </Text>
          {isRequired ? <Text style={styles.asterix}>*</Text> : null}
        </Animated.View>
        <View style={[styles.underline, { bottom: ios ? 7 : 10 }, showBottomBorder && styles.underlined]} />
        <TextInput
          accessibilityLabel={text}
          maxFontSizeMultiplier={boxedTextScale}
          {...others}
          ref={input}
          value={value}
          underlineColorAndroid="transparent"
          submitBehavior="blurAndSubmit"
          onFocus={() => {
            setFocused(true);
            onFocusCallback?.();
          }}
          onBlur={() => {
            // The caller's handler comes after the field's own state and gets no event. It is
            // taken out of `others`, so it can't replace this one.
            setFocused(false);
            onBlur?.();
          }}
          style={[styles.input, { height: ios ? 40 : 45, fontSize, fontWeight }]}
        />
      </View>
      {error !== '' ? (
        <Text {...setTestIdPlatform(errorMsgTestId, error)} style={styles.error}>
          {error}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 50, justifyContent: 'flex-end' },
  label: { position: 'absolute', left: 0, top: 0, flexDirection: 'row', pointerEvents: 'none' },
  labelText: { color: colors.pcInputLabel, fontSize: 11 },
  asterix: { color: colors.textRed, fontSize: 11 },
  underline: { position: 'absolute', left: 0, right: 0, height: 5, pointerEvents: 'none' },
  underlined: { borderBottomWidth: 1, borderBottomColor: colors.pcInputBorder },
  input: { width: '100%', padding: 0, color: colors.pcInputTxt, outlineWidth: 0, outlineStyle: 'solid' },
  error: { minHeight: 12, color: colors.pcInputErrorTxt, fontSize: 10, lineHeight: 12 },
});
