/*
 * Holds the colours of each button type as plain data, put together once from the base palette and
 * some literal colours. An entry may leave colours out, as the tabs leave out the border and the
 * round buttons all but the background.
 */
import { base } from './base';

/** The colours of one button type; a gradient holds two, first at the start. */
export type BtnColorSet = Readonly<{
  textColor?: string;
  borderColor?: string | readonly [string, string];
  /**
   * The pair is readonly because `as const` below turns the gradient's array into a readonly
   * tuple, which a mutable pair would refuse.
   */
  bgColor?: string | readonly [string, string];
}>;

/**
 * `satisfies` checks the shape of the entries but keeps their exact keys and values; a type
 * annotation in its stead would allow any string as a key and hide which colours an entry really
 * has.
 */
export const btnColors = {
  btnPrimary: { textColor: base.light0, borderColor: base.primary0, bgColor: base.primary0 },
  btnSecondary: { textColor: base.light0, borderColor: base.secondary0, bgColor: base.secondary0 },
  btnSecondaryDisabled: {
    textColor: 'rgba(255,255,255,0.6)',
    borderColor: 'rgba(0,191,54,0)',
    bgColor: 'rgba(0,191,54,0.4)',
  },
  btnLight: { textColor: base.primary0, borderColor: 'transparent', bgColor: 'rgba(255, 255, 255, 0.7)' },
  btnBorderPrimary: { textColor: base.primary0, borderColor: base.primary0, bgColor: 'transparent' },
  btnDefault: { textColor: base.dark0, borderColor: base.dark800, bgColor: base.dark800 },
  btnLinkPrimary: { textColor: base.primary0, borderColor: 'transparent', bgColor: 'transparent' },
  btnLinkDefault: { textColor: base.dark200, borderColor: 'transparent', bgColor: 'transparent' },
  btnDisabled: { textColor: base.dark800, borderColor: base.dark800, bgColor: 'transparent' },
  btnFilter: { textColor: base.dark400, borderColor: base.light960, bgColor: base.light960 },
  btnFilterSelect: { textColor: base.primary0, borderColor: base.primary910, bgColor: base.primary910 },
  btnFilterDisable: { textColor: base.dark600, borderColor: base.light960, bgColor: base.light960 },
  Tab: { textColor: base.dark400, bgColor: 'transparent' },
  TabSelect: { textColor: base.dange520, bgColor: 'transparent' },
  btnGradientPrimary: { textColor: base.light0, bgColor: [base.primary740, base.primary0] },
  btnCircularDefault: { bgColor: '#000000BF' },
  btnCircularPrimary: { bgColor: 'red' },
  btnCircularSecondary: { bgColor: 'green' },
} as const satisfies Record<string, BtnColorSet>;
