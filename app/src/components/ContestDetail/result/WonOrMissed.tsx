/*
 * Shows what a finished contest brought the user: confetti with the winnings, or the prize missed
 * by not joining. The match status from useContestPlace goes with the contest into outcomeOf, and
 * the kind that comes back picks the wording, the amounts and the testID. Without an outcome
 * nothing is rendered.
 */
import { StyleSheet, View } from 'react-native';
import { feeCut } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { Confetti } from '../../Commons/Confetti';
import { useContestPlace } from '../../Contests/contestPlace';
import { TicketIcon } from '../../Contests/entry/TicketIcon';
import { outcomeOf } from './outcome';

const Amount = ({ text }: { text: string }) => (
  <CardText weight="bold" size={20} color={colors.textOrangeDarker1}>
    {text}
  </CardText>
);

/** The good news, or what the user has missed by staying out. */
export function WonOrMissed({ contest }: { contest: ContestRecord }) {
  const { match } = useContestPlace();
  const outcome = outcomeOf(contest, match?.matchStatus);
  // Null covers a match that isn't completed, a practice contest, joined teams without winnings,
  // and an unjoined contest that is private or has no prize.
  if (!outcome) return null;
  // Being a const, this also narrows outcome below: cash, ticketName and goods exist only on
  // 'won', prize only on 'missed'.
  const hasWon = outcome.kind === 'won';
  // The plus signs stand only between things won: cash with a ticket ends in ' +', goods begin
  // with '+ ' after either of them, and goods alone get none.
  return (
    <View testID={`contest-${outcome.kind}`} style={styles.area}>
      {hasWon ? <Confetti /> : null}
      <CardText weight="bold" size={15} color={colors.textGrayDarker7} style={styles.text}>
        {hasWon ? 'Congrats! You won' : 'You missed an opportunity to win'}
      </CardText>
      {hasWon ? (
        <View style={styles.won}>
          {outcome.cash > 0 ? (
            <Amount text={`${feeCut(outcome.cash)}${outcome.ticketName ? ' +' : ''}`} />
          ) : null}
          {outcome.ticketName ? (
            <>
              <TicketIcon />
              <Amount text={outcome.ticketName} />
            </>
          ) : null}
          {outcome.goods ? (
            <Amount text={`${outcome.cash > 0 || outcome.ticketName ? '+ ' : ''}${outcome.goods}`} />
          ) : null}
        </View>
      ) : (
        <Amount text={feeCut(outcome.prize)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { minHeight: 66, alignItems: 'center', justifyContent: 'center', gap: 4, padding: 10 },
  text: { textAlign: 'center' },
  won: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexWrap: 'wrap', gap: 6 },
});
