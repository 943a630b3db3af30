import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

type Props = {
  /** Below the screen stands something that reaches under the bar itself. */
  isFooterBelow?: boolean;
  children: ReactNode;
};

/**
 * Keeps a screen clear of the system's bar at the foot of a phone. What lies in the screen gets no inset
 * there, so that the room isn't kept free twice. The colour under the bar is the navigator's.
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
