import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { useStanding } from '../board';
import { EmptyNote } from './EmptyNote';
import { emptyText } from './emptyText';

/** Where prizes may double, who is in shows only to who is in. */
export function NotJoined({ contest }: { contest: ContestRecord }) {
  const text = useStanding(({ order }) => emptyText(contest, !order.length));
  return <View style={styles.area}>{text ? <EmptyNote {...text} /> : null}</View>;
}

const styles = StyleSheet.create({ area: { flex: 1, justifyContent: 'center' } });
