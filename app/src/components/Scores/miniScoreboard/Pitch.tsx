/*
 * Draws the pitch as a vector picture that fills its parent; "slice" crops what does not fit
 * rather than stretching the markings.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { fill } from '@/ui/common/fill';

/**
 * Counted in bands of 36 units: 8 starts at 288, and ten bands make the full 360.
 */
const STRIPES = [0, 2, 4, 6, 8];
const line = { stroke: '#ffffff', strokeOpacity: 0.25, strokeWidth: 1.5, fill: 'none' };

/** A football ground from above, as large as what stands on it. */
export const Pitch = () => (
  <Svg viewBox="0 0 360 200" preserveAspectRatio="xMidYMid slice" style={fill}>
    <Rect width={360} height={200} fill="#0f5a38" />
    {STRIPES.map((at) => (
      <Rect key={at} x={at * 36} width={36} height={200} fill="#0d4f31" />
    ))}
    <Rect x={8} y={8} width={344} height={184} {...line} />
    <Circle cx={180} cy={100} r={32} {...line} />
    <Path d="M8 52h48v96H8M352 52h-48v96h48M8 78h18v44H8M352 78h-18v44h18" {...line} />
  </Svg>
);
