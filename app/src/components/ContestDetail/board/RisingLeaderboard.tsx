import { createContext, useContext, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { LeaderboardTable } from '../../Leaderboard/table/LeaderboardTable';

/** Brings the lower half of the page to the top. */
export const Rise = createContext<() => void>(() => {});

/** How far a finger goes before it is a drag. */
const DRAG = 16;

/**
 * The leaderboard's rows scroll inside the page. Whoever begins to read them wants more of them on the screen: the
 * first drag brings the whole board up too.
 */
export function RisingLeaderboard({ contest }: { contest: ContestRecord }) {
  const rise = useContext(Rise);
  const startedAt = useRef(0);
  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    startedAt.current = nativeEvent.pageY;
  };
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    if (startedAt.current - nativeEvent.pageY < DRAG) return;
    startedAt.current = 0;
    rise();
  };
  return (
    <View onTouchStart={begin} onTouchMove={follow} style={styles.board}>
      <LeaderboardTable contest={contest} />
    </View>
  );
}

const styles = StyleSheet.create({ board: { flex: 1 } });
