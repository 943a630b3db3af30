/*
 * Draws the small count badge of a button. The button's type decides the colours through
 * `btnLook`, and `position` decides where the badge stands; without a position it simply follows
 * the label in the row.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { boxedTextScale } from '@/ui/text/boxedTextScale';
import { badges } from './badges';
import { type BtnType, btnLook } from './btnTypes';

const positions = {
  topRight: badges.badgeTopRight,
  topLeft: badges.badgeTopLeft,
  bottomRight: badges.badgeBottomRight,
  bottomLeft: badges.badgeBottomLeft,
  verticalCenterRight: badges.verticalCenterRight,
  verticalCenterLeft: badges.verticalCenterLeft,
  verticalCenterRightOuter: badges.verticalCenterRightOuter,
  verticalCenterLeftOuter: badges.verticalCenterLeftOuter,
} satisfies Record<string, StyleProp<ViewStyle>>;

export type BadgePosition = keyof typeof positions;

type CountBadgeProps = {
  value: string | number;
  btnType?: BtnType;
  position?: BadgePosition;
  testID?: string;
  accessibilityLabel?: string;
};

export function CountBadge({ value, btnType, position, testID, accessibilityLabel }: CountBadgeProps) {
  const look = btnLook(btnType);
  // `badgeSm` comes last, so its width and height hold whatever the look or position says. Types
  // without badge styles, such as `light`, show the bare number.
  return (
    <View
      accessible
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      style={[look.badge, position && positions[position], badges.badgeSm]}
    >
      <Text maxFontSizeMultiplier={boxedTextScale} style={look.badgeText}>
        {value}
      </Text>
    </View>
  );
}
