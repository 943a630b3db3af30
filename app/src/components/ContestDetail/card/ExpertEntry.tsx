/*
 * Stacks the entry fee, the information on coins and the join button in one column aligned to the
 * right. Both the fee label and the button lead to the same join call, each with its own label.
 */
import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { BTEJoinButton } from '../../Contests/entry/BTEJoinButton';
import { CoinsEntryInfo } from '../../Contests/entry/CoinsEntryInfo';
import { EntryFeeLabel } from '../../Contests/entry/EntryFeeLabel';
import { useJoinCall } from '../../Contests/useJoinCall';

/** What it costs to play against the expert, and the way in. The fee can be chosen for the first team only. */
export function ExpertEntry({ contest }: { contest: ContestRecord }) {
  const joinContest = useJoinCall(contest);
  // One joined team is enough to change three things: the fee can no longer be chosen, the join
  // reports another starting point, and the button gets no id from here.
  const hasJoined = contest.userJoinedTeams.length > 0;
  // BTEJoinButton passes in its label, while the fee label has none to give and uses 'Join'.
  const join = (joinLabel: string) =>
    joinContest(false, { joinLabel, initPoint: hasJoined ? 'contestCard' : 'bteContestCard' });
  return (
    <View style={styles.column}>
      <CardText id="bte-entry-fee-header" size={11} color={colors.textGrayDarker1}>
        Entry Fee
      </CardText>
      <EntryFeeLabel contest={contest} onChooseFee={hasJoined ? undefined : () => join('Join')} />
      <CoinsEntryInfo contest={contest} />
      <BTEJoinButton
        id={hasJoined ? undefined : TestIds.BTExpert.bteContestDetailCardJoin(contest.contestId)}
        contest={contest}
        onJoin={join}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'flex-end', gap: 5 } });
