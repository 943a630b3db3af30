/*
 * Holds the measures that the tooltip looks up by name: padding and arrow size for each bubble
 * size, and the arrow's place for each position. The keys also serve as the permitted values of
 * the tooltip's properties, so renaming one changes what callers may pass.
 */
import { StyleSheet } from 'react-native';
import { widthToDp } from '@/ui/theme/DesignTokens';
import { spacingX, spacingY } from '@/ui/theme/spacingScales';

const edge = widthToDp(3.33);

/**
 * Both sides come from the width, so the arrow stays square on a screen of any shape.
 */
const square = (percent: number) => ({ width: widthToDp(percent), height: widthToDp(percent) });

/**
 * `tooltipSm` is both the default and the fallback, and has to stay.
 */
export const tooltipSizes = {
  tooltipSm: {
    bubble: { paddingHorizontal: spacingX.x1.key, paddingVertical: spacingY.x1.key },
    arrow: square(2.77),
  },
  tooltipLg: {
    bubble: { paddingHorizontal: spacingX.x3.key, paddingVertical: spacingY.x2.key },
    arrow: square(4.72),
  },
  tooltipXl: {
    bubble: { paddingHorizontal: spacingX.x3.key, paddingVertical: spacingY.x5.key },
    arrow: square(3.33),
  },
};

/** Where the arrow sits; it lies behind the bubble and shows one corner. */
export const tooltipArrows = StyleSheet.create({
  topRight: { top: 0, right: edge },
  topLeft: { top: 0, left: edge },
  bottomRight: { bottom: 0, right: edge },
  bottomLeft: { bottom: 0, left: edge },
  right: { right: 0, top: widthToDp(2), transform: [{ rotate: '45deg' }] },
  left: { left: 0, top: widthToDp(2), transform: [{ rotate: '45deg' }] },
  topCenter: { top: 0 },
  topCenterXl: { top: -widthToDp(1) },
  bottomCenter: { bottom: 0 },
});
