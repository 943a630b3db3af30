/*
 * Draws one match of the score table as a row that can be pressed. The row knows no columns of its
 * own: each entry of `columns` gives its text through `of`, and its flags set width, weight and
 * colour. The table's header maps the same array, which keeps cells under their titles.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { LBMatchScore, ScoreColumn } from './scoringLabels';

type LBScoreRowProps = {
  item: LBMatchScore;
  /** From 1. */
  serial: number;
  columns: readonly ScoreColumn[];
  onPress: () => void;
};

/**
 * Zero and undefined share the neutral grey: -3 is red, 0 grey and 12.5 green.
 */
export const colorOfPoints = (points: number | undefined) => {
  if (!points) return colors.textGrayDarker8;
  return points < 0 ? colors.fontLeaderboardRed : colors.fontLeaderboardGreen;
};

export function LBScoreRow({ item, serial, columns, onPress }: LBScoreRowProps) {
  // Odd serials are tinted, so the first row is blue. `??` puts a dash only for null and
  // undefined; a score of 0 is shown as 0.
  return (
    <TouchableOpacity onPress={onPress} style={[styles.row, serial % 2 === 1 && styles.blue]}>
      {columns.map(({ title, of, isWide, isResult }) => (
        <CardText
          key={title}
          weight={isResult ? 'bold' : 'regular'}
          size={12}
          color={isResult ? colorOfPoints(item.lbPoints) : colors.textGrayDarker8}
          lines={2}
          style={isWide ? styles.wide : styles.narrow}
        >
          {of(item, serial) ?? '-'}
        </CardText>
      ))}
      <View {...setTestIdPlatform('matches-points-arrow', 'More')}>
        <Icon name="chevron-forward" size={16} color={colors.textGrayLighter1} />
      </View>
    </TouchableOpacity>
  );
}

/**
 * Also handed to the list as its `rowHeight`, so a row must really be this high.
 */
export const SCORE_ROW = 46;

const styles = StyleSheet.create({
  row: {
    height: SCORE_ROW,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    backgroundColor: colors.bgWhite,
  },
  blue: { backgroundColor: colors.bgBlueLighter4 },
  // As wide as their titles, which mustn't touch each other.
  narrow: { flex: 1, paddingHorizontal: 3, textAlign: 'center' },
  wide: { flex: 1.7 },
});
