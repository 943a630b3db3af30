/*
 * Draws one dot for each banner and tells the caller which one was tapped. It keeps no state: the
 * current index comes in from outside, so a tapped dot changes colour only when the caller passes
 * the new index back.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { TopZoneItem } from '@/core/notifier/zoneTypes';
import { widthToDp } from '@/ui/theme/DesignTokens';

type TopZonePaginationProps = {
  data?: readonly TopZoneItem[];
  paginationIndex?: number;
  scrollToIndex: (index: number) => void;
  paginationActiveColor?: string;
  paginationDefaultColor?: string;
};

/**
 * Without data there are no dots, and an index outside the list leaves them all in the default
 * colour.
 */
export function TopZonePagination({
  data = [],
  paginationIndex = 0,
  scrollToIndex,
  paginationActiveColor = '#FFFFFF',
  paginationDefaultColor = '#EEEEEE',
}: TopZonePaginationProps) {
  // The padding of 4 and the hit slop of 6 let a touch land up to 10 outside the small dot.
  return (
    <View style={styles.dots}>
      {data.map((_, index) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={index}
          role="button"
          aria-label={`Banner ${index + 1}`}
          hitSlop={6}
          onPress={() => scrollToIndex(index)}
          style={styles.target}
        >
          <View
            style={[
              styles.dot,
              {
                backgroundColor: index === paginationIndex ? paginationActiveColor : paginationDefaultColor,
              },
            ]}
          />
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * Rounded to a whole number; half of it as radius makes the square a circle.
 */
const size = Math.round(widthToDp(1.5));

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: 3,
    left: widthToDp(30),
    right: widthToDp(30),
    flexDirection: 'row',
    justifyContent: 'center',
  },
  target: { padding: 4 },
  dot: { width: size, height: size, borderRadius: size / 2 },
});
