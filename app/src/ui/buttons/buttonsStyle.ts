/*
 * Supplies the layers from which `Buttons` and `btnTypes` put a button together: a base, a size, a
 * shape, a width and the colours of a type. `btnSm` and `btnLg` set the same measures as `btnMd`,
 * so they replace it when laid over it. The minimum width of a plain button thus goes from 25 in
 * `btn` to 17.36 in `btnMd`, and to 33.33 with `btnLg`. `btnBlock` reads the window's width once,
 * when the sheet is created, and doesn't follow later changes.
 */
import { StyleSheet } from 'react-native';
import { btnColors, radius, spacing, typography, widthToDp } from '@/ui/theme/DesignTokens';
import { windowSize } from '@/ui/theme/windowSize';

const { fontSize } = typography;

/**
 * Sets colours only; the border's width of 1 comes from `btn`. Since that border is there from the
 * start, though transparent, a type can colour it without changing the button's size. The filter
 * types don't use this helper and keep the border transparent.
 */
const filled = ({ bgColor, borderColor }: { bgColor: string; borderColor: string }) => ({
  backgroundColor: bgColor,
  borderColor,
});

/** A border at the sides, even an unseen one, would cut the line's ends aslant. */
const tab = (lineColor: string) =>
  ({
    backgroundColor: btnColors.Tab.bgColor,
    borderWidth: 0,
    borderBottomWidth: 2,
    borderBottomColor: lineColor,
    height: '100%',
    paddingHorizontal: 0,
  }) as const;

/** The sheet of `Buttons`. */
export const buttonsStyle = StyleSheet.create({
  btn: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: btnColors.btnDefault.bgColor,
    borderWidth: 1,
    borderColor: 'transparent',
    minWidth: widthToDp(25),
    ...spacing.px.x2,
  },
  btnMd: { height: widthToDp(8.88), minWidth: widthToDp(17.36), ...spacing.px.x2 },
  btnSm: { height: widthToDp(6.67), minWidth: widthToDp(17.36), ...spacing.px.x3 },
  btnLg: { height: widthToDp(10), minWidth: widthToDp(33.33), ...spacing.px.x4 },
  btnText: { color: btnColors.btnDefault.textColor, fontSize: fontSize.fs16 },
  btnSmText: { fontSize: fontSize.fs12 },
  btnMdText: { fontSize: fontSize.fs12 },
  btnLgText: { fontSize: fontSize.fs14 },
  btnRounded: radius.radius.x1,
  btnRoundedPill: radius.radius.x10,
  btnBlock: { width: windowSize.width },
  btnFlex: { width: '100%' },

  btnPrimary: filled(btnColors.btnPrimary),
  btnSecondary: filled(btnColors.btnSecondary),
  btnSecondaryDisabled: filled(btnColors.btnSecondaryDisabled),
  btnLight: filled(btnColors.btnLight),
  btnBorderPrimary: filled(btnColors.btnBorderPrimary),
  btnDisabled: filled(btnColors.btnDisabled),
  btnLinkPrimary: filled(btnColors.btnLinkPrimary),
  btnFilter: { backgroundColor: btnColors.btnFilter.bgColor },
  btnFilterSelect: { backgroundColor: btnColors.btnFilterSelect.bgColor },
  btnFilterDisable: { backgroundColor: btnColors.btnFilterDisable.bgColor },

  btnPrimaryText: { color: btnColors.btnPrimary.textColor },
  btnSecondaryText: { color: btnColors.btnSecondary.textColor },
  btnSecondaryDisabledText: { color: btnColors.btnSecondaryDisabled.textColor },
  btnLightText: { color: btnColors.btnLight.textColor },
  btnBorderPrimaryText: { color: btnColors.btnBorderPrimary.textColor },
  btnDisabledText: { color: btnColors.btnDisabled.textColor },
  btnLinkPrimaryText: { color: btnColors.btnLinkPrimary.textColor },
  btnFilterText: { color: btnColors.btnFilter.textColor },
  btnFilterSelectText: { color: btnColors.btnFilterSelect.textColor },
  btnFilterDisableText: { color: btnColors.btnFilterDisable.textColor },

  Tab: tab('transparent'),
  TabSelect: tab(btnColors.TabSelect.textColor),
  TabText: { color: btnColors.Tab.textColor },
  TabSelectText: { color: btnColors.TabSelect.textColor },
});
