import { StyleSheet } from 'react-native';
import Svg, { G, Rect } from 'react-native-svg';
import { fill } from '@/ui/common/fill';

const COLORS = ['#ffc600', '#f52015', '#02bb0b', '#4a90c4', '#ff9600'];
const WIDTH = 360;
const HEIGHT = 120;

/** Spread by turns that never line up, so that it looks thrown and is the same each time. */
const PIECES = Array.from({ length: 54 }, (_, at) => ({
  x: (at * 137.5) % WIDTH,
  y: (at * 61.8) % HEIGHT,
  turn: (at * 47) % 180,
  color: COLORS[at % COLORS.length],
}));

/** The ground of good news. It lies behind what its parent draws after it. */
export const Confetti = () => (
  <Svg style={styles.ground} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} preserveAspectRatio="xMidYMid slice">
    <G opacity={0.35}>
      {PIECES.map(({ x, y, turn, color }) => (
        <Rect
          key={`${x} ${y}`}
          x={x}
          y={y}
          width={6}
          height={2.6}
          fill={color}
          transform={`rotate(${turn} ${x} ${y})`}
        />
      ))}
    </G>
  </Svg>
);

const styles = StyleSheet.create({
  ground: { ...fill, pointerEvents: 'none' },
});
