import Svg, { Path } from 'react-native-svg';
import { colors } from '@/ui/theme/LegacyTheme';

/** How many teams one may join with: one, or several. */
export const TeamsIcon = ({ isForMany }: { isForMany: boolean }) => (
  <Svg width={isForMany ? 16 : 11} height={12} viewBox={isForMany ? '0 0 16 12' : '0 0 11 12'}>
    <Path
      d="M5.5 0a2.8 2.8 0 1 1 0 5.6 2.8 2.8 0 0 1 0-5.6ZM0 11.5C0 8.7 2.4 6.9 5.5 6.9S11 8.7 11 11.5Z"
      fill={colors.textGrayDarker1}
    />
    {isForMany ? (
      <Path
        d="M10.6.5a2.4 2.4 0 1 1-.5 4.6 4 4 0 0 0 .5-4.6ZM12.4 11.5H16c0-2.4-1.7-4-4.2-4.3a5 5 0 0 1 .6 4.3Z"
        fill={colors.bgGrayLigher1}
      />
    ) : null}
  </Svg>
);
