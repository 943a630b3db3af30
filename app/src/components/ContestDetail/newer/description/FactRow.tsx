import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';

type FactRowProps = {
  id?: string;
  mark: ReactNode;
  text?: string;
  /** What can be done about it. */
  children?: ReactNode;
};

/** One fact of a contest: a mark, what it means, and at the end how the user stands to it. */
export const FactRow = ({ id, mark, text, children }: FactRowProps) => (
  <View style={styles.row}>
    <View style={styles.mark}>{mark}</View>
    <CardText id={id} size={12} color={base.dark200} style={styles.text}>
      {text}
    </CardText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 8 },
  mark: { width: 24, alignItems: 'center' },
  text: { flex: 1, lineHeight: 17 },
});
