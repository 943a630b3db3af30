import { base } from './base';
import { btnColors } from './btnColors';
import { heightToDp, widthToDp } from './scale';
import { flex, radius, spacing, text, typography } from './tokenStyles';

export const DesignTokens = {
  base,
  btnColors,
  flex,
  radius,
  spacing,
  text,
  typography,
  widthToDp,
  heightToDp,
};
export { base, btnColors, flex, heightToDp, radius, spacing, text, typography, widthToDp };
