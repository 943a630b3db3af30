import Svg, { Path } from 'react-native-svg';
import { colors } from '@/ui/theme/LegacyTheme';

/** A hand that holds what is promised. */
export const GuaranteeHand = ({ width = 14 }: { width?: number }) => (
  <Svg width={width} height={(width * 12) / 14} viewBox="0 0 14 12">
    <Path
      d="M0 7.4 2.6 6c1-.5 1.8-.4 2.7.2l1 .6h2a1 1 0 0 1 0 2H6.4h2.4L12.3 7c.8-.4 1.6.5 1 1.2L10 11.2a2 2 0 0 1-1.4.5H4.4L0 12Z"
      fill="#5a8f3c"
    />
    <Path d="m7 0 1.4 1.2h1.8v1.7L11.5 4 10.2 5v1.7H8.4" fill={colors.bgYellow} />
    <Path d="M7 0 5.6 1.2H3.9v1.7L2.6 4l1.3 1v.6l3.4.4 1.2.8V1.2Z" fill={colors.bgYellow} />
  </Svg>
);
