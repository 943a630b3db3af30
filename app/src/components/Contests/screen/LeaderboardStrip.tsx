/*
 * Shows a single strip when the stored list marks all contests as counting for a leaderboard and
 * carries the details; otherwise it draws nothing.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const EVERY_CONTEST = 'All contests are eligible for Leaderboard';

/** Says once for the whole list that each contest counts for a leaderboard. */
export function LeaderboardStrip() {
  // One selector for each value, so that other changes in the list do not make the strip render
  // again.
  const lbDetails = useAppSelector(({ contests }) => contests.list.lbDetails);
  const isForAll = useAppSelector(({ contests }) => !!contests.list.isLBOnAllContests);
  // Both are needed: the flag without details draws nothing. Details without lbText fall back to
  // EVERY_CONTEST.
  if (!isForAll || !lbDetails) return null;
  return (
    <View style={styles.strip}>
      <CardText id={TestIds.Bonanza.allContestInfoStrip} weight="bold" size={11} style={styles.text}>
        {lbDetails.lbText ?? EVERY_CONTEST}
      </CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    minHeight: 30,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    backgroundColor: '#ffefbe',
  },
  text: { flex: 1, color: colors.textGrayDarker8 },
});
