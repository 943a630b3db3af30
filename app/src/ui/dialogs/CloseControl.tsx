/*
 * Draws a white cross on a dark disc, with a touchable around it that takes its handlers and style
 * from the caller.
 */
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { isIOS } from '@/core/platformName';

/**
 * `size` scales the whole drawing, strokes included, because the viewBox stays 30 by 30: at 60 the
 * ring is 4 thick.
 */
type CloseControlProps = Omit<TouchableOpacityProps, 'children'> & { size?: number };

/** The round control at the corner of a dialog. */
export const CloseControl = ({ size = 30, ...touchable }: CloseControlProps) => (
  <TouchableOpacity
    role="button"
    hitSlop={10}
    {...touchable}
    accessibilityLabel={isIOS() ? 'Close' : (touchable.accessibilityLabel ?? 'Close')}
  >
    <Svg width={size} height={size} viewBox="0 0 30 30">
      <Circle cx={15} cy={15} r={13} fill="#2a2a2a" stroke="#ffffff" strokeWidth={2} />
      <Path d="m10.5 10.5 9 9m0-9-9 9" stroke="#ffffff" strokeWidth={2.2} strokeLinecap="round" />
    </Svg>
  </TouchableOpacity>
);
