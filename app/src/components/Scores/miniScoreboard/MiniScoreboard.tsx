/*
 * Puts together the status row, the coverage note and the panel of the match's sport. All state
 * and decisions come from useMiniScoreboard; here they are only handed to the parts. The row's
 * press changes isOpen, which comes back down to the panel, while the panel's button opens the
 * full page directly.
 */
import { StyleSheet, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import { CricketMiniScorePanel } from './CricketMiniScorePanel';
import { FootballGroundCard } from './FootballGroundCard';
import { StatusRow } from './StatusRow';
import { type MiniScoreboardProps, useMiniScoreboard } from './useMiniScoreboard';

const { CRICKET, FOOTBALL } = Match.SPORTS_TAB_ID;

/** How a started match stands, in one row; a live one opens its latest balls or goals under it. */
export function MiniScoreboard(props: MiniScoreboardProps) {
  const { sport, row, onRowPress, hint, coverageInfo, miniScore, isOpen, openPage } =
    useMiniScoreboard(props);
  // The score of either sport comes in one field, and the football key tells them apart. The check
  // for a value must come first, since "in" throws on undefined.
  const cricket = miniScore && !('football' in miniScore) ? miniScore : undefined;
  // Football's board lies one level deeper, under that key; a cricket score leaves this undefined.
  const football = miniScore && 'football' in miniScore ? miniScore.football : undefined;
  return (
    <View style={styles.board}>
      {row ? (
        <StatusRow
          plan={row}
          matchId={props.matchId}
          isNewer={props.isNewer}
          isOpen={isOpen}
          hint={hint}
          onPress={onRowPress}
        />
      ) : null}
      {coverageInfo ? (
        <View style={[styles.coverage, props.isNewer && styles.newer]}>
          <CardText id="coverage-info" size={12} color={colors.textRed} style={styles.centred}>
            {coverageInfo}
          </CardText>
        </View>
      ) : null}
      {sport === CRICKET ? (
        <CricketMiniScorePanel isOpen={isOpen} miniScore={cricket} openFullScoreBoard={openPage} />
      ) : null}
      {sport === FOOTBALL ? (
        <FootballGroundCard isOpen={isOpen} board={football} openFullScoreBoard={openPage} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // Its hint stands out of it, over what follows.
  board: { backgroundColor: colors.bgWhite, zIndex: 1 },
  coverage: { paddingHorizontal: 12, paddingBottom: 6, backgroundColor: colors.bgGrayLighter7 },
  newer: { backgroundColor: base.light980 },
  centred: { textAlign: 'center' },
});
