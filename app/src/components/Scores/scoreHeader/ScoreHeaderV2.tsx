/*
 * Lays out the same data and handlers as ScoreHeader, from the same useScoreHeader hook, with the
 * shared Buttons component and the design tokens. Requests, socket pushes and the reporting of
 * taps live in the hook, so a change there reaches both headers. Apart from the look, it differs
 * in the isNewer flag for MiniScoreboard and in the team button, which is disabled while there is
 * no total.
 */
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/ui/buttons/Buttons';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { base, typography } from '@/ui/theme/DesignTokens';
import { MiniScoreboard } from '../miniScoreboard/MiniScoreboard';
import { StatusLine } from './StatusLine';
import { type ScoreHeaderProps, useScoreHeader } from './useScoreHeader';

const ids = TestIds.Leaderboard;
/**
 * Without "as const" these values would widen to string and lose their literal types. Both buttons
 * spread this first, so a prop written after it wins.
 */
const button = { btnStyle: 'rounded', btnSize: 'medium', fontWeight: 'medium' } as const;

/** The score header of the newer contest pages. */
export function ScoreHeaderV2(props: ScoreHeaderProps) {
  const { matchId, screen, scoreboard = true, children } = props;
  const { status, points, hasTeam, openPlayerStats, openUltimateTeam } = useScoreHeader(props);
  // points is already text, either with two decimals or a plain '0': a total of 512.5 reads
  // "Ultimate Team : 512.50". The test id helper gets the same string as the button.
  const title = `Ultimate Team : ${points}`;
  return (
    <View style={styles.header}>
      {scoreboard ? (
        <MiniScoreboard isNewer matchId={matchId} status={status} screen={screen} />
      ) : (
        <StatusLine key={status} matchId={matchId} status={status} />
      )}
      <View style={styles.buttons}>
        <View style={styles.column}>
          <Buttons
            {...button}
            {...setTestIdPlatform(ids.playerStats, 'View Player Stats')}
            btnType="link"
            title="Player Stats"
            textStyleProps={styles.text}
            onPress={openPlayerStats}
          />
        </View>
        <View style={[styles.column, styles.divided]}>
          <Buttons
            {...button}
            {...setTestIdPlatform(ids.ultimateTeam, title)}
            btnType={hasTeam ? 'borderPrimary' : 'disabled'}
            disabled={!hasTeam}
            title={title}
            styleProps={styles.tall}
            textStyleProps={styles.text}
            onPress={openUltimateTeam}
          />
        </View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: base.light0 },
  buttons: {
    flexDirection: 'row',
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: base.dark900,
  },
  column: { flex: 1, justifyContent: 'center', paddingHorizontal: 12 },
  divided: { borderLeftWidth: 1, borderLeftColor: base.dark900 },
  // Large letters take two lines.
  tall: { height: 'auto', minHeight: 34, paddingVertical: 3 },
  text: { fontSize: typography.fontSize.fs11, textAlign: 'center' },
});
