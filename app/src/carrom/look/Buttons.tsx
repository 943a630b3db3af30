/*
 * Draws a button whose colours come from its type and whose height, least width and font size come
 * from its size. The touchable takes the presses and the remaining props, the box inside it is a
 * plain view or a gradient, and the title and spinner lie in that box. Busy and unread change only
 * the looks here, whereas disabled also reaches the touchable.
 */
import { LinearGradient } from 'expo-linear-gradient';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { spokenButton } from '@/ui/buttons/spokenButton';
import { boxedTextScale } from '@/ui/text/boxedTextScale';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';
import { Title } from './Title';

const { btnColors, radius, text, typography, widthToDp } = CarromDesignTokens;
const { fontSize } = typography;

const looks = {
  btnGradientPrimary: btnColors.btnGradientPrimary,
  btnBorderPrimary: btnColors.btnBorderPrimary,
  btnBorderDefault: btnColors.btnBorderDefault,
  btnLinkDefault: btnColors.btnLinkDefault,
  btnLinkSecondary: btnColors.btnLinkSecondary,
};
/**
 * The width is a minimum, so a long title can widen the button while the height stays fixed.
 */
const sizes = {
  small: { height: widthToDp(6.67), minWidth: widthToDp(17.36), label: fontSize.fs12 },
  medium: { height: widthToDp(8.88), minWidth: widthToDp(25), label: fontSize.fs14 },
  large: { height: widthToDp(11.11), minWidth: widthToDp(33.33), label: fontSize.fs16 },
};

type ButtonsProps = Omit<TouchableOpacityProps, 'style' | 'children'> & {
  title: string;
  btnType?: keyof typeof looks;
  btnSize?: keyof typeof sizes;
  btnStyle?: 'rounded' | 'roundedPill';
  gradient?: boolean;
  fontWeight?: 'regular' | 'medium' | 'bold';
  textTransform?: keyof typeof text.textTransform;
  btnBlock?: boolean;
  /** What it does has just changed: it takes no press for a moment. */
  isUnread?: boolean;
  /** What the press has asked for is under way. */
  isBusy?: boolean;
  shadow?: boolean;
  styleProps?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  labTestID?: string;
  labAccessibilityLabel?: string;
};

/** The button of the carrom screens; without a type it is dark. */
export function Buttons({
  title,
  btnType,
  btnSize = 'medium',
  btnStyle,
  gradient,
  fontWeight = 'regular',
  textTransform,
  btnBlock,
  isUnread,
  isBusy,
  shadow,
  styleProps,
  textStyle,
  labTestID,
  labAccessibilityLabel,
  ...touchable
}: ButtonsProps) {
  const look = btnType ? looks[btnType] : btnColors.btnDefault;
  // The label size is split off because it belongs to the text; the rest goes into the box style
  // as it is.
  const { label, ...size } = sizes[btnSize];
  // A look without a plain colour gives false here, which a style list skips, so such a button has
  // neither fill nor border.
  const fill = typeof look.bgColor === 'string' && {
    backgroundColor: look.bgColor,
    borderWidth: 1,
    borderColor: look.borderColor as string,
  };
  // Later entries win. A button both unread and disabled gets opacity 0.2 and not 0.5, and the
  // caller's styleProps can replace anything before them, such as the fill colour.
  const body: StyleProp<ViewStyle> = [
    styles.body,
    btnBlock && styles.block,
    shadow && styles.shadow,
    isUnread && styles.unread,
    touchable.disabled && styles.faint,
    fill,
    size,
    btnStyle === 'rounded' && radius.radius.x1,
    btnStyle === 'roundedPill' && radius.radius.x10,
    styleProps,
  ];
  // While busy the title turns transparent but keeps its room, so the button doesn't change its
  // width under the spinner laid over it.
  const content = (
    <>
      <Title
        {...spokenButton(touchable.accessible, touchable.disabled)}
        title={title}
        maxFontSizeMultiplier={boxedTextScale}
        testID={labTestID}
        accessibilityLabel={labAccessibilityLabel}
        weight={fontWeight}
        textCase={textTransform}
        color={look.textColor}
        styleProps={[
          { fontSize: label },
          btnType === 'btnLinkDefault' && styles.link,
          textStyle,
          isBusy && styles.hidden,
        ]}
      />
      {isBusy ? <ActivityIndicator color={look.textColor} style={StyleSheet.absoluteFill} /> : null}
    </>
  );
  // The spread comes last, so a caller can override these three defaults. The touchable isn't an
  // accessibility element by default; the title inside carries the spoken props.
  return (
    <TouchableOpacity accessible={false} role="button" activeOpacity={0.7} {...touchable}>
      {gradient ? (
        <LinearGradient
          colors={btnColors.btnGradientPrimaryColorPallete.colors}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={body}
        >
          {content}
        </LinearGradient>
      ) : (
        <View style={body}>{content}</View>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  block: { width: widthToDp(94) },
  shadow: { boxShadow: '0 3px 8px rgba(0, 0, 0, 0.3)' },
  unread: { opacity: 0.5 },
  faint: { opacity: 0.2 },
  link: { textDecorationLine: 'underline' },
  hidden: { opacity: 0 },
});
