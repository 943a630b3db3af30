/*
 * Ties each button type to its styles for the container, the text and the badge. `Buttons` and
 * `CountBadge` both ask `btnLook` with the same type, which keeps a badge in step with its button.
 * Parts left out of an entry add nothing, so the base style shows through: `default` has no
 * container or text of its own.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { badges } from './badges';
import { buttonsStyle } from './buttonsStyle';

/**
 * The parts are optional, and a style array skips an undefined one, so callers can pass them on
 * unchecked.
 */
type BtnLook = { container?: ViewStyle; text?: TextStyle; badge?: ViewStyle; badgeText?: TextStyle };

/** The look of each `btnType` over the grey base. */
export const btnTypes = {
  default: { badge: badges.badgeDefault, badgeText: badges.badgeDefaultText },
  primary: {
    container: buttonsStyle.btnPrimary,
    text: buttonsStyle.btnPrimaryText,
    badge: badges.badgePrimary,
    badgeText: badges.badgePrimaryText,
  },
  secondary: {
    container: buttonsStyle.btnSecondary,
    text: buttonsStyle.btnSecondaryText,
    badge: badges.badgeSecondary,
    badgeText: badges.badgeSecondaryText,
  },
  secondaryDisabled: {
    container: buttonsStyle.btnSecondaryDisabled,
    text: buttonsStyle.btnSecondaryDisabledText,
    badge: badges.badgeSecondary,
    badgeText: badges.badgeSecondaryText,
  },
  light: { container: buttonsStyle.btnLight, text: buttonsStyle.btnLightText },
  borderPrimary: { container: buttonsStyle.btnBorderPrimary, text: buttonsStyle.btnBorderPrimaryText },
  disabled: { container: buttonsStyle.btnDisabled, text: buttonsStyle.btnDisabledText },
  link: { container: buttonsStyle.btnLinkPrimary, text: buttonsStyle.btnLinkPrimaryText },
  linkDefault: { container: buttonsStyle.btnLinkPrimary },
  btnFilter: { container: buttonsStyle.btnFilter, text: buttonsStyle.btnFilterText },
  btnFilterSelect: { container: buttonsStyle.btnFilterSelect, text: buttonsStyle.btnFilterSelectText },
  btnFilterDisable: { container: buttonsStyle.btnFilterDisable, text: buttonsStyle.btnFilterDisableText },
  Tab: { container: buttonsStyle.Tab, text: buttonsStyle.TabText },
  TabSelect: { container: buttonsStyle.TabSelect, text: buttonsStyle.TabSelectText },
  gradientPrimary: { text: buttonsStyle.btnPrimaryText },
} as const satisfies Record<string, BtnLook>;

/**
 * Derived from the table, so a new entry there becomes a valid `btnType` without a second list to
 * keep.
 */
export type BtnType = keyof typeof btnTypes;

/**
 * An omitted type becomes 'default' through the parameter, and a name that is not in the table at
 * run time falls back through `??`.
 */
export const btnLook = (type: BtnType = 'default'): BtnLook => btnTypes[type] ?? btnTypes.default;
