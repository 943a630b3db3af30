/*
 * Draws the two vector pictures of the bonus celebration, the rays and the wallet with its coins,
 * as components without props. Each defines its own gradient and refers to it by an id from useId,
 * so several copies can be mounted at once.
 */
import { useId } from 'react';
import Svg, { Circle, Defs, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';

/**
 * Twelve angles from 0 to 330 degrees, so no beam is drawn twice at the full turn.
 */
const beams = Array.from({ length: 12 }, (_, beam) => beam * 30);

/**
 * The view box puts 0,0 in the middle, so each beam turns about the centre: a triangle from there
 * to 110 up, 26 wide at its outer end.
 */
export function BonusRays() {
  // A browser takes the first gradient of a name, also one that lies on a hidden screen.
  const id = useId();
  return (
    <Svg width={220} height={220} viewBox="-110 -110 220 220">
      <Defs>
        <RadialGradient id={id} cx="0" cy="0" r="110" gradientUnits="userSpaceOnUse">
          <Stop offset="0.2" stopColor="#ffd84d" stopOpacity={0.95} />
          <Stop offset="1" stopColor="#ffc600" stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Circle r={110} fill={`url(#${id})`} fillOpacity={0.75} />
      {beams.map((turn) => (
        <Path key={turn} d="M0 0-13-110h26Z" fill={`url(#${id})`} transform={`rotate(${turn})`} />
      ))}
    </Svg>
  );
}

export function BonusWallet() {
  const id = useId();
  return (
    <Svg width={100} height={100} viewBox="0 0 100 100">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#f5473b" />
          <Stop offset="1" stopColor="#a31b10" />
        </LinearGradient>
      </Defs>
      <Circle cx={38} cy={30} r={15} fill="#ffc600" stroke="#c98a04" strokeWidth={2.4} />
      <Circle cx={61} cy={25} r={15} fill="#ffd84d" stroke="#c98a04" strokeWidth={2.4} />
      <Path d="M10 44 74 27a6 6 0 0 1 7.6 4.4L84 42Z" fill="#7d140b" />
      <Rect x={6} y={38} width={88} height={56} rx={9} fill={`url(#${id})`} />
      <Rect x={10} y={42} width={80} height={48} rx={6} fill="none" stroke="#ffb3a8" strokeDasharray="4 3" />
    </Svg>
  );
}
