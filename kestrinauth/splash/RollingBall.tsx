import { StyleSheet, View } from 'react-native';
import { Ball } from '../art/Ball';

const SIZE = 20;

type Props = { percentage: number; width: number };

/** Rolls once around on its way along the bar, and ends with its centre on the bar's end. */
export function RollingBall({ percentage, width }: Props) {
  const translateX = (percentage * (width - SIZE / 2)) / 100;
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: percentage }}
      style={styles.band}
    >
      <View style={[styles.ball, { transform: [{ translateX }, { rotate: `${3.6 * percentage}deg` }] }]}>
        <Ball size={SIZE} />
      </View>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${percentage}%` }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { gap: 4 },
  ball: { width: SIZE, height: SIZE },
  track: { height: 5, borderRadius: 3, overflow: 'hidden', backgroundColor: '#f6d5d2' },
  fill: { height: '100%', backgroundColor: '#c61e12' },
});
