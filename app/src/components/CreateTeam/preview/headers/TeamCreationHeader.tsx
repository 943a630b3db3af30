/*
 * Sums up a team while it is being built: players picked out of the maximum, players of each side,
 * and credits left out of the budget. All of it is worked out from the props on each render.
 */
import { StyleSheet, View } from 'react-native';
import type { SquadPlayer } from '@/core/records/teams';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { TeamRule } from '../../selectionRules';
import { HeaderBar } from './HeaderBar';

type TeamCreationHeaderProps = {
  teamRule: Pick<TeamRule, 'maxPlayerAllowed'>;
  team1Name: string;
  team2Name: string;
  /** The chosen players of each side. */
  team1: readonly SquadPlayer[];
  team2: readonly SquadPlayer[];
  maxCreditsAllowed: number;
  creditsUsed: number;
  handleScreenClose: () => void;
};

const white = { size: 12, color: colors.textWhite, lines: 1 } as const;
const Bold = ({ children }: { children: string | number }) => <CardText weight="bold">{children}</CardText>;

/** How far the team has come, and what is left to spend. */
export function TeamCreationHeader(props: TeamCreationHeaderProps) {
  const { teamRule, team1Name, team2Name, team1, team2, maxCreditsAllowed, creditsUsed } = props;
  // A player must stand in one of the two lists only, or he counts twice. One and two players of
  // eleven give "3/11".
  const count = `${team1.length + team2.length}/${teamRule.maxPlayerAllowed}`;
  // Rounding to hundredths removes the noise of binary fractions: 100 - 99.9 gives
  // 0.09999999999999432, which shows as 0.1. Spending over the budget shows as a negative number.
  const left = `${Math.round((maxCreditsAllowed - creditsUsed) * 100) / 100}/${maxCreditsAllowed}`;
  // Goes into the label of the test id; the visible text below is put together from the same
  // values, so change both together.
  const sides = `${team1Name} ${team1.length} | ${team2Name} ${team2.length}`;
  return (
    <HeaderBar close={props.handleScreenClose}>
      <View
        {...setTestIdPlatform('player-selection-counts', `Players ${count} , ${sides}`)}
        style={styles.column}
      >
        <CardText {...white}>
          {'Players '}
          <Bold>{count}</Bold>
        </CardText>
        <CardText {...white}>
          {`${team1Name} `}
          <Bold>{team1.length}</Bold>
          {` | ${team2Name} `}
          <Bold>{team2.length}</Bold>
        </CardText>
      </View>
      <View style={styles.divider} />
      <View {...setTestIdPlatform('credits-left', left)} style={styles.column}>
        <CardText {...white}>Credits Left</CardText>
        <CardText {...white} weight="bold">
          {left}
        </CardText>
      </View>
    </HeaderBar>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', gap: 2 },
  divider: { width: 1, height: 30, backgroundColor: colors.bgWhite, opacity: 0.6 },
});
