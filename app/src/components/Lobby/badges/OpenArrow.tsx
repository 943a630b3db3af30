/*
 * Draws the small round arrow that hangs 7 points over the badge's left edge, so it must stand
 * outside the window that clips the badges.
 */
import Svg, { Circle, Path } from 'react-native-svg';

/** Says that the badge opens something. */
export function OpenArrow() {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" style={{ position: 'absolute', left: -7, top: 5 }}>
      <Circle cx={12} cy={12} r={8} fill="#ffffff" stroke="#e0a800" strokeWidth={1.2} />
      <Path
        d="m13.6 8.6-3.4 3.4 3.4 3.4"
        stroke="#8a5a12"
        strokeWidth={1.8}
        fill="none"
        strokeLinecap="round"
      />
    </Svg>
  );
}
