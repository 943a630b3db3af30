import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { useCardCoins } from '../useCardCoins';
import { CardJoinButton } from './CardJoinButton';
import { CoinsBubble } from './CoinsBubble';

type JoinRowProps = {
  contest: ContestRecord;
  label: string;
  lead?: string;
  isClosed?: boolean;
  /** Where coins pay a part of the fee, the card says how much. */
  tellsCoins?: boolean;
  onJoin: (label: string) => void;
  children: ReactNode;
};

/** What can be won at the left, the way in at the right. */
export function JoinRow({ contest, tellsCoins = true, children, ...button }: JoinRowProps) {
  const coins = useCardCoins(contest);
  const { contestId, userJoinedTeams } = contest;
  return (
    <View style={styles.row}>
      <View style={styles.prize}>{children}</View>
      {tellsCoins ? <CoinsBubble contestId={contestId} coins={coins} /> : null}
      <CardJoinButton {...button} contestId={contestId} joinedTeams={userJoinedTeams?.length} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    // On a tablet the button is taller than the row.
    paddingVertical: 5,
    paddingLeft: 12,
    paddingRight: 18,
  },
  prize: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
