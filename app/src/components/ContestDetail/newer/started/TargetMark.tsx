import Svg, { Circle, Path } from 'react-native-svg';
import { base } from '@/ui/theme/DesignTokens';

/** A mark to hit, for contests that set one. */
export const TargetMark = () => (
  <Svg width={40} height={40} viewBox="0 0 40 40">
    <Circle cx={20} cy={20} r={19} fill={base.primary910} />
    <Circle cx={20} cy={20} r={12.5} fill={base.light0} stroke={base.dange520} strokeWidth={3} />
    <Circle cx={20} cy={20} r={5} fill={base.dange520} />
    <Path d="m20 20 10-10" stroke={base.dark270} strokeWidth={2} strokeLinecap="round" />
    <Path d="m28 8 .6 3.4 3.4.6 3.6-3.6-3-.8-.8-3Z" fill={base.yellow570} />
  </Svg>
);
