/*
 * Draws one team's progress towards its target score: a link to its players, a ring with a trophy,
 * the score beside the target, a message and sometimes a tip. All the figures come from
 * usePerformance, which looks the team up in the contest and works them out from the match status.
 * This component adds only colours and layout, then hands the performance on to TargetMessage and
 * the tip's milestone to Tip.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { ProgressRing } from '../../Commons/ProgressRing';
import { Trophy } from '../../Commons/Trophy';
import { ownerText } from '../../Leaderboard/row/ownerText';
import { TargetMessage } from './TargetMessage';
import { Tip } from './Tip';
import { usePerformance } from './usePerformance';

const ids = TestIds.Leaderboard;

/** How near one of the user's teams is to its mark, and what that was worth in the end. */
export function BTSPerformanceView({ contest, teamId = 0 }: { contest: ContestRecord; teamId?: number }) {
  // The team is looked up by its userTeamId. Without a teamId the lookup is for 0, so unless a
  // team has that id the result is null.
  const shown = usePerformance(contest, teamId);
  // An empty View rather than null, so the tab still gets an element for its page.
  if (!shown) return <View />;
  // The tip is there only after a completed match, and only if another milestone fits the score;
  // for a live or abandoned match it is undefined.
  const { team, performance, tip, openTeam } = shown;
  // The ratio has no upper limit: 480 of 500 gives 0.96, and 520 of 500 gives 1.04. With a target
  // of 0 it is 0, which avoids a division by zero.
  const { ratio, score, scoreToBeat, target } = performance;
  // Red is kept for a lost target. A team with 450 of 500 is still green while the match is live,
  // as its target is 'ahead', and turns red once the match is completed.
  const color = target === 'missed' ? colors.bgRed : colors.bgGreenDaker1;
  return (
    <ScrollView nestedScrollEnabled contentContainerStyle={styles.board}>
      <CardText id={`bts-team-label-${teamId}`} size={11} color={colors.textGrayDarker1}>
        Team Name
      </CardText>
      <CardText
        id={ids.btsLeaderboardTeamPreview(teamId)}
        role="link"
        weight="bold"
        size={15}
        color={colors.textBlue}
        onPress={openTeam}
        style={styles.link}
      >
        {ownerText(team.uName, team.userTeamName)}
      </CardText>
      <View style={styles.progress}>
        <ProgressRing
          {...setTestIdPlatform(`trophy-and-progress-percent-${teamId}`, String(100 * ratio))}
          ratio={ratio}
          size={60}
          stroke={6}
          color={color}
        >
          <Trophy width={20} isGrey={ratio <= 1} />
        </ProgressRing>
        <View style={styles.legend}>
          <View style={styles.line}>
            <View style={[styles.square, { backgroundColor: color }]} />
            <CardText id={`bts-scores-label-${teamId}`} size={11} color={colors.textGrayDarker4}>
              Your Score / Target Score
            </CardText>
          </View>
          <CardText id={ids.btsScoresInfo(teamId)} size={14} color={colors.textGrayDarker4}>
            <CardText weight="bold" size={18} color={colors.textGrayDarker8}>
              {score}
            </CardText>
            {` / ${scoreToBeat}`}
          </CardText>
        </View>
      </View>
      <TargetMessage teamId={teamId} performance={performance} />
      {tip ? <Tip teamId={teamId} milestone={tip} /> : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  board: { alignItems: 'center', gap: 5, padding: 18 },
  link: { textDecorationLine: 'underline' },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 16, marginVertical: 14 },
  legend: { gap: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  square: { width: 9, height: 9, borderRadius: 2 },
});
