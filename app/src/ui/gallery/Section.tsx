/*
 * Gives a group of samples its heading and lays them out in a row that wraps. A piece that needs a
 * line to itself has to ask for the full width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Title } from '@/ui/text/Title';
import { base, spacing } from '@/ui/theme/DesignTokens';

export function Section({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={[spacing.px.x4, spacing.pyh.x4]}>
      <Title title={name} textType="title12" weight="bold" textCase="uppercase" color={base.dark450} />
      <View style={[styles.pieces, spacing.mth.x3]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  pieces: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
});
