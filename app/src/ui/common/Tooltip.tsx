/*
 * Draws a bubble that holds an optional picture beside either the caller's children or a title.
 * Size and arrow position are looked up by name in the style tables, and the caller's own styles
 * come last, so they win.
 */
import { Image, type ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Title } from '@/ui/text/Title';
import { radius, widthToDp } from '@/ui/theme/DesignTokens';
import { spacingX } from '@/ui/theme/spacingScales';
import { tooltipArrows, tooltipSizes } from './tooltipStyles';

type TooltipProps = Omit<ViewProps, 'style' | 'children'> & {
  title?: string;
  children?: ReactNode;
  /**
   * Without it the arrow is still drawn, but gets no side to hold on to.
   */
  position?: keyof typeof tooltipArrows;
  tooltipSize?: keyof typeof tooltipSizes;
  bgColor?: string;
  /**
   * Colours the title only; children bring their own colour.
   */
  textColor?: string;
  img?: ImageProps['source'];
  iconProps?: StyleProp<ImageStyle>;
  styleProps?: StyleProp<ViewStyle>;
  stylePropsArrow?: StyleProp<ViewStyle>;
  childStyle?: StyleProp<ViewStyle>;
};

/** A bubble with an arrow; the caller puts it in its place. */
export function Tooltip({
  title,
  children,
  position,
  tooltipSize = 'tooltipSm',
  bgColor,
  textColor,
  img,
  iconProps,
  styleProps,
  stylePropsArrow,
  childStyle,
  ...others
}: TooltipProps) {
  // A name that the table doesn't know falls back to the small size instead of failing on
  // `size.bubble`.
  const size = tooltipSizes[tooltipSize] ?? tooltipSizes.tooltipSm;
  // Shared by bubble and arrow, so that they look like one shape.
  const fill = { backgroundColor: bgColor };
  return (
    <View {...others} style={[styles.bubble, radius.radius.x1, size.bubble, fill, styleProps]}>
      <View style={[styles.arrow, size.arrow, fill, position && tooltipArrows[position], stylePropsArrow]} />
      {img ? <Image source={img} contentFit="contain" style={[styles.icon, iconProps]} /> : null}
      <View style={childStyle}>
        {children ?? <Title title={title} textType="title11" weight="regular" color={textColor} />}
      </View>
    </View>
  );
}

/**
 * The `right` and `left` positions replace the arrow's whole `transform`, so there it is turned
 * and not skewed.
 */
const styles = StyleSheet.create({
  bubble: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  arrow: { position: 'absolute', transform: [{ skewY: '45deg' }] },
  icon: { width: widthToDp(3.33), height: widthToDp(3.33), marginRight: spacingX.x1.key },
});
