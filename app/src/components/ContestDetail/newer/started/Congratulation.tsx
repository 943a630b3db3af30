/*
 * Shows a celebratory banner over confetti with up to three lines: money, a ticket, goods. Each
 * line depends on its own value, so several can stand side by side and wrap. The title doesn't
 * depend on them: with all three empty it would stand alone, so the caller has to check first that
 * something was won, as Won does with hasWon.
 */
import { StyleSheet, View } from 'react-native';
import { Confetti } from '@/components/Commons/Confetti';
import type { Winnings } from '@/components/MyJoinedContests/joinedTeams';
import { formatPrizeMoneyInCrores } from '@/core/helpers/money';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';

/**
 * Spread into each prize line so they look alike. A cash of 0 counts as nothing won and leaves its
 * line out.
 */
const text = { size: 16, weight: 'bold', color: base.dark200 } as const;

/** What the user's teams have won together. */
export const Congratulation = ({ cash, ticketName, goods }: Winnings) => (
  <View style={styles.banner}>
    <Confetti />
    <CardText id="congratulations-banner-title" weight="medium" size={14} color={base.dark200}>
      {'Congratulations! '}
    </CardText>
    <View style={styles.line}>
      {cash ? (
        <CardText id="congratulations-you-won" {...text}>
          {`You won ${formatPrizeMoneyInCrores(cash)}`}
        </CardText>
      ) : null}
      {ticketName ? (
        <CardText id="congratulations-you-won-ticket" {...text}>
          You won a ticket
        </CardText>
      ) : null}
      {goods ? (
        <CardText id="congratulations-you-won-goods" {...text}>
          {`You won ${goods}`}
        </CardText>
      ) : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  banner: { alignItems: 'center', gap: 5, padding: 12, borderRadius: 6, overflow: 'hidden' },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 12 },
});
