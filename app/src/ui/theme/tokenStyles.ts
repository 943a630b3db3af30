/*
 * Builds style objects of one property each for spacing, corners, flex layout and text, along with
 * plain font names and sizes. The steps of a scale, or the flex values, go through `mapRecord`
 * once for each style property. All sizes come from the window as it was when the module loaded,
 * and stay as they are after that.
 */
import { mapRecord } from './mapRecord';
import { widthToDp } from './scale';
import { type SpacingStep, spacingX, spacingY } from './spacingScales';

type StepStyles<P extends string> = Record<SpacingStep, Record<P, number>>;

/**
 * The cast is needed because a computed key is typed as any string, which would lose the
 * property's name. With `spacingY` and `marginTop`, step `x8` is 5 per cent of the height: `{
 * marginTop: 40 }` in a window 800 high.
 */
const steps = <P extends string>(scale: typeof spacingX, property: P): StepStyles<P> =>
  mapRecord(scale, (step) => ({ [property]: step.key }) as Record<P, number>);

const flexProps = {
  start: { key: 'flex-start' },
  end: { key: 'flex-end' },
  center: { key: 'center' },
  between: { key: 'space-between' },
  around: { key: 'space-around' },
  stretch: { key: 'stretch' },
  baseline: { key: 'baseline' },
} as const;

type FlexProps = typeof flexProps;
/**
 * Ties each name to its own literal, so that `jc.between.justifyContent` has the type
 * `space-between` and not just a string.
 */
type FlexStyles<P extends string> = { readonly [K in keyof FlexProps]: Record<P, FlexProps[K]['key']> };

/**
 * `mapRecord` has one result type for all keys, which loses the link between a name and its value;
 * the cast through `unknown` states it again.
 */
const aligned = <P extends string>(property: P) =>
  mapRecord(flexProps, (value) => ({ [property]: value.key })) as unknown as FlexStyles<P>;

export const flex = {
  fd: {
    row: { flexDirection: 'row' },
    rowR: { flexDirection: 'row-reverse' },
    col: { flexDirection: 'column' },
    colR: { flexDirection: 'column-reverse' },
  },
  flexProps,
  jc: aligned('justifyContent'),
  ai: aligned('alignItems'),
  as: aligned('alignSelf'),
} as const;

/**
 * Corners take their steps from the width alone, so the window's height has no say in them: `x8`
 * is 8.9 per cent, or 35.6 in a window 400 wide.
 */
export const radius = {
  TL: steps(spacingX, 'borderTopLeftRadius'),
  TR: steps(spacingX, 'borderTopRightRadius'),
  BL: steps(spacingX, 'borderBottomLeftRadius'),
  BR: steps(spacingX, 'borderBottomRightRadius'),
  radius: steps(spacingX, 'borderRadius'),
};

/** The vertical maps ending in h take their steps from the window's width. */
export const spacing = {
  pt: steps(spacingY, 'paddingTop'),
  pb: steps(spacingY, 'paddingBottom'),
  py: steps(spacingY, 'paddingVertical'),
  mt: steps(spacingY, 'marginTop'),
  mb: steps(spacingY, 'marginBottom'),
  my: steps(spacingY, 'marginVertical'),
  pl: steps(spacingX, 'paddingLeft'),
  pr: steps(spacingX, 'paddingRight'),
  px: steps(spacingX, 'paddingHorizontal'),
  ml: steps(spacingX, 'marginLeft'),
  mr: steps(spacingX, 'marginRight'),
  mx: steps(spacingX, 'marginHorizontal'),
  pth: steps(spacingX, 'paddingTop'),
  pbh: steps(spacingX, 'paddingBottom'),
  pyh: steps(spacingX, 'paddingVertical'),
  mth: steps(spacingX, 'marginTop'),
  mbh: steps(spacingX, 'marginBottom'),
  myh: steps(spacingX, 'marginVertical'),
};

/**
 * Without `as const` the values would widen to plain strings, which React Native's style types
 * don't accept.
 */
export const text = {
  textTransform: {
    lowercase: { textTransform: 'lowercase' },
    uppercase: { textTransform: 'uppercase' },
    capitalize: { textTransform: 'capitalize' },
  },
  text: {
    left: { textAlign: 'left' },
    center: { textAlign: 'center' },
    right: { textAlign: 'right' },
  },
  position: {
    static: { position: 'static' },
    relative: { position: 'relative' },
    absolute: { position: 'absolute' },
    fixed: { position: 'fixed' },
  },
  weight: {
    regular: { fontWeight: 'normal' },
    medium: { fontWeight: 'medium' },
    bold: { fontWeight: 'bold' },
  },
} as const;

/**
 * These sizes grow evenly with the width and know no tiers, unlike those that go through `Resp`.
 * The names fit a window about 360 wide: `fs18` is 5 per cent, so 18 there and 20 at a width of
 * 400. A line height takes the same share as the font size of its number.
 */
export const typography = {
  fontFamily: {
    regular: 'Roboto-Regular',
    medium: 'Roboto-Medium',
    bold: 'Roboto-Bold',
    italic: 'Roboto-Italic',
    boldItalic: 'Roboto-BoldItalic',
  },
  fontSize: {
    fs10: widthToDp(2.77),
    fs11: widthToDp(3.05),
    fs12: widthToDp(3.33),
    fs14: widthToDp(3.88),
    fs16: widthToDp(4.44),
    fs18: widthToDp(5),
    fs20: widthToDp(5.55),
    fs24: widthToDp(6.66),
    fs30: widthToDp(8.33),
    fs36: widthToDp(10),
  },
  lineHeight: {
    lh10: widthToDp(2.77),
    lh11: widthToDp(3.05),
    lh12: widthToDp(3.33),
    lh14: widthToDp(3.88),
    lh16: widthToDp(4.44),
    lh18: widthToDp(5),
    lh20: widthToDp(5.55),
    lh24: widthToDp(6.66),
  },
} as const;
