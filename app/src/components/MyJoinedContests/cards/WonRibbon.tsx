/*
 * Draws what was won on up to two ribbons: cash and ticket together on the first, goods on the
 * second. Whether a booster added to the winnings sets the look of both: red with notched ends and
 * white text if not, bare orange text if so. With nothing won it renders nothing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { getTotalBoosterWinning } from '@/core/helpers/Loyalty';
import { formatMoneyInString } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { TicketIcon } from '../../Contests/entry/TicketIcon';
import type { Winnings } from '../joinedTeams';

/**
 * The path is a block with a notch cut 4 units deep into its left side. The right end is the same
 * shape mirrored, so both notches face outwards.
 */
const End = ({ isRight }: { isRight?: boolean }) => (
  <Svg width={7} height={18} viewBox="0 0 7 18" style={isRight && styles.turned}>
    <Path d="M0 0h7v18H0l4-9Z" fill={colors.bgRedDarker2} />
  </Svg>
);

/**
 * A boosted ribbon loses its ends and its red, but the band keeps its height and padding, so the
 * text sits the same.
 */
const Ribbon = ({ isBoosted, children }: { isBoosted: boolean; children: ReactNode }) => (
  <View style={styles.ribbon}>
    {isBoosted ? null : <End />}
    <View style={[styles.band, !isBoosted && styles.red]}>{children}</View>
    {isBoosted ? null : <End isRight />}
  </View>
);

/** The sum on a red ribbon, and goods on another. Winnings that a booster has raised shine by themselves. */
export function WonRibbon({ won, contest }: { won: Winnings; contest: ContestRecord }) {
  const { cash, ticketName, goods } = won;
  // Looks at all of the user's teams, so a booster's gain on any of them changes the look of the
  // whole prize.
  const isBoosted = getTotalBoosterWinning(contest.userJoinedTeams) > 0;
  const color = isBoosted ? '#f29e3d' : colors.textWhite;
  // One line only, because the band has a fixed height of 18 and a second line would not fit.
  const look = { weight: 'bold', size: 12, color, lines: 1 } as const;
  return (
    <>
      {cash > 0 || ticketName ? (
        <Ribbon isBoosted={isBoosted}>
          {cash > 0 ? (
            <CardText id={`won-${contest.contestId}`} {...look}>
              {`₹${formatMoneyInString(cash)}${ticketName ? ' + ' : ''}`}
            </CardText>
          ) : null}
          {ticketName ? <TicketIcon height={11} isWhite={!isBoosted} /> : null}
        </Ribbon>
      ) : null}
      {goods ? (
        <Ribbon isBoosted={isBoosted}>
          <CardText id={`won-goods-${contest.contestId}`} {...look} style={styles.goods}>
            {goods}
          </CardText>
        </Ribbon>
      ) : null}
    </>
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
  // The team before it has to be read too.
  goods: { maxWidth: 92 },
  red: { backgroundColor: colors.bgRed },
  turned: { transform: [{ scaleX: -1 }] },
});
