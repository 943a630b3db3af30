/*
 * Draws a shaded ball on a field of 40 by 40 that scales to `size`. The gradient's centre lies up
 * and to the left, which makes the ball look round, and the two dashed curves mirror each other
 * about x = 20.
 */
import Svg, { Circle, Defs, Path, RadialGradient, Stop } from 'react-native-svg';

/** A cricket ball with its seam, so that one sees it roll. */
export function Ball({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 40 40">
      <Defs>
        <RadialGradient id="leather" cx="35%" cy="30%" r="75%">
          <Stop offset="0" stopColor="#ff6a55" />
          <Stop offset="0.55" stopColor="#c61e12" />
          <Stop offset="1" stopColor="#7d0f07" />
        </RadialGradient>
      </Defs>
      <Circle cx={20} cy={20} r={19} fill="url(#leather)" />
      <Path
        d="M15 1.7C23 13 23 27 15 38.3M25 1.7C17 13 17 27 25 38.3"
        stroke="#fff"
        strokeWidth={1.3}
        strokeDasharray="2.4 1.8"
        fill="none"
      />
    </Svg>
  );
}
