import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { DownChevron } from '../../olderCards/ordinary/DownChevron';

type PrizeTouchProps = {
  id: string;
  /** What an iPhone reads aloud. */
  label: string;
  onPress?: () => void;
  /** A line over the prize that opens the break-up, too. */
  above?: ReactNode;
  children: ReactNode;
};

/** A prize that opens the break-up of all prizes; where that stands open on the page already, only the prize. */
export function PrizeTouch({ id, label, onPress, above, children }: PrizeTouchProps) {
  if (!onPress) {
    return (
      <View {...setTestIdPlatform(id)} accessible={false} style={styles.block}>
        {above}
        <View style={styles.prize}>{children}</View>
      </View>
    );
  }
  return (
    <TouchableOpacity
      {...setTestIdPlatform(id, label)}
      role="button"
      hitSlop={8}
      onPress={onPress}
      style={styles.block}
    >
      {above}
      <View style={styles.prize}>
        {children}
        <DownChevron />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  block: { flexShrink: 1, alignItems: 'flex-start', gap: 1 },
  prize: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 7 },
});
