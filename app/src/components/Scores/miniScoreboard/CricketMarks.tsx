import Svg, { Circle, Path } from 'react-native-svg';

/** Beside a long name a browser would make them smaller. */
const whole = { flexShrink: 0 };

/** Marks the batsman on strike. */
export const BatMark = () => (
  <Svg width={15} height={15} viewBox="0 0 24 24" style={whole}>
    <Path d="M16.2 2.300l5.5 5.5-2.3 2.3-5.5-5.500z" fill="#ce2519" />
    <Path d="M13.5 5.300l5.2 5.200L8.2 21a3 3 0 0 1-4.2 0l-1-1a3 3 0 0 1 0-4.200z" fill="#f2c078" />
  </Svg>
);

export const BallMark = () => (
  <Svg width={12} height={12} viewBox="0 0 24 24" style={whole}>
    <Circle cx={12} cy={12} r={10.5} fill="#d8291c" />
    <Path
      d="M6.5 3.500c3.5 5 3.5 12 0 17M17.5 3.500c-3.5 5-3.5 12 0 17"
      stroke="#ffffff"
      strokeWidth={1.8}
      strokeDasharray="2.5 1.8"
      fill="none"
    />
  </Svg>
);
