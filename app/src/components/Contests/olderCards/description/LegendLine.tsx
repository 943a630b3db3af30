/*
 * Gives the legend's lines their common shape, with a mark column of fixed width so that the texts
 * start at the same distance from the left.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText, type CardTextProps } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** One fact of the legend: a mark at its left, then what it stands for. */
export const LegendLine = ({ mark, children }: { mark: ReactNode; children: ReactNode }) => (
  <View style={styles.line}>
    <View style={styles.mark}>{mark}</View>
    {children}
  </View>
);

/**
 * Size and colour stand before the spread, so a caller can replace them; a caller's style is added
 * to the base one.
 */
export const LegendText = (props: CardTextProps) => (
  <CardText size={12} color={colors.textGrayDarker7} {...props} style={[styles.text, props.style]} />
);

const styles = StyleSheet.create({
  line: { minHeight: 18, flexDirection: 'row', alignItems: 'center' },
  mark: { width: 24, alignItems: 'flex-start', justifyContent: 'center' },
  text: { flexShrink: 1, lineHeight: 16 },
});
