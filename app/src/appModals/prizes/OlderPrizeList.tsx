/*
 * Draws the prize table of a contest: a header row that stays in place, and below it a scroll area
 * with the ranks, the note and the disclaimer. OlderPrizeCell writes the prize of a rank, while
 * the extra column for doubled prizes is worked out here. Two flags change the look: isGold swaps
 * the frame and the tints, and isOnPage chooses between filling the page and a limited height.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import type { getDYWPrizeStructureDetails } from '@/core/helpers/contest/doubleYourWinnings';
import { prizeInWords } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { OlderPrizeCell } from './OlderPrizeCell';
import { PrizeDescriptionList, PrizeNote } from './PrizeNotes';
import { disclaimerOf, prizeNote } from './prizeRules';

type OlderPrizeListProps = {
  contest: ContestRecord;
  /**
   * The type follows the helper's result, so a change there shows up here at compile time. The
   * value has to be worked out for the same contest as the one passed beside it.
   */
  doubled: ReturnType<typeof getDYWPrizeStructureDetails>;
  /** On gold the other lines are tinted, and nothing is framed. */
  isGold?: boolean;
  /** A contest's page gives it all the room it has, and tells whole lakhs in words. */
  isOnPage?: boolean;
};

/** The prizes rank by rank, with what has to be said about them. */
export function OlderPrizeList({ contest, doubled, isGold, isOnPage }: OlderPrizeListProps) {
  // The multiplier gives the extra column: an amount of 500 with a multiplier of 2 is written as
  // 1000 by prizeInWords. A missing amount counts as 0.
  const { dywColHeader, dywMultiplierNum } = doubled;
  // The contest may be one whose prizes double, in a match that has no such offer.
  const isDoubled = doubled.isDYWContest && doubled.isDYWMatch;
  // A contest without displayAttributes simply counts as not enhanced.
  const isEnhanced = contest.displayAttributes?.bgDesign === Contest.BG_TYPE.ENHANCED_FIRST_PRIZE;
  // An empty list leaves out the heading "Disclaimer:" as well.
  const disclaimer = disclaimerOf(contest);
  const heading = { size: 11, color: colors.textGrayDarker4 } as const;
  // The index starts at 0, so gold tints rows 0, 2 and 4 while the plain list tints 1, 3 and 5.
  // Test ids count from 1: the first band is "rank-row-1". The rank is the React key, so two bands
  // of one contest must not share it. Off the page no format is passed, and OlderPrizeCell picks
  // its own.
  return (
    <View style={[styles.area, isOnPage ? styles.page : styles.dialog]}>
      <View style={[styles.row, isGold ? styles.ruled : styles.shaded]}>
        <CardText id="rank-col-header" {...heading} style={styles.rank}>
          RANK
        </CardText>
        <View style={styles.dash} />
        <CardText id="prize-col-header" {...heading} style={styles.prize}>
          PRIZE
        </CardText>
        {isDoubled ? (
          <CardText
            id="dyw-prize-col-header"
            weight="bold"
            size={11}
            color={colors.textBlue}
            style={styles.doubled}
          >
            {dywColHeader}
          </CardText>
        ) : null}
      </View>
      <ScrollView nestedScrollEnabled={isOnPage}>
        <View style={isGold ? undefined : styles.frame}>
          {contest.prizeStructure.map((band, at) => (
            <View
              key={band.rank}
              style={[styles.row, at % 2 === (isGold ? 0 : 1) && (isGold ? styles.gold : styles.blue)]}
            >
              <CardText id={`rank-row-${at + 1}`} size={13} style={styles.rank}>
                {band.rank}
              </CardText>
              <CardText id={`separator-row-${at + 1}`} size={13} style={styles.dash}>
                -
              </CardText>
              <OlderPrizeCell
                band={band}
                position={at + 1}
                isEnhanced={isEnhanced}
                format={isOnPage ? prizeInWords : undefined}
              />
              {isDoubled ? (
                <CardText
                  id={`dyw-prize-row-${at + 1}`}
                  weight="bold"
                  size={12}
                  color={colors.textBlue}
                  style={styles.doubled}
                >
                  {prizeInWords((band.amount ?? 0) * dywMultiplierNum)}
                </CardText>
              ) : null}
            </View>
          ))}
        </View>
        <PrizeNote note={prizeNote(contest)} />
        {disclaimer.length ? (
          <PrizeDescriptionList
            headerText="Disclaimer:"
            descText={disclaimer}
            headerId="disclaimer-header"
            lineId="disclaimer-bullet-"
          />
        ) : null}
      </ScrollView>
    </View>
  );
}

/**
 * Header and rows share these widths: rank 1, dash 34, prize 1.6 and doubled 1. They must change
 * together, along with the 1.6 in OlderPrizeCell, to keep the columns straight. In a dialog the
 * height is limited to a share of the window less a fixed 115: 0.783 * 800 - 115 is about 511 on a
 * window 800 high.
 */
const styles = StyleSheet.create({
  area: { paddingHorizontal: 12, paddingBottom: 14 },
  dialog: { maxHeight: 0.783 * windowSize.height - 115 },
  page: { flex: 1 },
  row: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 4,
  },
  shaded: { backgroundColor: colors.bgTableHeader },
  ruled: { borderBottomWidth: 1, borderBottomColor: colors.borderYellowDarker1 },
  frame: { borderWidth: 1, borderTopWidth: 0, borderColor: colors.borderTableHeader },
  blue: { backgroundColor: colors.bgBlueLighter4 },
  gold: { backgroundColor: 'hsl(44,100%,94%)' },
  rank: { flex: 1, textAlign: 'right' },
  dash: { width: 34, textAlign: 'center' },
  prize: { flex: 1.6 },
  doubled: { flex: 1, textAlign: 'right' },
});
