/*
 * Draws faint rings and two dashed arcs at both sides of a dialog, as a layer that fills its
 * parent and takes no touches.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * The rings share a centre 6 units left of the box, so just their right parts show: the widest one
 * reaches x = 56 of 70.
 */
function Edge() {
  return (
    <Svg width={70} height={150} viewBox="0 0 70 150">
      <G stroke={colors.textBlue} strokeOpacity={0.07} strokeWidth={1.5} fill="none">
        <Circle cx={-6} cy={75} r={26} />
        <Circle cx={-6} cy={75} r={44} />
        <Circle cx={-6} cy={75} r={62} />
        <Path d="M-4 49c7 15 7 37 0 52M2 50c7 15 7 35 0 50" strokeDasharray="3 4" />
      </G>
    </Svg>
  );
}

/** The faint drawing behind a dialog's content: once at the left, and turned at the right. */
export function DialogPattern() {
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      <Edge />
      <View style={styles.turned}>
        <Edge />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  turned: { transform: [{ rotate: '180deg' }] },
});
