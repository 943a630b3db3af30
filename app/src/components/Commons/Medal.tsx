import Svg, { Path } from 'react-native-svg';
import { colors } from '@/ui/theme/LegacyTheme';

/** For what the first one wins. */
export const Medal = () => (
  <Svg width={12} height={14} viewBox="0 0 12 14">
    <Path d="M2 0h3l1 4-3 1ZM10 0H7L6 4l3 1Z" fill={colors.bgRed} />
    <Path d="M6 4a5 5 0 1 1 0 10A5 5 0 0 1 6 4Z" fill={colors.bgYellow} />
    <Path d="M5.2 7.3 6.6 6.6v4.8" fill="none" stroke={colors.textYellowDarker7} strokeWidth={1.2} />
  </Svg>
);
