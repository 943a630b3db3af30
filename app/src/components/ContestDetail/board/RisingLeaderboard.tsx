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
  /** How far the finger has gone up; a drag raises the board once. */
  const touch = useRef({ from: 0, up: 0, isOver: true });
  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    touch.current = { from: nativeEvent.pageY, up: 0, isOver: false };
  };
  const riseOnce = () => {
    if (touch.current.isOver) return;
    touch.current.isOver = true;
    rise();
  };
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    touch.current.up = touch.current.from - nativeEvent.pageY;
    if (touch.current.up >= DRAG) riseOnce();
  };
  // On phones the list takes a slow drag over before it has come that far.
  const takeOver = () => {
    if (touch.current.up >= 0) riseOnce();
  };
  return (
    <View onTouchStart={begin} onTouchMove={follow} style={styles.board}>
      <LeaderboardTable contest={contest} onDrag={takeOver} />
    </View>
  );
}

const styles = StyleSheet.create({ board: { flex: 1 } });
