/*
 * Shows winnings as pieces of text with plus signs between them, wrapped to two lines at the most.
 * The list comes ready and in order; here the kind of a piece picks its colour, its icon, whether
 * it is struck through and whether it may be shortened. An empty list draws nothing, not even the
 * frame.
 */
import { StyleSheet, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { TicketIcon } from '../../Contests/entry/TicketIcon';
import type { Winning, WinningPart } from './winningsOf';

const COLORS = {
  former: colors.crossedPrizeColor,
  money: colors.textOrangeDarker1,
  ticket: colors.textGrayDarker4,
  text: colors.textOrangeDarker1,
};

type WinningsLineProps = {
  /**
   * The text that goes with this id joins all pieces with " + ", even after a former sum, where
   * the screen shows no plus.
   */
  id?: string;
  /**
   * Order matters: a former sum has to stand right before the one that replaces it, because the
   * piece after it gets no plus. Former ₹100, money ₹50 and a ticket read "₹100 ₹50 + ticket". A
   * part may occur once, as it is the React key of its piece.
   */
  winnings: readonly Winning[];
  /** Test ids of single pieces. */
  ids?: { [Part in WinningPart]?: string };
};

/** "₹500 + a ticket + a phone" */
export function WinningsLine({ id, winnings, ids }: WinningsLineProps) {
  if (!winnings.length) return null;
  return (
    <View
      {...(id !== undefined && setTestIdPlatform(id, winnings.map(({ text }) => text).join(' + ')))}
      style={styles.line}
    >
      {winnings.map(({ part, kind, text }, at) => (
        <View key={part} style={styles.piece}>
          {at && winnings[at - 1]?.kind !== 'former' ? (
            <CardText size={11} color={colors.textGrayDarker1}>
              +
            </CardText>
          ) : null}
          {kind === 'ticket' ? <TicketIcon height={10} /> : null}
          <CardText
            id={ids?.[part]}
            size={11}
            weight="medium"
            lines={1}
            color={COLORS[kind]}
            style={[
              kind === 'ticket' || kind === 'text' ? styles.text : styles.sum,
              kind === 'former' && styles.crossed,
            ]}
          >
            {text}
          </CardText>
        </View>
      ))}
    </View>
  );
}

/**
 * Height of one piece. The line may be twice that, 28, so a third line of pieces is hidden whole
 * instead of being cut through the middle. That works because there is a gap between columns but
 * none between lines.
 */
const LINE = 14;

const styles = StyleSheet.create({
  // A row has room for two lines.
  line: {
    flexShrink: 1,
    maxHeight: 2 * LINE,
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 4,
    overflow: 'hidden',
  },
  piece: { maxWidth: '100%', height: LINE, flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
  // Half a sum would be a wrong one.
  sum: { flexShrink: 0 },
  crossed: { textDecorationLine: 'line-through' },
});
