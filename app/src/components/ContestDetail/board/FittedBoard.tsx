import { type ReactNode, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';
import { Rise } from './RisingLeaderboard';

/** What a leaderboard needs for its head and three rows. */
const LEAST = 304;

type FittedBoardProps = {
  /** Stands over the board. */
  top: ReactNode;
  /** Of the board where the page scrolls. */
  height: number;
  children: ReactNode;
};

/**
 * A leaderboard in the room that the page has left, where it scrolls by itself. Where that is too little to read, the
 * page scrolls too, and the first drag brings the board up.
 */
export function FittedBoard({ top, height, children }: FittedBoardProps) {
  const page = useRef<ScrollView>(null);
  const [heights, setHeights] = useState({ page: 0, top: 0 });
  const isLow = heights.page > 0 && heights.page - heights.top < LEAST;
  const measure =
    (part: keyof typeof heights) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      const { height: measured } = nativeEvent.layout;
      setHeights((former) => ({ ...former, [part]: measured }));
    };
  return (
    <ScrollView
      ref={page}
      showsVerticalScrollIndicator={false}
      alwaysBounceVertical={false}
      onLayout={measure('page')}
      style={styles.rest}
      contentContainerStyle={isLow ? undefined : styles.rest}
    >
      <View onLayout={measure('top')}>{top}</View>
      <View style={[styles.board, isLow ? { height } : styles.rest]}>
        <Rise value={() => page.current?.scrollToEnd({ animated: true })}>{children}</Rise>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  rest: { flex: 1 },
  board: { backgroundColor: colors.bgWhite },
});
