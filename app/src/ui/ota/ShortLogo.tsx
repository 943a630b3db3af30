import Svg, { G, Rect } from 'react-native-svg';
import { ProductMark } from '@/ui/icons/ProductMark';
import { colors } from '@/ui/theme/LegacyTheme';

/** The logo for places without room for the name. */
export const ShortLogo = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 60 60">
    <Rect width={60} height={60} rx={13} fill={colors.bgRedDarker1} />
    <G transform="translate(13.9 5.4) scale(1.75)">
      <ProductMark color={colors.textWhite} />
    </G>
  </Svg>
);
