import { Platform } from 'react-native';

/**
 * On a phone a screen reader may pass over a touchable and stop at its content, which then has to say that it
 * is a button. In a browser it stops at the touchable itself.
 */
export function spokenButton(isTouchableSpoken?: boolean, disabled?: boolean | null) {
  if (Platform.OS === 'web' || isTouchableSpoken) return undefined;
  return { role: 'button', 'aria-disabled': !!disabled } as const;
}
