import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

type Props = {
  /** Something that reaches under the bar itself stands between it and the screen. */
  isFooterBelow?: boolean;
  children: ReactNode;
};

/**
 * Keeps a screen clear of the bar at the foot of a phone. Whatever lies in the screen finds nothing left to keep
 * free, so that it happens once. The ground under the bar is the navigator's.
 */
export function AboveSystemBar({ isFooterBelow = false, children }: Props) {
  const insets = use(SafeAreaInsetsContext);
  return (
    <View style={[styles.screen, { paddingBottom: isFooterBelow ? 0 : insets?.bottom }]}>
      <SafeAreaInsetsContext value={insets && { ...insets, bottom: 0 }}>{children}</SafeAreaInsetsContext>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
