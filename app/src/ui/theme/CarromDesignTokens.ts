import type { BtnColorSet } from './btnColors';
import { carromBase as base } from './carromBase';
import { DesignTokens } from './DesignTokens';

const goldGradient = [base.primary670, base.primary580] as const;

const btnColors = {
  btnBorderDefault: { textColor: base.dark200, borderColor: base.dark0, bgColor: 'transparent' },
  btnBorderPrimary: { textColor: base.primary790, borderColor: base.primary790, bgColor: 'transparent' },
  btnGradientPrimary: {
    textColor: base.dark0,
    borderColor: [base.primary730, base.primary530],
    bgColor: goldGradient,
  },
  btnLinkDefault: { textColor: base.light0, borderColor: 'transparent', bgColor: 'transparent' },
  btnLinkSecondary: { textColor: base.secondary600, borderColor: 'transparent', bgColor: 'transparent' },
  btnDefault: { textColor: base.light0, borderColor: base.dark400, bgColor: base.dark400 },
  btnGradientPrimaryColorPallete: { colors: goldGradient },
} as const satisfies Record<string, BtnColorSet | { colors: readonly [string, string] }>;

/** The gold look of the carrom screens; layout and type are those of `DesignTokens`. */
export const CarromDesignTokens = { ...DesignTokens, base, btnColors };
