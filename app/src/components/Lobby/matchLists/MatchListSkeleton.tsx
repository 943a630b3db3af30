/*
 * Stands in for a match list while it loads: six blank tiles in a shimmer, with a spinner over
 * them. Tile height, gap and padding are the same as in `MatchRows`, so that the real tiles take
 * the places of the outlines.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Shimmer } from '@/ui/common/Shimmer';
import { colors } from '@/ui/theme/LegacyTheme';
import { TILE_GAP, TILE_HEIGHT } from '../matchTile/tileGeometry';

/**
 * Serves as keys too; outlines that don't fit on the screen are cut off by the area's `overflow`.
 */
const ROWS = [0, 1, 2, 3, 4, 5];

/** The outline of the tiles to come, in their places. */
export function MatchListSkeleton() {
  return (
    <View style={styles.area}>
      <Shimmer>
        {ROWS.map((row) => (
          <View key={row} style={styles.tile}>
            <View style={styles.series} />
            <View style={styles.teams}>
              <View style={styles.flag} />
              <View style={styles.name} />
              <View style={styles.space} />
              <View style={styles.name} />
              <View style={styles.flag} />
            </View>
          </View>
        ))}
      </Shimmer>
      <View style={styles.indicator}>
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} />
      </View>
    </View>
  );
}

/**
 * Spread first in the styles below, so that a part can override it, as `flag` does to become a
 * circle.
 */
const bar = { borderRadius: 4, backgroundColor: colors.bgGrayLighter5 };

/**
 * The spinner is positioned absolutely, so it lies over the outlines without moving them.
 */
const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden', paddingHorizontal: 10, paddingTop: 5 },
  tile: {
    height: TILE_HEIGHT,
    marginBottom: TILE_GAP,
    borderRadius: 10,
    backgroundColor: colors.bgWhite,
  },
  series: { ...bar, alignSelf: 'center', width: 80, height: 9, marginTop: 7 },
  teams: { flexDirection: 'row', alignItems: 'center', marginTop: 11, paddingHorizontal: 10 },
  flag: { ...bar, width: 40, height: 40, borderRadius: 20 },
  name: { ...bar, width: 36, height: 14, marginHorizontal: 8 },
  space: { flex: 1 },
  indicator: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: TILE_HEIGHT + TILE_GAP + 26,
    alignItems: 'center',
  },
});
