import { Text, TouchableOpacity } from 'react-native';
import type { TestIdProps } from '@/ui/testIds/TestIdHelper';
import { lumbrelModalStyles as styles } from './lumbrelModalStyles';

type DialogButtonProps = { text: string; testIds: TestIdProps; onPress?: () => void; fill?: string };

/** A filled button with white text, or plain blue text without a fill. */
export function DialogButton({ text, testIds, onPress, fill }: DialogButtonProps) {
  return (
    <TouchableOpacity
      {...testIds}
      role="button"
      onPress={() => onPress?.()}
      style={[styles.button, { backgroundColor: fill }]}
    >
      <Text style={fill ? styles.filledText : styles.plainText}>{text}</Text>
    </TouchableOpacity>
  );
}
