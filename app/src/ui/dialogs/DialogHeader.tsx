import { Text, View } from 'react-native';
import type { TestIdProps } from '@/ui/testIds/TestIdHelper';
import { lumbrelModalStyles as styles } from './lumbrelModalStyles';

export function DialogHeader({ text, testIds }: { text: string; testIds: TestIdProps }) {
  return (
    <View style={styles.header}>
      <Text {...testIds} style={styles.title}>
        {text}
      </Text>
    </View>
  );
}
