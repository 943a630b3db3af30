import { TextInput, type TextInputProps } from 'react-native';

type Props = TextInputProps & {
  codeLength: number;
  /** The whole code came at once: from the SMS, or pasted. */
  onAutoFetch?: () => void;
  ref?: React.Ref<TextInput>;
};

/** One field for a whole one-time code. */
export function SimpleOTPInput({ codeLength, onAutoFetch, onChangeText, value = '', ref, ...input }: Props) {
  return (
    <TextInput
      ref={ref}
      keyboardType="number-pad"
      textContentType="oneTimeCode"
      autoComplete="one-time-code"
      maxLength={codeLength}
      {...input}
      value={value}
      onChangeText={(text) => {
        onChangeText?.(text);
        const digits = text.replace(/\D/g, '');
        if (value === '' && digits.length === codeLength) onAutoFetch?.();
      }}
    />
  );
}
