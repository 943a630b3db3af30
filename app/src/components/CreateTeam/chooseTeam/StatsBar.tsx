/*
 * Draws the bar with the team's progress, the credits left and the button for expert advice.
 * PlayerCounts and Credits take no props: they read the shared picks through usePicks, so StatsBar
 * passes on only what concerns the advice. Limits come from the squad, running figures from
 * stats().
 */
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { ExpertAdviceButton, type ExpertAdviceType } from '../picking/ExpertAdviceButton';
import { usePicks } from '../picking/TeamPicking';

/**
 * Spread into each text before its own props, so a prop written after it would win.
 */
const white = { size: 13, color: colors.textWhite } as const;

function PlayerCounts() {
  // Each selector returns a plain number or string. An object built inside a selector would be a
  // new one on every call and never equal the last by identity.
  const first = usePicks((picks) => picks.stats().team1Active);
  const second = usePicks((picks) => picks.stats().team2Active);
  const firstName = usePicks((picks) => picks.stats().team1Name ?? '');
  const secondName = usePicks((picks) => picks.stats().team2Name ?? '');
  const most = usePicks((picks) => picks.squad.teamRule.maxPlayerAllowed);
  // With 4 and 3 picked from sides A and B this reads "A 4 | B 3", and the line above it adds them
  // up to 7.
  const sides = `${firstName} ${first} | ${secondName} ${second}`;
  return (
    <View style={styles.column}>
      <CardText {...white} id="selected-player-count">
        {`Players ${first + second}/${most}`}
      </CardText>
      <CardText {...white} id="selected-player-team-count" weight="bold">
        {sides}
      </CardText>
    </View>
  );
}

function Credits() {
  const creditsLeft = usePicks((picks) => picks.stats().creditsLeft);
  const most = usePicks((picks) => picks.squad.maxCreditsAllowed);
  return (
    <View style={styles.column}>
      <CardText {...white} id="credits-left-label">
        Credits Left
      </CardText>
      <CardText {...white} id="credits-left-count" weight="bold">
        {`${creditsLeft}/${most}`}
      </CardText>
    </View>
  );
}

type StatsBarProps = { expertAdviceType?: ExpertAdviceType; openAdvice: () => void };

/** How far the team has come, what is left to spend, and what experts say. */
export function StatsBar({ expertAdviceType, openAdvice }: StatsBarProps) {
  return (
    <View style={styles.bar}>
      <PlayerCounts />
      <Credits />
      <ExpertAdviceButton type={expertAdviceType} onPress={openAdvice} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    backgroundColor: colors.bgBlueDarker1,
  },
  column: { flex: 1, gap: 3 },
});
