/*
 * Shows a band with confetti and the winnings that doubledWinnings works out from the match and
 * the user's teams.
 */
import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { Confetti } from '../../Commons/Confetti';
import type { MatchOfContests } from '../../Contests/contestPlace';
import { doubledWinnings } from '../matchOutcome';

type DoubledWinningsProps = { contest: ContestRecord; match: MatchOfContests };

/** What the match's result has made of the prize. */
export function DoubledWinnings({ contest, match }: DoubledWinningsProps) {
  const won = doubledWinnings(match, contest.userJoinedTeams);
  // Without winnings the band is left out altogether, confetti included.
  if (!won) return null;
  // The amount is nested inside the text, so both run on as one line and only the colour sets it
  // apart.
  return (
    <View style={styles.band}>
      <Confetti />
      <CardText id="you-won-text-joined-card" weight="bold" size={14} color={colors.textGrayDarker7}>
        {won.text}
        <CardText weight="bold" color={colors.deepCarrotOrange}>
          {won.amount}
        </CardText>
      </CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', padding: 10, backgroundColor: colors.bgBlueLighter4 },
});
