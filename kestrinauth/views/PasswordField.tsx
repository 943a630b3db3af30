/*
 * Gives `FieldRow` the settings of a password; both the text and whether it is shown live with the
 * caller.
 */
import type { TextInput } from 'react-native';
import { FieldRow } from './FieldRow';

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  /**
   * Drives the masking, the icon and its label together, so `onToggle` has to flip it.
   */
  isShown: boolean;
  onToggle: () => void;
  isInError: boolean;
  placeholder: string;
  testId: string;
  onFocus?: () => void;
  onSubmit?: () => void;
  ref?: React.Ref<TextInput>;
};

/** A password of at most 12 characters with the eye that shows it. */
export function PasswordField({ isShown, onToggle, onSubmit, ...field }: Props) {
  // The fixed props follow the spread, so a caller can't replace them.
  return (
    <FieldRow
      {...field}
      icon="lock"
      iconTestId="password-lock-icon"
      maxLength={12}
      secureTextEntry={!isShown}
      autoComplete="current-password"
      textContentType="password"
      onSubmitEditing={onSubmit}
      action={{
        icon: isShown ? 'eye' : 'eyeClosed',
        onPress: onToggle,
        testId: 'show-password-toggle-cta',
        label: isShown ? 'shown' : 'hidden',
      }}
    />
  );
}
