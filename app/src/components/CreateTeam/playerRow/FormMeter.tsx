/*
 * Draws a rating as a bar of five segments, whose fill colour is worked out from the same rating
 * by LightenDarkenColor.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';
import { LightenDarkenColor } from './LightenDarkenColor';

const BEST = 5;
const SEGMENTS = [0, 1, 2, 3, 4];

/** A rating from 0 to 5: the better it is, the more segments are filled, and the darker. */
export function FormMeter({ performanceValue }: { performanceValue: number | string }) {
  // Text is accepted as well as a number. What doesn't parse becomes NaN, and since no segment is
  // less than NaN, the bar stays empty.
  const rating = Number(performanceValue);
  // A rating of 3 adds 30 * 2 = 60 to each channel and gives #81bdff; a 5 adds nothing. A fraction
  // fills the segment it has begun: 2.5 fills three.
  const fill = { backgroundColor: LightenDarkenColor('#4581C4', 30 * (BEST - rating)) };
  return (
    <View style={styles.track}>
      {SEGMENTS.map((segment) => (
        <View key={segment} style={[styles.segment, segment < rating && fill]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flexShrink: 1,
    flexDirection: 'row',
    gap: 1,
    width: 52,
    height: 6,
    borderRadius: 3,
    overflow: 'hidden',
  },
  segment: { flex: 1, backgroundColor: colors.bgGrayLighter2 },
});
