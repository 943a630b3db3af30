import { Text, TouchableOpacity } from 'react-native';
import type { TestIdProps } from '@/ui/testIds/TestIdHelper';
import { lumbrelModalStyles as styles } from './lumbrelModalStyles';

type DialogButtonProps = {
  text: string;
  testIds: TestIdProps;
  onPress?: () => void;
  fill?: string;
  /**
   * The button then does nothing, but still takes taps: those of a quick finger would reach whatever comes
   * after the dialog.
   */
  disabled?: boolean;
};

/** A filled button with white text, or plain blue text without a fill. */
export function DialogButton({ text, testIds, onPress, fill, disabled }: DialogButtonProps) {
  return (
    <TouchableOpacity
      {...testIds}
      role="button"
      onPress={() => !disabled && onPress?.()}
      style={[styles.button, { backgroundColor: fill }, disabled && { opacity: 0.4 }]}
    >
      <Text style={fill ? styles.filledText : styles.plainText}>{text}</Text>
    </TouchableOpacity>
  );
}
