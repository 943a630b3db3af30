/*
 * Shows how one team stands against its score to beat: a ring, the score line, a link to the team
 * and the notes below. usePerformance supplies the team, the figures, the tip and the openTeam
 * handler in one object; YourPerformance lays them out and passes performance on to TargetNote and
 * tip to TipNote.
 */
import { StyleSheet, View } from 'react-native';
import { ProgressRing } from '@/components/Commons/ProgressRing';
import { Trophy } from '@/components/Commons/Trophy';
import { VipCrown } from '@/components/Commons/VipCrown';
import { ownerText } from '@/components/Leaderboard/row/ownerText';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { usePerformance } from '../../score/usePerformance';
import { TargetNote } from './TargetNote';
import { TipNote } from './TipNote';

const RED = '#FF1508';
const GREEN = '#02bb0b';

/** How near one of the user's teams is to its mark, and what that was worth in the end. */
export function YourPerformance({ contest, teamId = 0 }: { contest: ContestRecord; teamId?: number }) {
  const shown = usePerformance(contest, teamId);
  // As long as the hook has nothing to show, an empty View stands in, and none of the fields below
  // are read.
  if (!shown) return <View />;
  const { team, performance, tip, openTeam } = shown;
  const { ratio, score, scoreToBeat, target } = performance;
  // A ratio of 0.756 is labelled 76%. The ring is red for 'missed' alone and green in the other
  // states. The trophy stays grey up to and including a ratio of 1 and changes only above it.
  return (
    <View style={styles.board}>
      <View style={styles.progress}>
        <ProgressRing
          {...setTestIdPlatform('bts-progress', `${Math.round(100 * ratio)}%`)}
          ratio={ratio}
          size={70}
          stroke={5}
          color={target === 'missed' ? RED : GREEN}
        >
          <Trophy width={23} isGrey={ratio <= 1} />
        </ProgressRing>
        <View style={styles.texts}>
          <CardText id="bts-score-target" size={14} color={base.dark200}>
            {'Score : '}
            <CardText weight="bold">{score}</CardText>
            {` / Target : ${scoreToBeat}`}
          </CardText>
          <View style={styles.team}>
            {team.isVip ? <VipCrown size={15} /> : null}
            <CardText
              id={`bts-team-${teamId}`}
              role="link"
              size={13}
              lines={1}
              ellipsizeMode="middle"
              color={base.primary0}
              onPress={openTeam}
              style={styles.name}
            >
              {ownerText(team.uName, team.userTeamName)}
            </CardText>
          </View>
        </View>
      </View>
      <TargetNote performance={performance} />
      {tip ? <TipNote milestone={tip} /> : null}
    </View>
  );
}

/**
 * The name may shrink, so a long one is cut in the middle and leaves room for the crown.
 */
const styles = StyleSheet.create({
  board: { gap: 12, padding: 14 },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 8 },
  team: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { flexShrink: 1 },
});
