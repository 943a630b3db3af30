import { TextInput, type TextInputProps } from 'react-native';
import { Filters } from '../utils/Filters';

type Props = Omit<TextInputProps, 'maxLength'> & {
  codeLength: number;
  /** The whole code came at once: from the SMS, or pasted. */
  onAutoFetch?: () => void;
  ref?: React.Ref<TextInput>;
};

/** One field for a whole one-time code. A pasted one may hold blanks, so it is cleaned before it is cut. */
export function SimpleOTPInput({ codeLength, onAutoFetch, onChangeText, value = '', ref, ...input }: Props) {
  return (
    <TextInput
      ref={ref}
      keyboardType="number-pad"
      textContentType="oneTimeCode"
      autoComplete="one-time-code"
      {...input}
      value={value}
      onChangeText={(text) => {
        const digits = Filters.filterNumeric(text).slice(0, codeLength);
        onChangeText?.(digits);
        if (value === '' && digits.length === codeLength) onAutoFetch?.();
      }}
    />
  );
}
