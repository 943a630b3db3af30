/*
 * Gives the cards of begun contests their common frame: a picture, lines of text and a label in a
 * row, with room for more below. The cards fill it through props and spread smallLine or mainLine
 * into their texts, so the look is set here once.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';

/**
 * A prop written after the spread wins, as with size={12} on some entry lines; written before it,
 * it would be overwritten.
 */
export const smallLine = { size: 11, color: base.dark400 } as const;
export const mainLine = { size: 14, weight: 'bold', color: base.dark200 } as const;

type SummaryCardProps = {
  picture?: ReactNode;
  /** What kind of contest it is. */
  label?: string;
  /**
   * Changes the colours of the label and nothing else, so it has no effect without one.
   */
  isDoubled?: boolean;
  /** Lines of text. */
  children: ReactNode;
  /**
   * Spans the full width under the top row. Null leaves the card with that row alone.
   */
  below?: ReactNode;
};

/** What a contest that has begun was played for. There is nothing more to do with it. */
export const SummaryCard = ({ picture, label, isDoubled, children, below }: SummaryCardProps) => (
  <View style={styles.card}>
    <View style={styles.top}>
      {picture}
      <View style={styles.lines}>{children}</View>
      {label ? (
        <View style={[styles.label, isDoubled && styles.doubled]}>
          <CardText
            id="contest-label"
            weight="medium"
            size={10}
            color={isDoubled ? base.light0 : base.primary0}
            lines={1}
          >
            {label}
          </CardText>
        </View>
      ) : null}
    </View>
    {below}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 10, padding: 14 },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  lines: { flex: 1, gap: 5 },
  label: {
    maxWidth: '42%',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: base.primary910,
    backgroundColor: base.primary960,
  },
  doubled: { borderColor: base.dark200, backgroundColor: base.dark270 },
});
