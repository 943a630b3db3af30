import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, type TextStyle, View } from 'react-native';

export type ConfirmationCodeHandle = { clear(): void };

type Props = {
  codeLength: number;
  size?: number;
  space?: number;
  /** How a cell is drawn: framed, or with a line under it. */
  className?: 'border-b' | 'border-box';
  activeColor?: string;
  inactiveColor?: string;
  codeInputStyle?: TextStyle;
  inputPosition?: 'left' | 'center' | 'right';
  autoFocus?: boolean;
  testID?: string;
  onFulfill: (code: string) => void;
  onClear?: (code: string) => void;
  ref?: React.Ref<ConfirmationCodeHandle>;
};

const sides = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

/** A row of cells for the digits of a one-time code, over a single field that also takes a whole code at once. */
export function ConfirmationCodeInput(props: Props) {
  const { codeLength, size = 40, space = 8, className = 'border-box', inputPosition = 'center' } = props;
  const {
    activeColor = '#424242',
    inactiveColor = '#a3a3a3',
    codeInputStyle,
    autoFocus,
    testID,
    ref,
  } = props;
  const [code, setCode] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const field = useRef<TextInput>(null);

  const change = (text: string) => {
    const digits = text.replace(/\D/g, '').slice(0, codeLength);
    setCode(digits);
    if (digits.length === codeLength) props.onFulfill(digits);
    else if (code.length === codeLength || digits === '') props.onClear?.(digits);
  };

  useImperativeHandle(ref, () => ({
    clear() {
      setCode('');
      props.onClear?.('');
      field.current?.focus();
    },
  }));

  return (
    <View style={[styles.row, { gap: space, justifyContent: sides[inputPosition] }]}>
      {Array.from({ length: codeLength }, (_, cell) => {
        const isActive = isFocused && cell === Math.min(code.length, codeLength - 1);
        return (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
            key={cell}
            style={[
              styles.cell,
              className === 'border-b' ? styles.underlined : styles.framed,
              { width: size, height: size, borderColor: isActive ? activeColor : inactiveColor },
            ]}
          >
            <Text style={[{ color: activeColor }, codeInputStyle]}>{code[cell]}</Text>
          </View>
        );
      })}
      <TextInput
        ref={field}
        value={code}
        onChangeText={change}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        autoFocus={autoFocus}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        caretHidden
        style={styles.field}
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { alignItems: 'center', justifyContent: 'center' },
  underlined: { borderBottomWidth: 2 },
  framed: { borderWidth: 1, borderRadius: 6 },
  field: { ...StyleSheet.absoluteFill, opacity: 0 },
});
