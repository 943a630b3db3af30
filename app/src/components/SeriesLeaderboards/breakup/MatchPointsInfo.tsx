/*
 * Explains one match's points in a dialog: the formula in words, the match's figures under it and,
 * where the leaderboard adds points, what the added part rests on. The label from
 * `additionalLabel` is the switch: when it is null, the added term leaves both formulas and the
 * lower part isn't drawn.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { Formula, FormulaInWords, PointsCard, PointsTitle } from './PointsCard';
import { additionalBasis, additionalLabel, type LBMatchScore, type ScoringDetails } from './scoringLabels';

export type MatchPointsInfoProps = {
  scoringDetails: ScoringDetails;
  /**
   * Its figures are shown as they come, and the sum isn't worked out here: with 50, 30 and 5 the
   * line reads 50 - 30 + 5 = whatever `lbPoints` holds.
   */
  score: LBMatchScore;
  onClose: () => void;
};

type LineProps = { left: ReactNode; right: ReactNode; isHead?: boolean };

const Line = ({ left, right, isHead = false }: LineProps) => (
  <View style={[styles.line, isHead && styles.blue]}>
    <CardText size={12} style={styles.left}>
      {left}
    </CardText>
    <CardText weight={isHead ? 'regular' : 'bold'} size={12}>
      {right}
    </CardText>
  </View>
);

/** How the points of one match came about. */
export function MatchPointsInfo({ scoringDetails, score, onClose }: MatchPointsInfoProps) {
  const additional = additionalLabel(scoringDetails);
  // Found even where nothing is added; it then names the entry fee, but the part that would show
  // it is left out.
  const basis = additionalBasis(scoringDetails, score);
  const { points, basePoints, addtnlPoints, lbPoints } = score;
  // The label decides on the added column, not the figure: an undefined `addtnlPoints` keeps its
  // empty column, and the others stay under their words. Buckets are keyed by `from`, so no two
  // may start at the same figure.
  return (
    <PointsCard onClose={() => onClose()}>
      <PointsTitle text="Calculation of Match Points" />
      <View style={styles.box}>
        <FormulaInWords scoringDetails={scoringDetails} />
        <Formula
          points={points}
          base={basePoints}
          additional={additional === null ? null : addtnlPoints}
          result={lbPoints}
        />
      </View>
      {additional === null ? null : (
        <>
          <PointsTitle text={additional} />
          <View>
            <Line left={`Leaderboard ${basis.label}`} right={`= ${basis.figure ?? ''}`} />
            <Line left={`Hence ${additional}`} right={`= ${addtnlPoints ?? ''}`} />
          </View>
          {scoringDetails.additionalScoreBuckets ? (
            <View style={styles.box}>
              <Line isHead left={basis.label} right="Points" />
              {scoringDetails.additionalScoreBuckets.map(({ from, to, extraPoint }) => (
                <Line key={from} left={`${from} to ${to}`} right={extraPoint} />
              ))}
            </View>
          ) : null}
        </>
      )}
    </PointsCard>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: colors.borderGrayLighter4, borderRadius: 4, overflow: 'hidden' },
  line: { minHeight: 32, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  left: { flex: 1 },
  blue: { backgroundColor: colors.bgBlueLighter4 },
});
