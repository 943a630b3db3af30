import Svg, { Path } from 'react-native-svg';
import { colors } from '@/ui/theme/LegacyTheme';

/** The club's crown, small enough for a line of text. */
export const VipCrown = ({ size = 14 }: { size?: number }) => (
  <Svg width={size} height={size * 0.8} viewBox="0 0 15 12">
    <Path d="M1 2.4 4.4 5 7.5.6 10.6 5 14 2.4 12.7 9H2.3Z" fill={colors.bgYellow} />
    <Path d="M2.3 10.2h10.4V12H2.3Z" fill={colors.bgYellowLigher1} />
  </Svg>
);
