import Svg, { Path } from 'react-native-svg';
import { colors } from '@/ui/theme/LegacyTheme';

/** Beside what unfolds into more. */
export const DownChevron = ({ color = colors.textGrayDarker5 }: { color?: string }) => (
  <Svg width={9} height={6} viewBox="0 0 9 6">
    <Path d="m1 1 3.5 3.5L8 1" fill="none" stroke={color} strokeWidth={1.6} strokeLinecap="round" />
  </Svg>
);
