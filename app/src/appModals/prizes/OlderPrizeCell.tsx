/*
 * Writes the prize of one rank for the older list: money, a ticket and goods. The flags and the
 * money's text are settled first, and the markup then leaves out whatever is empty.
 */
import { StyleSheet, View } from 'react-native';
import { feeCut, formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { PrizeStructureEntry } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { TicketPrize } from './PrizeExtras';
import { hasTicket } from './prizeRules';

type OlderPrizeCellProps = {
  band: PrizeStructureEntry;
  position: number;
  isEnhanced: boolean;
  /** For all amounts. Without it a raised prize is written in another way than the others. */
  format?: (amount: number | undefined) => string;
};

/** A raised first prize shows the former amount struck through; the ticket is won all the same. */
export function OlderPrizeCell({ band, position, isEnhanced, format }: OlderPrizeCellProps) {
  const { amount, prevAmount, ticketName, whiteGoods } = band;
  const withTicket = hasTicket(band);
  // In an enhanced contest the goods are left out of the rows.
  const hasGoods = !!whiteGoods && !isEnhanced;
  // OlderPrizeList passes the same isEnhanced to all rows, so it is prevAmount that tells a raised
  // rank from the others. A former amount of 0 or none leaves the row in its usual form.
  const isRaised = isEnhanced && !!prevAmount;
  const raised = format ?? formatPrizeMoneyInCrores;
  // A raise from 300 to 500 shows 300 struck through and 500 in bold, both in the same format. A
  // rank with no money but a ticket or goods gets an empty text, so that no zero stands before
  // them. With nothing else to win, even a 0 is written.
  const cash = isRaised
    ? raised(amount)
    : !amount && (withTicket || hasGoods)
      ? ''
      : (format ?? feeCut)(amount);
  return (
    <View style={styles.cell}>
      <View style={styles.line}>
        {isRaised ? (
          <CardText size={12} color={colors.textGrayDarker3} style={styles.former}>
            {raised(prevAmount)}
          </CardText>
        ) : null}
        {cash ? (
          <CardText id={`prize-row-${position}`} weight={isRaised ? 'bold' : 'regular'} size={13}>
            {cash}
          </CardText>
        ) : null}
        {withTicket ? <TicketPrize name={ticketName} isAdded={!!amount} size={13} /> : null}
      </View>
      {hasGoods ? (
        <CardText id={`white-goods-prize-row-${position}`} size={12}>
          {cash || withTicket ? `+ ${whiteGoods}` : whiteGoods}
        </CardText>
      ) : null}
    </View>
  );
}

/**
 * The share of 1.6 has to equal that of the prize heading in OlderPrizeList, or the column no
 * longer lines up with its header.
 */
const styles = StyleSheet.create({
  cell: { flex: 1.6 },
  line: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 6 },
  former: { textDecorationLine: 'line-through' },
});
