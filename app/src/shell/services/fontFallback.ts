import { createElement } from 'react';
import * as ReactNative from 'react-native';

/** Phones whose own system font cuts off the ends of texts. */
const BRANDS = ['oppo', 'oneplus'];
const FONT = { fontFamily: 'lucida grande' };

let isApplied = false;

/** Gives every text a font that its own style may replace. Screens look `Text` up each time they draw. */
export function applyFontFallback(brand: string) {
  if (isApplied || !BRANDS.includes(brand)) return;
  isApplied = true;
  const { Text } = ReactNative;
  const TextWithFont = ({ style, ...props }: ReactNative.TextProps) =>
    createElement(Text, { ...props, style: [FONT, style] });
  Object.defineProperty(ReactNative, 'Text', { get: () => TextWithFont, configurable: true });
}
