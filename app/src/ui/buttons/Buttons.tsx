/*
 * Draws a pressable button with an optional icon, a subtitle and title in one line of text, and a
 * count badge. `btnLook`, `sizes` and `shapes` turn the caller's names into styles, which go over
 * the base from `buttonsStyle`; where two set the same property, the later one wins. The label is
 * built once and then placed in one of two frames: a plain touchable, or a touchable around a
 * gradient, which has no badge. Remaining touchable props, such as `onPress`, reach both frames.
 */
import { Image, type ImageStyle } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import {
  type ImageSourcePropType,
  type StyleProp,
  Text,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import { boxedTextScale } from '@/ui/text/boxedTextScale';
import { flex, text, typography } from '@/ui/theme/DesignTokens';
import { type BtnType, btnLook } from './btnTypes';
import { buttonsStyle } from './buttonsStyle';
import { type BadgePosition, CountBadge } from './CountBadge';
import { gradientEdges } from './gradientEdges';
import { spokenButton } from './spokenButton';

const sizes = {
  small: { container: buttonsStyle.btnSm, text: buttonsStyle.btnSmText },
  medium: { container: buttonsStyle.btnMd, text: buttonsStyle.btnMdText },
  large: { container: buttonsStyle.btnLg, text: buttonsStyle.btnLgText },
};
const shapes = { rounded: buttonsStyle.btnRounded, roundedPill: buttonsStyle.btnRoundedPill };

export type ButtonsProps = Omit<TouchableOpacityProps, 'style' | 'children'> & {
  btnType?: BtnType;
  btnSize?: keyof typeof sizes;
  btnStyle?: keyof typeof shapes;
  textTransform?: keyof typeof text.textTransform;
  fontWeight?: keyof typeof typography.fontFamily;
  /**
   * Picks the gradient frame, where `btnType` affects the text alone: the look's container and
   * badge are not used.
   */
  gradient?: boolean;
  /**
   * Takes the window's width, whereas `BtnFlex` takes the whole width of the parent. With both
   * set, `BtnFlex` wins because it comes later in `widths`.
   */
  btnBlock?: boolean;
  BtnFlex?: boolean;
  disableOpacity?: boolean;
  title?: string;
  /** Stands in the same line, before the title. */
  subtitle?: string;
  stylePropsSub?: StyleProp<TextStyle>;
  styleProps?: StyleProp<ViewStyle>;
  textStyleProps?: StyleProp<TextStyle>;
  icon?: ImageSourcePropType;
  iconStyle?: StyleProp<ImageStyle>;
  /** The count in the badge; without one there is no badge. */
  value?: string | number;
  badgePosition?: BadgePosition;
  badgetype?: string;
  countType?: string;
  labTestID?: string;
  labAccessibilityLabel?: string;
  badgeTestID?: string;
  badgeAccessibilityLabel?: string;
};

/** The button of the newer screens. `disabled` stops presses; the look is the caller's choice of type. */
export function Buttons({
  btnType,
  btnSize,
  btnStyle,
  textTransform,
  fontWeight,
  gradient,
  btnBlock,
  BtnFlex,
  disableOpacity,
  title,
  subtitle,
  stylePropsSub,
  styleProps,
  textStyleProps,
  icon,
  iconStyle,
  value,
  badgePosition,
  badgetype: _badgetype,
  countType: _countType,
  labTestID,
  labAccessibilityLabel,
  badgeTestID,
  badgeAccessibilityLabel,
  ...others
}: ButtonsProps) {
  const look = btnLook(btnType);
  const size = btnSize && sizes[btnSize];
  const shape = btnStyle && shapes[btnStyle];
  const widths = [btnBlock && buttonsStyle.btnBlock, BtnFlex && buttonsStyle.btnFlex];
  // The order matters: a caller may override `accessible` and `role`, which stand before the
  // spread, but not `activeOpacity`, which stands after it. `accessible: false` lets a screen
  // reader reach the label inside instead of the touchable.
  const touchable: TouchableOpacityProps = {
    accessible: false,
    role: 'button',
    ...others,
    activeOpacity: disableOpacity ? 1 : 0.7,
  };
  // `btnMdText` comes before the size's own text style, so a button without `btnSize` has medium
  // text, and `large` still replaces it. `textStyleProps` comes last and overrides everything
  // before it.
  const label = (
    <Text
      accessible
      {...spokenButton(touchable.accessible, touchable.disabled)}
      maxFontSizeMultiplier={boxedTextScale}
      testID={gradient ? undefined : labTestID}
      accessibilityLabel={gradient ? undefined : labAccessibilityLabel}
      style={[
        buttonsStyle.btnText,
        buttonsStyle.btnMdText,
        look.text,
        fontWeight && { fontFamily: typography.fontFamily[fontWeight] },
        size?.text,
        textTransform && text.textTransform[textTransform],
        textStyleProps,
      ]}
    >
      {subtitle ? <Text style={stylePropsSub}>{subtitle}</Text> : null}
      {title}
    </Text>
  );

  // The visible styles sit on the gradient, not on the touchable around it. `btnMd` is not applied
  // here, so without `btnSize` or a height in `styleProps` the content decides how tall the button
  // is.
  if (gradient) {
    return (
      <TouchableOpacity {...touchable}>
        <LinearGradient
          colors={gradientEdges}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          // A browser repeats the gradient under a transparent border.
          style={[buttonsStyle.btn, { borderWidth: 0 }, ...widths, shape, size?.container, styleProps]}
        >
          {icon ? <Image source={icon} style={iconStyle} /> : null}
          {label}
        </LinearGradient>
      </TouchableOpacity>
    );
  }

  // `btnMd` supplies the default measures, and `size` must follow it to replace them. The badge
  // test compares with undefined and the empty string instead of testing for truth, so a count of
  // 0 is still shown.
  return (
    <TouchableOpacity
      {...touchable}
      style={[
        buttonsStyle.btn,
        buttonsStyle.btnMd,
        ...widths,
        badgePosition === 'verticalCenterLeft' && flex.fd.rowR,
        look.container,
        size?.container,
        shape,
        styleProps,
      ]}
    >
      {icon ? <Image source={icon} contentFit="fill" style={iconStyle} /> : null}
      {label}
      {value !== undefined && value !== '' ? (
        <CountBadge
          value={value}
          btnType={btnType}
          position={badgePosition}
          testID={badgeTestID}
          accessibilityLabel={badgeAccessibilityLabel}
        />
      ) : null}
    </TouchableOpacity>
  );
}
