import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/**
 * The dimmed ground of a dialog, with what stands in its middle. An iPhone takes touches on its status bar for
 * itself: no close control may lie there.
 */
export function DialogGround({ color, children }: { color: string; children: ReactNode }) {
  const insets = use(SafeAreaInsetsContext);
  const free = { paddingTop: insets?.top, paddingBottom: insets?.bottom };
  return <View style={[styles.ground, free, { backgroundColor: color }]}>{children}</View>;
}

const styles = StyleSheet.create({ ground: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
