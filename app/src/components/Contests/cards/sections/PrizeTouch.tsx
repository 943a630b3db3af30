import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { DownChevron } from '../../contestCard/DownChevron';

type PrizeTouchProps = { id: string; onPress?: () => void; children: ReactNode };

/** A prize that opens the break-up of all prizes; where that stands open on the page already, only the prize. */
export function PrizeTouch({ id, onPress, children }: PrizeTouchProps) {
  if (!onPress) {
    return (
      <View {...setTestIdPlatform(id)} accessible={false} style={styles.prize}>
        {children}
      </View>
    );
  }
  return (
    <TouchableOpacity
      {...setTestIdPlatform(id)}
      role="button"
      hitSlop={8}
      onPress={onPress}
      style={styles.prize}
    >
      {children}
      <DownChevron />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  prize: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 7 },
});
