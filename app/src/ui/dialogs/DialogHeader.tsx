/*
 * Sets a dialog's title in the shared header style and gives the same text to the test id helper.
 */
import { Text, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { lumbrelModalStyles as styles } from './lumbrelModalStyles';

export function DialogHeader({ text, testId }: { text: string; testId: string }) {
  return (
    <View style={styles.header}>
      <Text {...setTestIdPlatform(testId, text)} style={styles.title}>
        {text}
      </Text>
    </View>
  );
}
