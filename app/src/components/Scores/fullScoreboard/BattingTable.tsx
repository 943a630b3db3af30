/*
 * Draws the batting side of one innings as a table: a head row, a row for each batsman, then the
 * extras and the total. A single list of columns feeds both the heads and the figures, so a change
 * of width or order there moves both together. The innings comes in whole as a prop, and no state
 * is kept here.
 */
import { StyleSheet, View } from 'react-native';
import type { BattingLine, InningsScore } from '@/core/records/scores';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { orDash } from '../../Commons/orDash';
import { boardStyles } from './boardStyles';
import { type FigureColumn, FigureHeads, Figures } from './figures';

const ids = TestIds.ScoreBoard;

/**
 * The head also serves as the React key within a row, so no two columns may share one. Test ids
 * are built from the line's id, while the rows are keyed by playerId.
 */
const columns: readonly FigureColumn<BattingLine>[] = [
  {
    head: 'R',
    width: 32,
    value: ({ runs }) => runs,
    id: ({ id }) => ids.fullScoreBoardBatsmanRuns(id),
    isStrong: true,
  },
  { head: 'B', width: 32, value: ({ balls }) => balls, id: ({ id }) => ids.fullScoreBoardBatsmanBalls(id) },
  { head: '4', width: 32, value: ({ fours }) => fours, id: ({ id }) => ids.fullScoreBoardBatsmanFours(id) },
  { head: '6', width: 32, value: ({ sixes }) => sixes, id: ({ id }) => ids.fullScoreBoardBatsmanSixes(id) },
  {
    head: 'SR',
    width: 50,
    value: ({ strikeRate }) => strikeRate,
    id: ({ id }) => ids.fullScoreBoardBatsmanSr(id),
  },
];

/**
 * Shared by the batsmen's names and the labels of the last two rows. It sets no weight, so each
 * use can add its own.
 */
const name = { size: 13, color: colors.textGrayDarker8, lines: 1, style: boardStyles.first } as const;

/**
 * The outer view stacks two lines: the name with its figures, and beneath them the status.
 */
function Batsman({ line }: { line: BattingLine }) {
  return (
    <View style={boardStyles.row}>
      <View style={boardStyles.line}>
        <CardText id={ids.fullScoreBoardBatsmanName(line.id)} weight="medium" {...name}>
          {line.dname}
        </CardText>
        <Figures columns={columns} line={line} />
      </View>
      <CardText size={11} color={colors.textGray} lines={1}>
        {line.status}
      </CardText>
    </View>
  );
}

export function BattingTable({ innings }: { innings: InningsScore }) {
  // With a score of 180, 6 wickets and 20 overs the last row reads "180 (6 Wkts, 20 Overs )", the
  // score being nested so that it can be larger and bold.
  const { batsmanScores, extras, score, wickets, overs } = innings;
  return (
    <View style={boardStyles.table}>
      <View style={boardStyles.head}>
        <CardText size={12} weight="bold" color={colors.textGrayDarker5} style={boardStyles.first}>
          Batsman
        </CardText>
        <FigureHeads columns={columns} />
      </View>
      {batsmanScores.map((line) => (
        <Batsman key={line.playerId} line={line} />
      ))}
      <View style={[boardStyles.row, boardStyles.line]}>
        <CardText {...name}>Extra</CardText>
        <CardText size={13} color={colors.textGrayDarker8}>
          {orDash(extras)}
        </CardText>
      </View>
      <View style={[boardStyles.row, boardStyles.line, styles.total]}>
        <CardText {...name} weight="bold">
          Total
        </CardText>
        <CardText size={12} color={colors.textGrayDarker5}>
          <CardText size={18} weight="bold" color={colors.textGrayDarker9}>
            {orDash(score)}
          </CardText>
          {` (${orDash(wickets)} Wkts, ${orDash(overs)} Overs )`}
        </CardText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ total: { backgroundColor: colors.bgBlueLighter2 } });
