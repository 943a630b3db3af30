import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { useStanding } from '../board';
import { EmptyNote } from './EmptyNote';
import { emptyText } from './emptyText';

/** In a contest whose prizes may double, only users who have joined see the others. */
export function NotJoined({ contest }: { contest: ContestRecord }) {
  const text = useStanding(({ order }) => emptyText(contest, !order.length));
  return <View style={styles.area}>{text ? <EmptyNote {...text} /> : null}</View>;
}

const styles = StyleSheet.create({ area: { flex: 1, justifyContent: 'center' } });
