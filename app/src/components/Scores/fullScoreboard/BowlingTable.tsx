/*
 * Draws the bowling side of one innings: a head row and one row for each bowler. It is built from
 * the same figures and board styles as the batting table, so both look alike, but it takes the
 * bowlers' lines alone and ends without a total.
 */
import { View } from 'react-native';
import type { BowlingLine } from '@/core/records/scores';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { boardStyles } from './boardStyles';
import { type FigureColumn, FigureHeads, Figures } from './figures';

const ids = TestIds.ScoreBoard;

/**
 * Wickets are the bold figure here, where the batting table stresses runs. The widths are fixed,
 * and the name takes what is left of the row.
 */
const columns: readonly FigureColumn<BowlingLine>[] = [
  { head: 'O', width: 32, value: ({ overs }) => overs, id: ({ id }) => ids.fullScoreBoardBowlerOvers(id) },
  {
    head: 'M',
    width: 32,
    value: ({ maiden }) => maiden,
    id: ({ id }) => ids.fullScoreBoardBowlerMaidens(id),
  },
  { head: 'R', width: 32, value: ({ runs }) => runs, id: ({ id }) => ids.fullScoreBoardBowlerRuns(id) },
  {
    head: 'W',
    width: 32,
    value: ({ wickets }) => wickets,
    id: ({ id }) => ids.fullScoreBoardBowlerWickets(id),
    isStrong: true,
  },
  {
    head: 'ECO',
    width: 50,
    value: ({ economyRate }) => economyRate,
    id: ({ id }) => ids.fullScoreBoardBowlerEco(id),
  },
];

/**
 * Nothing stands beneath a bowler's figures, so one view carries both the row and the line style.
 * An empty list leaves just the head row.
 */
export function BowlingTable({ lines }: { lines: readonly BowlingLine[] }) {
  return (
    <View style={boardStyles.table}>
      <View style={boardStyles.head}>
        <CardText size={12} weight="bold" color={colors.textGrayDarker5} style={boardStyles.first}>
          Bowler
        </CardText>
        <FigureHeads columns={columns} />
      </View>
      {lines.map((line) => (
        <View key={line.playerId} style={[boardStyles.row, boardStyles.line]}>
          <CardText
            id={ids.fullScoreBoardBowlerName(line.id)}
            size={13}
            weight="medium"
            color={colors.textGrayDarker8}
            lines={1}
            style={boardStyles.first}
          >
            {line.dname}
          </CardText>
          <Figures columns={columns} line={line} />
        </View>
      ))}
    </View>
  );
}
