/*
 * Lays out prize bands as a table, with the rank on the left and what it wins on the right. A
 * defined multiplier swaps the cell on the right for one that shows the plain and the multiplied
 * prize; a heading adds pictures and a caption above. The two are independent, so a caller that
 * wants both must pass both. Page and dialog share this code and differ by isInDialog and by the
 * function that formats amounts.
 */
import { StyleSheet, View } from 'react-native';
import { prizeInWords } from '@/core/helpers/money';
import type { PrizeStructureEntry } from '@/core/records/contests';
import { fill } from '@/ui/common/fill';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { PrizeExtras } from './PrizeExtras';

/** For a match that multiplies its prizes: the heading over the last column, and the pictures behind it. */
export type DoubledHeading = { text: string; ground?: string; banner?: string };

type PrizeTableProps = {
  contestId: number;
  /**
   * The rank is the React key of a line, so no two bands of a contest may have the same one.
   */
  bands: readonly PrizeStructureEntry[];
  /** Amounts read differently on a page and in a dialog. */
  format: (amount: number | undefined) => string;
  heading?: DoubledHeading;
  /** Each band also tells what it may become. */
  multiplier?: number;
  /** In a dialog every other line is tinted, and a multiplied prize is shown without its ticket or thing. */
  isInDialog?: boolean;
};

/**
 * The ground picture is rendered first so that banner and captions are painted over it. A heading
 * moves 'Prize' from the right end of its column to the start and puts its own text at the far
 * end. That text also appears when the heading has neither picture.
 */
function Header({ heading }: { heading?: DoubledHeading }) {
  const caption = { size: 11, color: colors.textGrayDarker4 } as const;
  return (
    <View style={styles.header}>
      {heading?.ground ? <Picture uri={heading.ground} style={styles.ground} /> : null}
      {heading?.banner ? (
        <View style={styles.bannerPlace}>
          <Picture uri={heading.banner} contentFit="contain" testID="dyw-ps-img" style={styles.banner} />
        </View>
      ) : null}
      <View style={[styles.row, heading && styles.readable]}>
        <CardText id="rank-col-header" {...caption} style={styles.rank}>
          Rank
        </CardText>
        <View style={[styles.prize, !heading && styles.atEnd]}>
          <CardText id="prize-col-header" {...caption}>
            Prize
          </CardText>
          {heading ? (
            <CardText id="dyw-prize-col-header" weight="bold" size={11} lines={1} style={styles.doubled}>
              {heading.text}
            </CardText>
          ) : null}
        </View>
      </View>
    </View>
  );
}

/**
 * Leaves out what concerns the table as a whole and adds one band with its position, counted from
 * 1. Both kinds of cell take these same props, which is what lets the table exchange one for the
 * other.
 */
type BandProps = Omit<PrizeTableProps, 'bands' | 'heading'> & { band: PrizeStructureEntry; position: number };

/**
 * Puts the multiplied amount beside the plain one: an amount of 500 with a multiplier of 2 gives
 * 500 and 1000. The second always goes through prizeInWords, whatever format the caller chose, and
 * a missing amount counts as 0 in it. The id of the plain prize starts with 'prize-row-' in a
 * dialog and with 'prize-rows-' on a page.
 */
function DoubledPrize({ band, position, format, multiplier = 1, isInDialog }: BandProps) {
  return (
    <View style={styles.prize}>
      <View style={styles.group}>
        <CardText id={`prize-row${isInDialog ? '' : 's'}-${position}`} size={13}>
          {format(band.amount)}
        </CardText>
        {isInDialog ? null : <PrizeExtras band={band} position={position} lines={1} isOnPage />}
      </View>
      <CardText id={`dyw-prize-row-${position}`} weight="medium" size={13} style={styles.doubled}>
        {prizeInWords((band.amount ?? 0) * multiplier)}
      </CardText>
    </View>
  );
}

/**
 * The former amount stands before the present one, struck through; zero or a missing value leaves
 * it out. In a dialog the extras are told to add themselves in any case, so a ticket next to no
 * money reads '₹0', '+', 'Daily' there, but '₹0', 'Daily' on a page.
 */
const Prize = ({ band, position, contestId, format, isInDialog }: BandProps) => (
  <View style={[styles.prize, styles.atEnd]}>
    {band.prevAmount ? (
      <CardText
        id={TestIds.ContestsV2.crossedFirstPrize(contestId)}
        size={12}
        color={colors.crossedPrizeColor}
        style={styles.former}
      >
        {format(band.prevAmount)}
      </CardText>
    ) : null}
    <CardText id={`prize-row-${position}`} weight="bold" size={13}>
      {format(band.amount)}
    </CardText>
    <PrizeExtras band={band} position={position} alwaysAdds={isInDialog} isOnPage={!isInDialog} />
  </View>
);

/** One line a band, in the order of the service. */
export function PrizeTable({ bands, heading, ...rest }: PrizeTableProps) {
  // Compared with undefined and not tested for truth, so a multiplier of 1 still brings the second
  // column. A caller that wants a single column must leave the multiplier out.
  const Cell = rest.multiplier === undefined ? Prize : DoubledPrize;
  // The index starts at 0, so the tint in a dialog falls on the first, third and fifth line, while
  // the ids count from 1.
  return (
    <View>
      <Header heading={heading} />
      {bands.map((band, at) => (
        <View
          key={band.rank}
          style={[styles.row, styles.band, rest.isInDialog && at % 2 === 0 && styles.tinted]}
        >
          <CardText id={`rank-row-${at + 1}`} size={13} style={styles.rank}>
            {band.rank}
          </CardText>
          <Cell {...rest} band={band} position={at + 1} />
        </View>
      ))}
    </View>
  );
}

/**
 * Rank and prize share the width as 1 to 1.8, in the header as well as in the bands; a change to
 * one place alone would put captions and values out of line. The automatic margin in 'doubled'
 * takes up the free space and pushes the multiplied prize to the far end.
 */
const styles = StyleSheet.create({
  header: { overflow: 'hidden', backgroundColor: colors.bgTableHeader },
  ground: fill,
  bannerPlace: { alignItems: 'center', paddingVertical: 8 },
  banner: { width: 200, height: 40 },
  /** Captions must be read over any picture. */
  readable: { backgroundColor: colors.opaquebgLighter6 },
  row: { minHeight: 30, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14 },
  band: {
    minHeight: 36,
    paddingVertical: 5,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter10,
  },
  tinted: { backgroundColor: colors.bgGray3 },
  rank: { flex: 1 },
  prize: { flex: 1.8, flexDirection: 'row', alignItems: 'center', columnGap: 6, flexWrap: 'wrap' },
  atEnd: { justifyContent: 'flex-end' },
  group: {
    maxWidth: '70%',
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 6,
    overflow: 'hidden',
  },
  doubled: { marginLeft: 'auto', maxWidth: '60%' },
  former: { textDecorationLine: 'line-through' },
});
