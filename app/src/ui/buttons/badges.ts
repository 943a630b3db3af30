/*
 * Holds the colours, text styles and positions of the count badge. `btnTypes` pairs a circle with
 * a text style for each button type that has them, and `CountBadge` adds the position and the
 * size. The corner and outer positions are absolute and take no room in the row, while the two
 * plain centre ones only add a margin.
 */
import { StyleSheet } from 'react-native';
import { btnColors, typography, widthToDp } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import { spacingX } from '@/ui/theme/spacingScales';

/**
 * The radius of 28 is far more than half of `badgeSm`'s 4.44, so the box comes out round.
 */
const circle = (backgroundColor: string) =>
  ({
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: widthToDp(28),
    backgroundColor,
  }) as const;

const count = (color: string) => ({
  fontFamily: typography.fontFamily.medium,
  fontSize: typography.fontSize.fs10,
  color,
});

/** The count badge of `Buttons`. */
export const badges = StyleSheet.create({
  badgeSm: { width: widthToDp(4.44), height: widthToDp(4.44) },
  badgeDefault: circle(colors.coralRed),
  badgePrimary: circle(colors.fontWhite),
  badgeSecondary: circle(colors.sherwoodGreen),
  badgeDefaultText: count(colors.fontWhite),
  badgeSecondaryText: count(colors.fontWhite),
  badgePrimaryText: count(btnColors.btnPrimary.bgColor),
  badgeTopRight: { position: 'absolute', top: -3, right: -3 },
  badgeTopLeft: { position: 'absolute', top: -3, left: -3 },
  badgeBottomRight: { position: 'absolute', bottom: -3, right: -3 },
  badgeBottomLeft: { position: 'absolute', bottom: -3, left: -3 },
  verticalCenterRight: { marginLeft: spacingX.x3.key },
  verticalCenterLeft: { marginRight: spacingX.x3.key },
  verticalCenterRightOuter: { position: 'absolute', right: widthToDp('-2.22') },
  verticalCenterLeftOuter: { position: 'absolute', left: widthToDp('-2.22') },
});
