/*
 * Gives the dialogs that explain points their common parts: a white card that scrolls, its titles,
 * and formulas set in columns. `Formula` lays out the terms it is given, and `FormulaInWords`
 * fills it with labels drawn from the scoring details. A line of words and a line of figures line
 * up because both go through `Formula`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import { DialogGround } from '@/ui/dialogs/DialogGround';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { additionalLabel, type ScoringDetails, subtractedLabel } from './scoringLabels';

/** The white card of the dialogs that explain points. */
export function PointsCard({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  // The close control lies beside the scroll view, not in it, and so stays put while long content
  // moves. It stands partly outside the card, which therefore mustn't clip its overflow.
  return (
    <DialogWindow animationType="fade" onRequestClose={onClose}>
      <DialogGround color="rgba(0,0,0,0.7)">
        <View style={styles.card}>
          <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
          <CloseControl onPress={onClose} style={styles.close} />
        </View>
      </DialogGround>
    </DialogWindow>
  );
}

export const PointsTitle = ({ text }: { text: string }) => (
  <CardText weight="bold" size={14}>
    {text}
  </CardText>
);

type Term = string | number | undefined;
/**
 * Undefined leaves a term's column empty, while null, open to `additional` alone, takes away the
 * column and its plus sign.
 */
type FormulaProps = { points: Term; base: Term; additional: Term | null; result: Term };

/** One line of a sum. Its terms stand in columns, so that figures come to lie under their words. */
export function Formula({ points, base, additional, result }: FormulaProps) {
  // Terms and signs take turns, and the style goes by place: 50, 30 and 5 give five entries, with
  // signs at 1 and 3. A new term must bring its sign along to keep this order.
  const terms = [points, '  -  ', base, ...(additional === null ? [] : ['  +  ', additional])];
  return (
    <View style={styles.formula}>
      {terms.map((term, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a term is its place
        <CardText key={at} size={11} style={at % 2 ? styles.sign : styles.term}>
          {term}
        </CardText>
      ))}
      <CardText size={11} style={styles.sign}>
        {'  =  '}
      </CardText>
      <CardText weight="bold" size={11} style={styles.term}>
        {result}
      </CardText>
    </View>
  );
}

/**
 * Needs the same scoring details as the figures set under it, or one line could have an added
 * column that the other lacks.
 */
export const FormulaInWords = ({ scoringDetails }: { scoringDetails: ScoringDetails }) => (
  <View style={styles.blue}>
    <Formula
      points="User Points"
      base={subtractedLabel(scoringDetails)}
      additional={additionalLabel(scoringDetails)}
      result="MATCH POINTS"
    />
  </View>
);

const styles = StyleSheet.create({
  card: { width: '90%', maxHeight: '80%', borderRadius: 8, backgroundColor: colors.bgWhite },
  content: { padding: 16, paddingTop: 22, gap: 12 },
  close: { position: 'absolute', top: -14, right: -10 },
  formula: { minHeight: 44, flexDirection: 'row', alignItems: 'center', padding: 8 },
  term: { flex: 1, textAlign: 'center' },
  sign: { textAlign: 'center' },
  blue: { backgroundColor: colors.bgBlueLighter4 },
});
