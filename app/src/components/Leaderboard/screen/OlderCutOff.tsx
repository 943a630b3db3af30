/*
 * Shows a strip with the mark to beat: the contest's own cut-off when the board's details hold a
 * rank, otherwise the expert's rank and points, otherwise nothing. What it shows comes from the
 * board through useStanding, and only the expert's picture comes from the app store.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { useStanding } from '../board';
import { CutOffLines } from '../head/CutOff';
import { CutOffBox } from '../head/CutOffBox';

const ids = TestIds.Leaderboard;

/**
 * Without a cut-off for a leaderboard over several matches, the expert's rank and points show what a good
 * team is.
 */
export function OlderCutOff({ contestId }: { contestId: number }) {
  const hasCutOff = useStanding((view) => !!view.lbDetails?.rank);
  const expert = useStanding((view) => view.expert);
  const percent = useStanding((view) => view.baseRankPercent);
  // Follows the sports type selected in the store. Without a leaderboard entry for that sport
  // there is no icon, and the lines are drawn without a picture.
  const icon = useAppSelector(
    ({ root, match }) => root.seriesLeaderBoards?.[match.sportsType]?.contestLBSeriesIconUrl,
  );
  if (hasCutOff) return <CutOffBox contestId={contestId} />;
  // A missing expert and an expert of rank 0 both end here, so the strip takes no room.
  if (!expert?.rank) return null;
  return (
    <View style={styles.row}>
      {icon ? <Picture uri={icon} testID={ids.bteExpertsImage} style={styles.icon} /> : null}
      <CutOffLines
        contestId={contestId}
        rankId={ids.bteExpertsName(contestId)}
        percent={percent}
        rank={expert.rank}
        score={expert.totalScore}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 10,
    backgroundColor: colors.bgBlueLighter4,
  },
  icon: { width: 36, height: 36 },
});
