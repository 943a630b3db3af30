import { createElement } from 'react';
import type { TextProps } from 'react-native';

/** An `import` may hand out a copy; what is replaced here has to be what every screen looks up. */
const reactNative: typeof import('react-native') = require('react-native');
const PlainText = reactNative.Text;

/** Phones whose own system font cuts off the ends of texts. */
const BRANDS = ['oppo', 'oneplus'];
const FONT = { fontFamily: 'lucida grande' };

const TextWithFont = ({ style, ...props }: TextProps) =>
  createElement(PlainText, { ...props, style: [FONT, style] });

/** Gives every text a font that its own style may replace. */
export function applyFontFallback(brand: string) {
  if (!BRANDS.includes(brand)) return;
  Object.defineProperty(reactNative, 'Text', { get: () => TextWithFont, configurable: true });
}
