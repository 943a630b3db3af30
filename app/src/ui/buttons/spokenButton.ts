import { Platform } from 'react-native';

/**
 * For the content of a touchable that is no element of its own to screen readers: they stop at the
 * content, which then has to say what it is. A browser's readers stop at the touchable itself.
 */
export function spokenButton(isTouchableSpoken?: boolean, disabled?: boolean | null) {
  if (Platform.OS === 'web' || isTouchableSpoken) return undefined;
  return { role: 'button', 'aria-disabled': !!disabled } as const;
}
