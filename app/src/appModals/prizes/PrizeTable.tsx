import { StyleSheet, View } from 'react-native';
import { TicketIcon } from '@/components/Contests/entry/TicketIcon';
import { formatPrizeMoney } from '@/core/helpers/common/money';
import type { PrizeStructureEntry } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { hasTicket } from './prizeRules';

/** For a match that multiplies its prizes: the heading over the last column, and the pictures behind it. */
export type DoubledHeading = { text: string; ground?: string; banner?: string };

type PrizeTableProps = {
  contestId: number;
  bands: readonly PrizeStructureEntry[];
  /** Amounts read differently on a page and in a dialog. */
  format: (amount: number | undefined) => string;
  heading?: DoubledHeading;
  /** Above 1 each band also tells what it may become. */
  multiplier?: number;
  isStriped?: boolean;
};

function Header({ heading }: { heading?: DoubledHeading }) {
  const caption = { size: 11, color: colors.textGrayDarker4 } as const;
  return (
    <View style={styles.header}>
      {heading?.ground ? <Picture uri={heading.ground} style={styles.ground} /> : null}
      {heading?.banner ? (
        <Picture uri={heading.banner} contentFit="contain" testID="dyw-ps-img" style={styles.banner} />
      ) : null}
      <View style={styles.row}>
        <CardText id="rank-col-header" {...caption} style={styles.rank}>
          Rank
        </CardText>
        <View style={[styles.prize, !heading && styles.atEnd]}>
          <CardText id="prize-col-header" {...caption}>
            Prize
          </CardText>
          {heading ? (
            <CardText id="dyw-prize-col-header" weight="bold" size={11} lines={1} style={styles.doubledText}>
              {heading.text}
            </CardText>
          ) : null}
        </View>
      </View>
    </View>
  );
}

type BandProps = Pick<PrizeTableProps, 'contestId' | 'format' | 'multiplier'> & {
  band: PrizeStructureEntry;
  position: number;
};

function Prize({ band, position, contestId, format }: BandProps) {
  const { amount, prevAmount, ticketName, whiteGoods, whiteGoodsUrl } = band;
  return (
    <>
      {prevAmount ? (
        <CardText
          id={TestIds.ContestsV2.crossedFirstPrize(contestId)}
          size={12}
          color={colors.crossedPrizeColor}
          style={styles.former}
        >
          {format(prevAmount)}
        </CardText>
      ) : null}
      <CardText id={`prize-row-${position}`} weight="bold" size={13}>
        {format(amount)}
      </CardText>
      {hasTicket(band) ? (
        <>
          {amount ? <CardText size={12}>+</CardText> : null}
          <TicketIcon height={13} />
          <CardText size={12}>{ticketName}</CardText>
        </>
      ) : null}
      {whiteGoods ? <CardText size={12}>+</CardText> : null}
      {whiteGoodsUrl ? <Picture uri={whiteGoodsUrl} contentFit="contain" style={styles.goods} /> : null}
      {whiteGoods ? (
        <CardText id={`white-goods-prize-row-${position}`} size={12} style={styles.goodsName}>
          {whiteGoods}
        </CardText>
      ) : null}
    </>
  );
}

/** One line a band, in the order of the service. */
export function PrizeTable(props: PrizeTableProps) {
  const { bands, heading, multiplier = 1, isStriped, ...rest } = props;
  const isDoubled = multiplier > 1;
  return (
    <View>
      <Header heading={heading} />
      {bands.map((band, at) => (
        <View key={band.rank} style={[styles.row, styles.band, isStriped && at % 2 === 1 && styles.stripe]}>
          <CardText id={`rank-row-${at + 1}`} size={13} style={styles.rank}>
            {band.rank}
          </CardText>
          <View style={[styles.prize, !isDoubled && styles.atEnd]}>
            {isDoubled ? (
              <>
                <CardText id={`prize-row-${at + 1}`} size={13}>
                  {rest.format(band.amount)}
                </CardText>
                <CardText id={`dyw-prize-row-${at + 1}`} weight="medium" size={13} style={styles.doubledText}>
                  {formatPrizeMoney((band.amount ?? 0) * multiplier)}
                </CardText>
              </>
            ) : (
              <Prize {...rest} band={band} position={at + 1} />
            )}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { overflow: 'hidden', backgroundColor: colors.bgTableHeader },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  banner: { alignSelf: 'center', width: '70%', height: 40, marginTop: 8 },
  row: { minHeight: 30, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14 },
  band: { minHeight: 36, borderBottomWidth: 1, borderBottomColor: colors.borderGrayLighter10 },
  stripe: { backgroundColor: colors.bgdarkWhite },
  rank: { flex: 1 },
  prize: { flex: 1.8, flexDirection: 'row', alignItems: 'center', columnGap: 6, flexWrap: 'wrap' },
  atEnd: { justifyContent: 'flex-end' },
  doubledText: { marginLeft: 'auto', maxWidth: '60%' },
  former: { textDecorationLine: 'line-through' },
  goods: { width: windowSize.width * 0.0833, height: windowSize.width * 0.0555 },
  goodsName: { flexShrink: 1 },
});
