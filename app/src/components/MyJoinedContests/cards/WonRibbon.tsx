import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { getTotalBoosterWinning } from '@/core/helpers/Loyalty';
import { formatMoneyInString } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { TicketIcon } from '../../Contests/entry/TicketIcon';
import type { Winnings } from '../joinedTeams';

const End = ({ isRight }: { isRight?: boolean }) => (
  <Svg width={7} height={18} viewBox="0 0 7 18" style={isRight && styles.turned}>
    <Path d="M0 0h7v18H0l4-9Z" fill={colors.bgRedDarker2} />
  </Svg>
);

/** The sum on a red ribbon. Winnings that a booster has raised shine by themselves. */
export function WonRibbon({ won, contest }: { won: Winnings; contest: ContestRecord }) {
  const isBoosted = getTotalBoosterWinning(contest.userJoinedTeams) > 0;
  const text = won.cash > 0 ? `₹${formatMoneyInString(won.cash)}${won.ticketName ? ' + ' : ''}` : '';
  return (
    <View style={styles.ribbon}>
      {isBoosted ? null : <End />}
      <View style={[styles.band, !isBoosted && styles.red]}>
        {text ? (
          <CardText
            id={`won-${contest.contestId}`}
            weight="bold"
            size={12}
            color={isBoosted ? '#f29e3d' : colors.textWhite}
            lines={1}
          >
            {text}
          </CardText>
        ) : null}
        {won.ticketName ? <TicketIcon height={11} isWhite={!isBoosted} /> : null}
      </View>
      {isBoosted ? null : <End isRight />}
    </View>
  );
}

const styles = StyleSheet.create({
  ribbon: { flexDirection: 'row', alignItems: 'center' },
  band: {
    height: 18,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    paddingHorizontal: 5,
  },
  red: { backgroundColor: colors.bgRed },
  turned: { transform: [{ scaleX: -1 }] },
});
