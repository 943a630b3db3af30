import { type ComponentType, createContext, useContext, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { LeaderboardTable, type LeaderboardTableProps } from '../../Leaderboard/table/LeaderboardTable';

/** Brings the lower half of the page to the top. */
export const Rise = createContext<() => void>(() => {});

/** How far a finger goes before it is a drag. */
const DRAG = 16;

/** In a browser only the finger has a position, not the event. */
const heightOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.changedTouches[0]?.pageY ?? 0;

type RisingLeaderboardProps = { contest: ContestRecord; Table?: ComponentType<LeaderboardTableProps> };

/**
 * The leaderboard's rows scroll inside the page. Whoever begins to read them wants more of them on the screen: the
 * first drag brings the whole board up too.
 */
export function RisingLeaderboard({ contest, Table = LeaderboardTable }: RisingLeaderboardProps) {
  const rise = useContext(Rise);
  /** How far the finger has gone up; a drag raises the board once. */
  const touch = useRef({ from: 0, up: 0, isOver: true });
  const begin = (event: GestureResponderEvent) => {
    touch.current = { from: heightOf(event), up: 0, isOver: false };
  };
  const riseOnce = () => {
    if (touch.current.isOver) return;
    touch.current.isOver = true;
    rise();
  };
  const follow = (event: GestureResponderEvent) => {
    touch.current.up = touch.current.from - heightOf(event);
  };
  const release = () => {
    if (touch.current.up >= DRAG) riseOnce();
  };
  // On a phone the list takes the touch over, and no further moves are reported here.
  const takeOver = () => {
    if (touch.current.up >= 0) riseOnce();
  };
  return (
    <View onTouchStart={begin} onTouchMove={follow} onTouchEnd={release} style={styles.board}>
      <Table contest={contest} onDrag={takeOver} />
    </View>
  );
}

const styles = StyleSheet.create({ board: { flex: 1 } });
