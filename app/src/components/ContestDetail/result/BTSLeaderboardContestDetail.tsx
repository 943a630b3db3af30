/*
 * Shows the contest name, reward and entry fee for one of the user's teams in three equal cells,
 * with a band on the winnings below. The team is looked up by teamId, and its multiplier leads to
 * the milestone with the prize. Without a matching team there is nothing to show; without a
 * matching milestone just the band is left out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EntryFeeLabel } from '@/components/Contests/entry/EntryFeeLabel';
import { BTSWinningInfo } from '@/components/Contests/olderCards/score/BTSWinningInfo';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const value = { weight: 'bold', size: 13, color: colors.textGrayDarker8 } as const;

/**
 * Its flex of 1 gives each cell an equal share of the row, however long the contest name is.
 */
const Cell = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.cell}>
    <CardText size={11} color={colors.textGrayDarker4}>
      {label}
    </CardText>
    {children}
  </View>
);

/** What one of the user's teams plays for, above its performance. */
export function BTSLeaderboardContestDetail({
  contest,
  teamId,
}: {
  contest: ContestRecord;
  /**
   * Optional, but the component stays empty unless it equals the userTeamId of a joined team.
   */
  teamId?: number;
}) {
  const team = contest.userJoinedTeams.find(({ userTeamId }) => userTeamId === teamId);
  if (!team) return null;
  // A team without a multiplier counts as 0, which the reward cell shows as "-" where a team at 3
  // shows "3x".
  const { multiplier = 0 } = team;
  // The prize belongs to the milestone, not to the team: a multiplier of 3 takes prizeValue from
  // the milestone at 3. mileStoneDetails may be missing, and then no band is drawn.
  const milestone = contest.mileStoneDetails?.find((each) => each.multiplier === multiplier);
  return (
    <View>
      <View style={styles.cells}>
        <Cell label="Contest Name">
          <CardText id="bts-lb-contest-name" {...value} style={styles.centred}>
            {contest.contestTileTag}
          </CardText>
        </Cell>
        <Cell label="Reward">
          <CardText id="bts-lb-reward" {...value}>
            {multiplier ? `${multiplier}x` : '-'}
          </CardText>
        </Cell>
        <Cell label="Entry Fee">
          <EntryFeeLabel contest={contest} look={{ ...value, ticketHeight: 13 }} />
        </Cell>
      </View>
      {milestone ? (
        <View style={styles.winnings}>
          <BTSWinningInfo contest={contest} multiplier={multiplier} prizeValue={milestone.prizeValue} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', padding: 10 },
  cell: { flex: 1, alignItems: 'center', gap: 4 },
  centred: { textAlign: 'center' },
  winnings: { alignItems: 'center', padding: 6, backgroundColor: colors.bgGrayLighter7 },
});
