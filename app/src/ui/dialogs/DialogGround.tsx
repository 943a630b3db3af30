import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The dimmed ground of a dialog, with what stands in its middle. */
export const DialogGround = ({ color, children }: { color: string; children: ReactNode }) => (
  <View style={[styles.ground, { backgroundColor: color }]}>{children}</View>
);

const styles = StyleSheet.create({ ground: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
