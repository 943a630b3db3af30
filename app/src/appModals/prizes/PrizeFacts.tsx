/*
 * Lays labelled values side by side in columns of equal width, centred or, with isLeft, aligned to
 * the left, with room for something more below a value.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * The label is also the React key, so it must be unique within one row. An id of "entry-fee" names
 * the label "entry-fee-header"; the value has to bring its own id.
 */
type Fact = { id?: string; label: string; value: ReactNode; more?: ReactNode };

/** Prize, fee and size, side by side above the ranks. */
export function PrizeFacts({ facts, isLeft }: { facts: readonly Fact[]; isLeft?: boolean }) {
  return (
    <View style={styles.row}>
      {facts.map(({ id, label, value, more }) => (
        <View key={label} style={[styles.fact, isLeft && styles.left]}>
          <CardText id={id && `${id}-header`} size={11} color={colors.textGrayDarker4}>
            {label}
          </CardText>
          <View style={styles.value}>{value}</View>
          {more}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 12, paddingHorizontal: 10 },
  fact: { flex: 1, alignItems: 'center', gap: 3 },
  left: { alignItems: 'flex-start' },
  value: { minHeight: 20, flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 4 },
});
