import { Fragment } from 'react';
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
  id?: string;
  winnings: readonly Winning[];
  /** Test ids of single pieces. */
  ids?: { [Part in WinningPart]?: string };
};

/** "₹500 + a ticket + a phone" */
export function WinningsLine({ id, winnings, ids }: WinningsLineProps) {
  if (!winnings.length) return null;
  return (
    <View {...(id !== undefined && setTestIdPlatform(id))} style={styles.line}>
      {winnings.map(({ part, kind, text }, at) => (
        <Fragment key={part}>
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
            style={[styles.text, kind === 'former' && styles.crossed]}
          >
            {text}
          </CardText>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
  crossed: { textDecorationLine: 'line-through' },
});
