/*
 * Draws the band with the number of teams that have joined, and a leaderboard link at its right
 * when details are given. A missing count reads as 0. A touch on the link passes the leaderboard's
 * id up through onLeaderboard; the band itself reacts to nothing.
 */
import { StyleSheet, View } from 'react-native';
import type { ContestRecord, LbDetails } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { LeaderboardLink } from './LeaderboardLink';

type JoinedFooterProps = {
  contest: ContestRecord;
  lbDetails?: LbDetails;
  onLeaderboard: (lbId: number) => void;
};

/** Of a contest with room for everybody: how many are in, without how many there may be. */
export const JoinedFooter = ({ contest, lbDetails, onLeaderboard }: JoinedFooterProps) => (
  <View style={styles.band}>
    <CardText
      id={TestIds.Contests.newContestTeamsJoined(contest.contestId)}
      size={10}
      color={colors.textGrayDarker4}
      style={styles.teams}
    >
      {`${contest.joinedTeamCount ?? 0} team(s) joined`}
    </CardText>
    {lbDetails ? (
      <LeaderboardLink contestId={contest.contestId} lbDetails={lbDetails} onPress={onLeaderboard} />
    ) : null}
  </View>
);

/**
 * There is padding only at the left, so the link reaches the right edge. The text takes the free
 * width, which holds the link there however long the count is.
 */
const styles = StyleSheet.create({
  band: {
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.03)',
  },
  teams: { flex: 1, fontVariant: ['tabular-nums'] },
});
