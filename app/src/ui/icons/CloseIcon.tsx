import Svg, { Circle, Path } from 'react-native-svg';

/** The round control at the corner of a dialog. */
export function CloseIcon({ size = 30 }: { size?: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 30 30">
      <Circle cx={15} cy={15} r={13} fill="#2a2a2a" stroke="#ffffff" strokeWidth={2} />
      <Path d="m10.5 10.5 9 9m0-9-9 9" stroke="#ffffff" strokeWidth={2.2} strokeLinecap="round" />
    </Svg>
  );
}
