/*
 * Paints a night scene from back to front: sky, lamps, stands with two dashed rows, grass and
 * pitch. Later shapes cover earlier ones, so their order matters. The drawing measures 360 by 76
 * units and is stretched to its box without regard to proportion.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, Defs, Ellipse, G, LinearGradient, Path, Stop } from 'react-native-svg';
import { fill } from '@/ui/common/fill';

/**
 * Middle of each mast in units of the drawing, also used as its key, so no value may occur twice.
 * The mast at 92 has its lamps at 85, 92 and 99 and a beam that widens to 58 and 126 at the foot.
 */
const LAMPS = [28, 92, 268, 332];

/** A ground under floodlights, with a free place in its middle for a line of text. */
export function Stadium() {
  // A browser takes the first gradient of a name, also one that lies on a hidden screen.
  const id = useId();
  return (
    <Svg style={styles.picture} viewBox="0 0 360 76" preserveAspectRatio="none">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#0b1f4b" />
          <Stop offset="1" stopColor="#1f4f8c" />
        </LinearGradient>
      </Defs>
      <Path d="M0 0h360v76H0Z" fill={`url(#${id})`} />
      {LAMPS.map((x) => (
        <G key={x}>
          <Path d={`M${x - 34} 76 ${x} 12l34 64Z`} fill="#ffffff" opacity={0.07} />
          <Path d={`M${x - 0.7} 12h1.4v34h-1.4Z`} fill="#6f8fb8" />
          {[-7, 0, 7].map((dx) => (
            <Circle key={dx} cx={x + dx} cy={10} r={2.2} fill="#fff6d5" />
          ))}
        </G>
      ))}
      <Path d="M0 44Q180 26 360 44v14Q180 40 0 58Z" fill="#16386b" />
      <Path
        d="M0 49Q50 44 101 41.7M259 41.7Q310 44 360 49"
        stroke="#ffc600"
        strokeWidth={1}
        strokeDasharray="2 5"
        fill="none"
      />
      <Path
        d="M0 54Q50 49 101 46.7M259 46.7Q310 49 360 54"
        stroke="#ffffff"
        strokeWidth={1}
        strokeDasharray="1 6"
        fill="none"
      />
      <Path d="M0 58Q180 40 360 58v18H0Z" fill="#268049" />
      <Ellipse cx={180} cy={72} rx={140} ry={18} fill="#2f9656" />
      <Path d="M168 62h24l6 14h-36Z" fill="#d9c08a" opacity={0.8} />
    </Svg>
  );
}

const styles = StyleSheet.create({ picture: fill });
