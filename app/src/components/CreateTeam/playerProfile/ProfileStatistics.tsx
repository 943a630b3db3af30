/*
 * Lays out the profile's figures as three titled sections with four tables. The table builders
 * decide headings, order and formatting; the component here decides widths, weights and the dash
 * for a missing value. It relies on one agreement with them: the value at an index belongs to the
 * heading at the same index.
 */
import { StyleSheet, View } from 'react-native';
import type { PlayerProfile } from '@/core/records/players';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { battingTable, bowlingTable, lastMatchesTable, matchesTable, type Table } from './statisticsTables';

/** Cells stand under their headings; the first column names the row, unless the table has only one. */
function StatisticsTable({
  table: { headings, rows },
  hasRowNames = true,
}: {
  table: Table;
  hasRowNames?: boolean;
}) {
  // Without row names the first column is a value like the others and gets no extra width.
  const isName = (column: number) => hasRowNames && column === 0;
  // Headings and values use the same cell styles, which keeps them aligned. A name cell has flex
  // 1.5 against 1, so in a table of seven columns it takes 1.5 of 7.5 parts, a fifth of the row.
  const cell = (column: number) => [styles.cell, isName(column) && styles.nameCell];
  // Each row is drawn by walking the headings, so a short row is filled up with dashes and surplus
  // values are not shown. A zero stays a zero, as only null and undefined become a dash. Headings
  // serve as keys and must be unique within a table.
  return (
    <View style={styles.table}>
      <View style={[styles.row, styles.headings]}>
        {headings.map((heading, column) => (
          <CardText
            key={heading}
            size={11}
            weight="medium"
            color={colors.textGrayDarker5}
            style={cell(column)}
          >
            {heading}
          </CardText>
        ))}
      </View>
      {rows.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two matches of a player may read the same
        <View key={index} style={styles.row}>
          {headings.map((heading, column) => (
            <CardText
              key={heading}
              // The longest word of a name must fit into its column.
              size={isName(column) ? 12 : 13}
              weight={isName(column) ? 'bold' : 'regular'}
              color={colors.textGrayDarker9}
              style={cell(column)}
            >
              {row[column] ?? '-'}
            </CardText>
          ))}
        </View>
      ))}
    </View>
  );
}

function SectionTitle({ text }: { text: string }) {
  return (
    <CardText role="heading" size={13} weight="bold" color={colors.textWhite} style={styles.title}>
      {text}
    </CardText>
  );
}

/**
 * Tables without data still show their headings. The summary of the last matches has 'Runs' in its
 * first column, not a name, hence hasRowNames is off.
 */
export function ProfileStatistics({ profile }: { profile: Partial<PlayerProfile> }) {
  return (
    <View style={styles.area}>
      <SectionTitle text="CAREER STATS" />
      <StatisticsTable table={battingTable(profile)} />
      <StatisticsTable table={bowlingTable(profile)} />
      <SectionTitle text="LAST 5 MATCHES" />
      <StatisticsTable table={lastMatchesTable(profile)} hasRowNames={false} />
      <SectionTitle text="MATCHWISE STATS" />
      <StatisticsTable table={matchesTable(profile)} />
    </View>
  );
}

/**
 * The hidden overflow clips the tinted heading row to the rounded corners; minWidth 0 lets cells
 * shrink below the width of their text.
 */
const styles = StyleSheet.create({
  area: { gap: 10, padding: 10 },
  title: { marginTop: 4 },
  table: {
    borderWidth: 1,
    borderColor: colors.borderGrayLighter6,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.bgWhite,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter8,
  },
  headings: { paddingVertical: 6, backgroundColor: colors.bgGrayLighter7 },
  cell: { flex: 1, minWidth: 0, textAlign: 'center' },
  nameCell: { flex: 1.5, textAlign: 'left' },
});
