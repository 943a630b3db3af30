/*
 * Draws the header of a contest page from what useScoreHeader returns: the match status on top,
 * two buttons under it and the caller's children last. The hook requests the ultimate team,
 * follows the socket pushes and hands back the press handlers, so this component keeps no state
 * and only picks the top part and the colours. StatusLine holds on to the score it made at its
 * first render, hence its key: a changed status mounts a new one.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { MiniScoreboard } from '../miniScoreboard/MiniScoreboard';
import { StatusLine } from './StatusLine';
import { type ScoreHeaderProps, useScoreHeader } from './useScoreHeader';

const ids = TestIds.Leaderboard;

/** Over the older contest pages of a started match: the score, the players' points and the best team. */
export function ScoreHeader(props: ScoreHeaderProps) {
  const { matchId, screen, scoreboard = true, children } = props;
  const { status, points, hasTeam, openPlayerStats, openUltimateTeam } = useScoreHeader(props);
  // hasTeam is false while the total is missing or the number zero, and while the store holds the
  // team of another match; points is then '0' and the button turns gray. It can still be pressed:
  // openUltimateTeam reports the tap, but navigates only when there is a total.
  const color = hasTeam ? colors.textBlue : colors.textGrayLighter4;
  return (
    <View style={styles.header}>
      {scoreboard ? (
        <MiniScoreboard matchId={matchId} status={status} screen={screen} />
      ) : (
        <StatusLine key={status} matchId={matchId} status={status} />
      )}
      <View style={styles.buttons}>
        <TouchableOpacity
          {...setTestIdPlatform(ids.playerStats, 'View Player Stats')}
          role="link"
          onPress={openPlayerStats}
          style={[styles.column, styles.divided]}
        >
          <CardText size={13} weight="bold" color={colors.textBlue}>
            View Player Stats
          </CardText>
        </TouchableOpacity>
        <View style={styles.column}>
          <TouchableOpacity
            {...setTestIdPlatform(ids.ultimateTeam, points)}
            role="button"
            onPress={openUltimateTeam}
            style={[styles.team, { borderColor: color }]}
          >
            <CardText size={12} weight="bold" color={color}>
              Ultimate Team
            </CardText>
            <CardText id={ids.ultimateScore} size={11} color={color}>
              {`Score:${points}`}
            </CardText>
          </TouchableOpacity>
        </View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.bgWhite },
  buttons: {
    flexDirection: 'row',
    alignItems: 'stretch',
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter7,
  },
  column: { flex: 1, minHeight: 38, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  divided: { borderRightWidth: 1, borderRightColor: colors.borderGrayLighter7 },
  team: {
    alignSelf: 'stretch',
    minHeight: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
  },
});
