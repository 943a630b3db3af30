/*
 * Builds one shared sheet for outlined and filled buttons from two helpers, `box` for the frame
 * and `text` for the label. The active styles hold a single colour each, so they can't stand
 * alone: they have to come after the plain style in a style array.
 */
import { StyleSheet } from 'react-native';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';

/**
 * Both arguments are strings, so the compiler won't notice them swapped: the background comes
 * first, then the border. `as const` keeps values such as 'row' as literals, which the style types
 * require.
 */
const box = (backgroundColor: string, borderColor: string) =>
  ({
    height: 32,
    paddingHorizontal: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 1,
    backgroundColor,
    borderColor,
  }) as const;

/**
 * `btnPrimaryTextSmall` doesn't use this helper, and so has no bold weight.
 */
const text = (color: string) => ({ fontSize: Resp(fontSize.Size12), fontWeight: 'bold', color }) as const;

/** The older outlined buttons. An active style goes over the plain one and fills the button. */
export const buttonStyles = StyleSheet.create({
  btnPrimary: box(colors.btnPrimaryBg, colors.btnPrimaryBorder),
  btnPrimaryText: text(colors.btnPrimaryText),
  btnPrimaryTextSmall: { color: colors.btnPrimaryText, fontSize: Resp(fontSize.Size10), marginLeft: 5 },
  btnSecondary: box(colors.btnSecondaryBg, colors.btnSecondaryBorder),
  btnSecondaryText: text(colors.btnSecondaryText),

  btnSuccess: box(colors.transparent, colors.btnSuccessBorder),
  btnSuccessText: text(colors.btnSuccessText),
  btnSuccessBgActive: { backgroundColor: colors.btnSuccessBgActive },
  btnSuccessTextActive: { color: colors.btnSuccessTextActive },

  btnWarning: box(colors.transparent, colors.btnWarningBorder),
  btnWarningText: text(colors.btnWarningText),
  btnWarningBgActive: { backgroundColor: colors.btnWarningBgActive },
  btnWarningTextActive: { color: colors.btnWarningTextActive },

  btnDanger: box(colors.transparent, colors.btnDangerBorder),
  btnDangerText: text(colors.btnDangerText),
  btnDangerBgActive: { backgroundColor: colors.btnDangerBgActive },
  btnDangerTextActive: { color: colors.btnDangerTextActive },

  btnTransparent: { ...box(colors.transparent, colors.transparent), borderWidth: 0 },
  btnTransparentText: text(colors.btnTransparentText),
});
