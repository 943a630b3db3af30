import { StyleSheet, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../../Contests/contestPlace';
import { BTEJoinButton } from '../../Contests/entry/BTEJoinButton';
import { CoinsEntryInfo } from '../../Contests/entry/CoinsEntryInfo';
import { EntryFeeLabel } from '../../Contests/entry/EntryFeeLabel';

const { JOIN_FROM, FORCE_JOIN } = Contest;

/** What it costs to play against the expert, and the way in. The fee can be chosen for the first team only. */
export function ExpertEntry({ contest }: { contest: ContestRecord }) {
  const { matchId, actions } = useContestPlace();
  const hasJoined = contest.userJoinedTeams.length > 0;
  const join = (joinLabel: string) =>
    actions.validateJoin?.(matchId, contest, JOIN_FROM.CONTEST_LIST, FORCE_JOIN.FALSE, {
      joinLabel,
      initPoint: hasJoined ? 'contestCard' : 'bteContestCard',
    });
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
