/*
 * Shows the prizes of a contest as a panel over a dimmed ground: number of winners, total, a table
 * with one row for each band, and a note that the amounts may change. The figures come in finished
 * through the props and are merely formatted here, so the table agrees with whatever the form has
 * reckoned. Header and footer stay in place while the part between them scrolls. Closing is left
 * to the parent through `onPrizeBreakupClose`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { rupeesRounded } from '@/core/helpers/money';
import { CtaButton } from '@/ui/buttons/CtaButton';
import { BottomInset } from '@/ui/common/BottomInset';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import type { Prizes, RankRange } from './prizeBands';

const ids = TestIds.PrivateContest;
const NOTE =
  'The total prize pool and your earnings for hosting the private contest may change based on the actual number of teams joining the contest.';

/**
 * Spread into the texts of the table and the lines above it; props written after the spread win
 * over it.
 */
const cell = { size: 13, color: colors.textGrayDarker7 } as const;

/**
 * `at` is the position of the band, counted from 0, and serves the test ids alone. `rankTo` may be
 * text, so it goes through `Number` before the comparison; a band of a single rank then shows "1"
 * rather than "1 - 1".
 */
function BandRow({ band, at }: { band: RankRange; at: number }) {
  // `ranges` is the number of places in the band, `cashPrizePerPlayer` what one place gets and
  // `cashPrize` what the band gets as a whole. Because a place is rounded by itself, the two
  // needn't multiply out: three places at 16.67 belong to a band of 50, not 50.01.
  const { rankFrom, rankTo, ranges, przPerc, cashPrize, cashPrizePerPlayer } = band;
  const each = rupeesRounded(cashPrizePerPlayer);
  // The small line with the multiplication appears from two places on; for a single place it would
  // show the same amount twice.
  return (
    <View style={styles.row}>
      <View style={[styles.cell, styles.ranks]}>
        <CardText id={ids.pbRankFrom(at)} {...cell}>
          {rankFrom}
        </CardText>
        {Number(rankTo) === rankFrom ? null : (
          <>
            <CardText {...cell}>{' - '}</CardText>
            <CardText id={ids.pbRankTo(at)} {...cell}>
              {rankTo}
            </CardText>
          </>
        )}
      </View>
      <View style={styles.cell}>
        <CardText {...setTestIdPlatform(ids.pbPercentage(at), `${przPerc} %`)} {...cell}>
          {`${przPerc}%`}
        </CardText>
      </View>
      <View style={[styles.cell, styles.wide]}>
        <CardText id={ids.pbPrizeAmount(at)} weight="bold" {...cell}>
          {each}
        </CardText>
        {ranges > 1 ? (
          <CardText id={ids.pbPrizeAmountBreakup(at)} size={9} color={colors.textGray} lines={1}>
            {`${each} x ${ranges} = ${rupeesRounded(cashPrize)}`}
          </CardText>
        ) : null}
      </View>
    </View>
  );
}

/**
 * `wnrCnt` may be the text of an input field and is shown as it comes, without being compared with
 * the bands.
 */
type PrizeBreakupTableProps = Prizes & { wnrCnt: number | string; onPrizeBreakupClose: () => void };

/** Band by band what a contest would pay, as the form has reckoned it. */
export function PrizeBreakupTable(props: PrizeBreakupTableProps) {
  const { rankRanges, totalPrize, wnrCnt, onPrizeBreakupClose } = props;
  const title = { weight: 'bold', size: 12, color: colors.textGrayDarker4 } as const;
  // Without any bands the table keeps its title row and has nothing below it. Rows are keyed by
  // `rankFrom`, so no two bands may start at the same rank.
  return (
    <View style={styles.ground}>
      <View style={styles.panel}>
        <View style={styles.header}>
          <CardText
            {...setTestIdPlatform('prize-breakup-header', 'Prize Break-Up ')}
            weight="bold"
            size={16}
            color={colors.textGrayDarker8}
          >
            Prize Break-Up
          </CardText>
        </View>
        <ScrollView contentContainerStyle={styles.content}>
          <CardText {...cell}>
            {'No. of winners: '}
            <CardText id={ids.wnRCntTextInput} weight="bold">
              {wnrCnt}
            </CardText>
          </CardText>
          <CardText {...cell} style={styles.total}>
            {'Total prize: '}
            <CardText id="pc-total-prize" weight="bold" size={16}>
              {rupeesRounded(totalPrize)}
            </CardText>
          </CardText>
          <View style={styles.table}>
            <View style={[styles.row, styles.titles]}>
              <View style={styles.cell}>
                <CardText {...title}>Rank</CardText>
              </View>
              <View style={styles.cell}>
                <CardText {...title}>Prize Share</CardText>
              </View>
              <View style={[styles.cell, styles.wide]}>
                <CardText {...title}>Prize</CardText>
              </View>
            </View>
            {rankRanges.map((band, at) => (
              <BandRow key={band.rankFrom} band={band} at={at} />
            ))}
          </View>
          <View style={styles.note}>
            <Svg width={9} height={12} viewBox="0 0 9 12">
              <Path d="m1 1 6 5-6 5" fill="none" stroke={colors.textGray} strokeWidth={1.8} />
            </Svg>
            <CardText
              id="pc-disclaimer-note"
              size={10}
              color={colors.textGrayDarker3}
              grows
              style={styles.noteText}
            >
              {NOTE}
            </CardText>
          </View>
        </ScrollView>
        <View style={styles.footer}>
          <CtaButton type="blueBtn" text="Close" testID={ids.pbCloseButton} onPress={onPrizeBreakupClose} />
        </View>
        <BottomInset />
      </View>
    </View>
  );
}

/**
 * The free space above the panel is worked out once, when the module loads: a window 880 high
 * leaves 160, and a later change of size doesn't move it. Titles and bands share the same cells,
 * which keeps the columns in line: with `wide` at 2.2 beside two cells of 1, a table 420 wide is
 * split into 100, 100 and 220. `titles` has to follow `row` in the style list, because it removes
 * the upper line that would double the table's border.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, paddingTop: windowSize.height / 5.5, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: colors.bgWhite,
  },
  header: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter8,
  },
  content: { padding: 16 },
  total: { marginTop: 6, marginBottom: 14 },
  table: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.borderGrayLighter7,
  },
  titles: { borderTopWidth: 0, backgroundColor: colors.bgGrayLighter5 },
  row: {
    height: 34,
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: colors.borderGrayLighter7,
  },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  ranks: { flexDirection: 'row' },
  wide: { flex: 2.2 },
  note: { flexDirection: 'row', gap: 7, marginTop: 14 },
  noteText: { flex: 1, lineHeight: 16 },
  footer: {
    alignItems: 'center',
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: colors.borderGrayLighter8,
  },
});
