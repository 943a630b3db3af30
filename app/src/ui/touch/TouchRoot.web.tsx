import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { followTaps } from './followTaps';

/** The twin of the phone's. */
export function TouchRoot({ children }: { children: ReactNode }) {
  useEffect(followTaps, []);
  return <View style={styles.window}>{children}</View>;
}

const styles = StyleSheet.create({ window: { flex: 1 } });
