import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { BTEJoinButton } from '../../entry/BTEJoinButton';
import { CoinsEntryInfo } from '../../entry/CoinsEntryInfo';
import { EntryFeeLabel } from '../../entry/EntryFeeLabel';
import { useExpertTouches } from './useExpertTouches';

/** What it costs to play against the expert, and the way in. `isNewLayout`: says that the fee can be chosen. */
export function ExpertEntry({ contest, isNewLayout }: { contest: ContestRecord; isNewLayout?: boolean }) {
  const { chooseFee, join } = useExpertTouches(contest);
  return (
    <View style={styles.column}>
      <EntryFeeLabel contest={contest} onChooseFee={chooseFee} isNewLayout={isNewLayout} />
      <CoinsEntryInfo contest={contest} />
      <BTEJoinButton contest={contest} onJoin={join} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'flex-end', gap: 6 } });
