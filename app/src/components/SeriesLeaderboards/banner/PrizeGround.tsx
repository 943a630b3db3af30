import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { fill } from '@/ui/common/fill';

export const schemes = {
  blue: { from: '#0f6ac0', to: '#061c4a' },
  red: { from: '#c42114', to: '#5a0502' },
} as const;

/** The ground of a leaderboard without a picture of its own: rays of light in its colour. */
export function PrizeGround({ isBlue }: { isBlue: boolean }) {
  const { from, to } = isBlue ? schemes.blue : schemes.red;
  // In a browser, a gradient of a hidden screen would be found first and draw nothing.
  const id = useId();
  return (
    <Svg viewBox="0 0 360 140" preserveAspectRatio="xMidYMid slice" style={fill}>
      <Defs>
        <LinearGradient id={id} x1="1" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={from} />
          <Stop offset="1" stopColor={to} />
        </LinearGradient>
      </Defs>
      <Rect width={360} height={140} fill={`url(#${id})`} />
      <Path
        d="M330-10 60 150h70L330-10ZM330-10 190 150h56L330-10ZM330-10 300 150h44L330-10ZM330-10-20 96v34L330-10Z"
        fill="#ffffff"
        opacity={0.07}
      />
    </Svg>
  );
}
