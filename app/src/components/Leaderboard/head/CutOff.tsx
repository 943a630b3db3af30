/*
 * Draws the two texts of a cut-off: the lines with its rank and points, and the note on how it is
 * calculated. Both take all they show from props or constants and hold no state, so the caller
 * decides whether there is a cut-off to show.
 */
import { StyleSheet, View } from 'react-native';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const text = { size: 12, color: colors.textGrayDarker7 } as const;
const NOTE =
  'The above Cut off percentile score/rank is calculated considering\nALL Leaderboard Contests eligible in this match.';

type CutOffLinesProps = {
  contestId: number;
  /**
   * With 50 and rank 9 the line reads "50% Rank = 9"; without a percentage it is just "Rank = 9".
   */
  percent?: number;
  rank: number;
  /**
   * A score of 0 is shown as 0; the dash stands in only for null or undefined.
   */
  score: number;
  rankId?: string;
};

/** The rank and the points that the best part of all teams begins with. */
export const CutOffLines = ({
  contestId,
  percent,
  rank,
  score,
  rankId = 'bonanza-rank',
}: CutOffLinesProps) => (
  <View style={styles.lines}>
    <CardText id={rankId} weight="bold" {...text}>
      {`${percent === undefined ? '' : `${percent}% `}Rank = ${rank}`}
    </CardText>
    <CardText id="bonanza-points" {...text}>
      {'Points - '}
      <CardText id={TestIds.Leaderboard.bteExpertsPoint(contestId)} weight="bold">
        {score ?? '-'}
      </CardText>
    </CardText>
  </View>
);

export const CutOffNote = () => (
  <CardText id="bonanza-terms" size={10} color={colors.textGrayDarker8} lines={2} style={styles.note}>
    {NOTE}
  </CardText>
);

const styles = StyleSheet.create({
  lines: { gap: 4 },
  note: { paddingVertical: 3, textAlign: 'center', lineHeight: 13, backgroundColor: colors.bgWhite },
});
