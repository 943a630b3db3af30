/*
 * Explains in a dialog how a leaderboard's points are counted: first the formula for one match in
 * words, then the sum over the matches. The formula's words follow from `scoringDetails`, while
 * the sum is fixed text.
 */
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { FormulaInWords, PointsCard, PointsTitle } from './PointsCard';
import type { ScoringDetails } from './scoringLabels';

export type FormulaInfoProps = { scoringDetails: ScoringDetails; onClose: () => void };

/** How a leaderboard's points are counted. */
export function FormulaInfo({ scoringDetails, onClose }: FormulaInfoProps) {
  // `onClose` is wrapped so that it gets no arguments, whatever the card's controls pass along
  // with a press.
  return (
    <PointsCard onClose={() => onClose()}>
      <PointsTitle text="Calculation of Match Points" />
      <FormulaInWords scoringDetails={scoringDetails} />
      <PointsTitle text="Calculation of Leaderboard Points" />
      <View style={styles.sum}>
        <CardText size={11}>
          {'Sum of All Match Points  =  '}
          <CardText weight="bold" size={11}>
            LEADERBOARD POINTS
          </CardText>
        </CardText>
      </View>
    </PointsCard>
  );
}

const styles = StyleSheet.create({
  sum: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bgBlueLighter4,
  },
});
