import Svg, { Path, Rect } from 'react-native-svg';
import { colors } from '@/ui/theme/LegacyTheme';

/** The product's initial, for places without room for the name. */
export const ShortLogo = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 60 60">
    <Rect width={60} height={60} rx={13} fill={colors.bgRed} />
    <Path d="M25 13h10l-4.5 25H44l-1.800 9H18.500z" fill={colors.textWhite} />
    <Path d="m44 12 5 5-9 9-5-5z" fill={colors.bgYellow} />
  </Svg>
);
