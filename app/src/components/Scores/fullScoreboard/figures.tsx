/*
 * Turns a list of column descriptions into the cells of a table row, once for the heads and once
 * for the figures of a line. Both return bare arrays of texts, so the caller must supply the row
 * that lays them out.
 */
import { StyleSheet } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** One column of numbers in a scoreboard's table. */
export type FigureColumn<Line> = {
  /**
   * Also the React key, so it has to be unique within its table.
   */
  head: string;
  headId?: string;
  width: number;
  /**
   * Undefined is drawn as "-", whereas 0 stays 0.
   */
  value: (line: Line) => string | number | undefined;
  id: (line: Line) => string;
  isStrong?: boolean;
};

type Columns<Line> = { columns: readonly FigureColumn<Line>[] };

/**
 * The comma after the type parameter keeps TSX from reading it as a tag.
 */
export const FigureHeads = <Line,>({ columns }: Columns<Line>) =>
  columns.map(({ head, headId, width }) => (
    <CardText
      key={head}
      id={headId}
      size={11}
      weight="bold"
      color={colors.textGrayDarker5}
      style={[styles.figure, { width }]}
    >
      {head}
    </CardText>
  ));

/** Each number as the service sent it. */
export const Figures = <Line,>({ columns, line }: Columns<Line> & { line: Line }) =>
  columns.map(({ head, width, value, id, isStrong }) => (
    <CardText
      key={head}
      id={id(line)}
      size={13}
      weight={isStrong ? 'bold' : 'regular'}
      color={isStrong ? colors.textGrayDarker9 : colors.textGrayDarker5}
      lines={1}
      style={[styles.figure, { width }]}
    >
      {value(line) ?? '-'}
    </CardText>
  ));

const styles = StyleSheet.create({ figure: { textAlign: 'center' } });
